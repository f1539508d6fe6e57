/**
 * A constant false, which depends on no state or argument.
 */
export const useSeoOncelikli = () => false;
