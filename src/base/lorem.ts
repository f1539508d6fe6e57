/**
 * Builds one fixed text when the module loads and hands out its first n characters.
 */
const parca =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.\nDuis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur.\nExcepteur sint occaecat cupidatat non proident, sunt in culpa.';
/**
 * A block is brought to 400 characters, so twenty of them make 8000: a larger n gets no more than
 * that.
 */
const metin = parca.padEnd(400, ' Qui officia deserunt mollit anim id est laborum.').repeat(20);

/** Filler text for trying a layout out. */
export const lorem = (n = 100) => metin.slice(0, n);
