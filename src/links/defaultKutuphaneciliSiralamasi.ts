/** The section that the list of librarians starts with. */
export const defaultKutuphaneciliSiralamasi = 'kutuphaneciler';
