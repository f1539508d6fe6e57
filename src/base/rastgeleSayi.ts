/** A whole number from 0 to n. */
export const rastgeleSayi = (n = 10) => Math.floor(Math.random() * (n + 1));
