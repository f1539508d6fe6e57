/** The words alone: markup, white space and entities are the service's own. */
export const duzYazi = (html: string) =>
  html.replace(/<[^>]*>|\s|&(?:nbsp|#160|#xa0);/gi, '').replace(/&[^;]+;|[^a-z0-9]/giu, '*');

/** What has become of a text: its part from `bas` to `son` is `yeni` now. */
function farki(eski: string, simdi: string) {
  const kisa = Math.min(eski.length, simdi.length);
  let bas = 0;
  while (bas < kisa && eski[bas] === simdi[bas]) bas++;
  let kuyruk = 0;
  while (kuyruk < kisa - bas && eski.at(-1 - kuyruk) === simdi.at(-1 - kuyruk)) kuyruk++;
  return { bas, son: eski.length - kuyruk, yeni: simdi.slice(bas, simdi.length - kuyruk) };
}

/** How much of a text has changed. */
export function farkBoyu(eski: string, simdi: string) {
  const { bas, son, yeni } = farki(eski, simdi);
  return son - bas + yeni.length;
}

function parcayiKat(temel: string, buradaki: string, oradaki: string) {
  const [ilk, burada, orada] = [temel, buradaki, oradaki].map(duzYazi);
  if (orada === ilk || orada === burada) return buradaki;
  if (burada === ilk) return oradaki;
  const farklar = [farki(temel, oradaki), farki(temel, buradaki)] as const;
  for (const [once, sonra] of [farklar, [farklar[1], farklar[0]]] as const) {
    if (once.son > sonra.bas) continue;
    const ara = temel.slice(once.son, sonra.bas);
    return temel.slice(0, once.bas) + once.yeni + ara + sonra.yeni + temel.slice(sonra.son);
  }
  return oradaki + buradaki;
}

const paragraf = /.+?(?:(?:<br[^>]*>)?<\/(?:p|div|li|h\d|blockquote)>\s*|<br[^>]*>|$)/gs;
const paragraflari = (html: string) =>
  (html.match(paragraf) ?? []).map((parca) => ({ parca, yazi: duzYazi(parca) }));
type Paragraflar = ReturnType<typeof paragraflari>;

const arasi = (paragraflar: Paragraflar, bas: number, son?: number) =>
  paragraflar
    .slice(bas, son)
    .map(({ parca }) => parca)
    .join('');

/** Where a paragraph stands, if it stands there once. */
function tekYeri(paragraflar: Paragraflar, aranan: string, bas: number) {
  const yer = paragraflar.findIndex(({ yazi }, sira) => sira >= bas && yazi === aranan);
  return paragraflar.some(({ yazi }, sira) => sira > yer && yazi === aranan) ? -1 : yer;
}

/** Makes the changes of two phones in one text. Of paragraphs whose very words both have changed, both versions stay. */
export function ikisiniKat(temel: string, buradaki: string, oradaki: string) {
  if (buradaki === temel) return oradaki;
  const [eskiler, buradakiler, oradakiler] = [
    paragraflari(temel),
    paragraflari(buradaki),
    paragraflari(oradaki),
  ];
  let sonuc = '';
  let [e, b, o] = [0, 0, 0];
  for (const [yer, { yazi }] of eskiler.entries()) {
    const burada = tekYeri(buradakiler, yazi, b);
    const orada = tekYeri(oradakiler, yazi, o);
    if (!yazi || burada < 0 || orada < 0) continue;
    sonuc += parcayiKat(
      arasi(eskiler, e, yer),
      arasi(buradakiler, b, burada),
      arasi(oradakiler, o, orada),
    );
    sonuc += arasi(buradakiler, burada, burada + 1);
    [e, b, o] = [yer + 1, burada + 1, orada + 1];
  }
  return sonuc + parcayiKat(arasi(eskiler, e), arasi(buradakiler, b), arasi(oradakiler, o));
}
