/**
 * After the bundle has run, not from within it: at the first error, a caught one too, the browser reads whatever is
 * running once more, which would be the whole bundle.
 */
export const paketBitince = (isle: () => void) => queueMicrotask(isle);
