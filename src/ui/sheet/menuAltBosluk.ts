/** Room for the phone's bottom edge, unless the content brings its own. */
export const menuAltBosluk = (classlar: string) =>
  classlar.includes('pb-') || classlar.includes('pv') ? '' : 'pb-safe-or-2 ';
