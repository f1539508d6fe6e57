/** Phones ask for the app as soon as the bundle has run: it must be known by then. */
export const paketBitince = (isle: () => void) => isle();
