/** The sheet of the linked accounts. */
export const CokluHesapMenu = () => null;
