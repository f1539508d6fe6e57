/**
 * Fixed answers: useIsCsr gives true, useSetCsr gives undefined, not a setter.
 */
export const useIsCsr = () => true;
export const useSetCsr = () => undefined;
