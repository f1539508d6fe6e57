/** What the list of the first screen asks for first. */
export const ilkListe = {
  url: 'v2/kitaplar/genel-bakis',
  data: { sayfa: 1, kume: -1, z: 0 },
};
