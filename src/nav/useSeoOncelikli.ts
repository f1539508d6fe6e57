/**
 * Answers false on each call and reads no state.
 */
export const useSeoOncelikli = () => false;
