/** The longest title of a post, a quote, a video or a review, in characters. */
export const baslikMaxUzunluk = 65;
