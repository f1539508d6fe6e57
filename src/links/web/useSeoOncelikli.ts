/**
 * Answers false to its callers, with no state behind it.
 */
export const useSeoOncelikli = () => false;
