/** A list that stops at its pages. */
export const sayfaliKaydirma = { pagingEnabled: true };
