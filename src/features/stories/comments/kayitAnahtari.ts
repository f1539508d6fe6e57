const anahtarlar = new WeakMap<object, number>();
let son = 0;

/** One key for each record that the service sends: after a reload its row begins anew, without what was written under it before. */
export function kayitAnahtari(kayit: object) {
  const anahtar = anahtarlar.get(kayit) ?? ++son;
  anahtarlar.set(kayit, anahtar);
  return anahtar;
}
