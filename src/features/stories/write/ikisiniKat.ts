/** What has become of a text: its part from `bas` to `son` is `yeni` now. */
function farki(eski: string, simdi: string) {
  const kisa = Math.min(eski.length, simdi.length);
  let bas = 0;
  while (bas < kisa && eski[bas] === simdi[bas]) bas++;
  let kuyruk = 0;
  while (kuyruk < kisa - bas && eski.at(-1 - kuyruk) === simdi.at(-1 - kuyruk)) kuyruk++;
  return { bas, son: eski.length - kuyruk, yeni: simdi.slice(bas, simdi.length - kuyruk) };
}

function parcayiKat(temel: string, buradaki: string, oradaki: string) {
  if (buradaki === temel) return oradaki;
  if (oradaki === temel || oradaki === buradaki) return buradaki;
  const farklar = [farki(temel, oradaki), farki(temel, buradaki)] as const;
  for (const [once, sonra] of [farklar, [farklar[1], farklar[0]]] as const) {
    if (once.son > sonra.bas) continue;
    const ara = temel.slice(once.son, sonra.bas);
    return temel.slice(0, once.bas) + once.yeni + ara + sonra.yeni + temel.slice(sonra.son);
  }
  return oradaki + buradaki;
}

/** Where a paragraph stands, if it stands there once. */
const tekYeri = (metin: string, paragraf: string, bas: number) => {
  const yer = metin.indexOf(paragraf, bas);
  return metin.includes(paragraf, yer + 1) ? -1 : yer;
};

const devamiMi = (metin: string, oncesi: string) => {
  const { bas, son } = farki(oncesi, metin);
  return bas === son;
};

/**
 * Makes the changes of two phones in one text. Of paragraphs whose very words both have changed, both versions stay.
 * `cevapsizlar`: texts of this phone that have left without an answer. The other one may have gone on from them.
 */
export function ikisiniKat(
  ilkTemel: string,
  buradaki: string,
  oradaki: string,
  cevapsizlar: string[] = [],
) {
  const ulasan = cevapsizlar.findLast((m) => devamiMi(oradaki, m) && !devamiMi(ilkTemel, m));
  const temel = ulasan ?? ilkTemel;
  if (buradaki === temel || oradaki === temel) return parcayiKat(temel, buradaki, oradaki);
  let sonuc = '';
  let yer = 0;
  let bas = [0, 0, 0] as [number, number, number];
  for (const paragraf of temel.match(/.+?(?:<\/(?:p|div|li|h\d|blockquote)>|<br[^>]*>|$)/gs) ??
    []) {
    const burada = tekYeri(buradaki, paragraf, bas[1]);
    const orada = tekYeri(oradaki, paragraf, bas[2]);
    if (burada >= 0 && orada >= 0) {
      sonuc += parcayiKat(
        temel.slice(bas[0], yer),
        buradaki.slice(bas[1], burada),
        oradaki.slice(bas[2], orada),
      );
      sonuc += paragraf;
      const boy = paragraf.length;
      bas = [yer + boy, burada + boy, orada + boy];
    }
    yer += paragraf.length;
  }
  return sonuc + parcayiKat(temel.slice(bas[0]), buradaki.slice(bas[1]), oradaki.slice(bas[2]));
}
