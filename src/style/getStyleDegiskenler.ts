export const getStyleDegiskenler = {
  /** Height of a book cover as a multiple of its width. */
  kitapYukseklikOrani: 1.5,
  ustMenuZIndex: 100,
  ustMenuYukseklik: 56,
  /** Prints the generated classes at start. */
  debug: false,
  lineHeightOrani: 1.32,
  lineHeightOraniForBuyuk: 1.32,
  sizeForButukLineHeight: 18,
  /** In steps of 4 points. */
  altMenuHeightSpacing: 12,
};
