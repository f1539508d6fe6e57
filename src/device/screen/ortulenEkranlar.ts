/** A phone keeps the screens under the open one laid out. */
export function ortulenEkranlariKoru() {}
