/*
 * Draws a page element into a JPEG: it copies the element with its computed styles, wraps the copy
 * in an SVG and paints that on a canvas. Pictures, video frames and fonts are first put into the
 * copy as data URLs. Saving starts a download, while the sharing methods log and show an alert.
 */
import { platformAlert } from '../screen/platformAlert';
import { kaydet } from '../system/kayit';
import type { Goruntu, GoruntuOlcusu } from './goruntuTuru';

async function veriAdresi(adres: string): Promise<string> {
  const okuyucu = new FileReader();
  const bitti = new Promise((coz) => {
    // Set before the reading starts, so that the end of it cannot be missed.
    okuyucu.onloadend = coz;
  });
  okuyucu.readAsDataURL(await (await fetch(adres)).blob());
  await bitti;
  return String(okuyucu.result);
}

/** The fonts that a view uses, inside the picture: a drawn page loads nothing. */
async function fontKurallari(aileler: Set<string>) {
  const kurallar = [...document.styleSheets]
    .flatMap((sayfa) => [...sayfa.cssRules])
    .filter((kural) => kural instanceof CSSFontFaceRule)
    .filter(({ style }) => aileler.has(style.getPropertyValue('font-family').replaceAll('"', '')));
  // The first quoted address in the rule is replaced by the font file's own content.
  const metinler = kurallar.map(async ({ cssText }) => {
    const adres = /url\("(.+?)"\)/.exec(cssText)?.[1] ?? '';
    return cssText.replace(adres, await veriAdresi(adres));
  });
  return (await Promise.all(metinler)).join('');
}

/** What a video shows now. */
function kare(video: HTMLVideoElement): string {
  const { videoWidth: width, videoHeight: height } = video;
  // The canvas takes the video's own size, so the frame keeps its proportions and the copied
  // object-fit can lay it out as before.
  const tuval = Object.assign(document.createElement('canvas'), { width, height });
  tuval.getContext('2d')?.drawImage(video, 0, 0);
  return tuval.toDataURL('image/jpeg');
}

/** A copy that looks the same without the page's style sheets and addresses. */
async function kopyala(asil: Element, aileler: Set<string>): Promise<Node> {
  const videoMu = asil instanceof HTMLVideoElement;
  // A video is replaced by an image, since a cloned video element would not carry the frame now
  // showing.
  const kopya = videoMu ? new Image() : (asil.cloneNode(false) as HTMLElement);
  const stil = getComputedStyle(asil);
  // Iterating a computed style gives its property names; set inline, the values no longer depend
  // on any style sheet.
  for (const ad of stil) kopya.style.setProperty(ad, stil.getPropertyValue(ad));
  // Names are stored without quotes, the form fontKurallari compares: "Inter", sans-serif adds
  // Inter and sans-serif.
  for (const aile of stil.fontFamily.split(',')) aileler.add(aile.trim().replaceAll('"', ''));
  if (asil instanceof HTMLImageElement) {
    // currentSrc is the address the browser really chose, for instance out of a srcset.
    kopya.setAttribute('src', await veriAdresi(asil.currentSrc || asil.src));
  }
  if (videoMu) kopya.setAttribute('src', kare(asil));
  for (const cocuk of asil.childNodes) {
    // Children are awaited one by one, which keeps their order.
    kopya.append(cocuk instanceof Element ? await kopyala(cocuk, aileler) : cocuk.cloneNode());
  }
  return kopya;
}

async function cek(gorunum: HTMLElement, { width, height }: GoruntuOlcusu) {
  const aileler = new Set<string>();
  const { offsetWidth: en, offsetHeight: boy } = gorunum;
  const kopya = (await kopyala(gorunum, aileler)) as HTMLElement;
  // The root's own position, margin or transform would shift it within the drawing.
  Object.assign(kopya.style, { position: 'static', margin: '0', transform: 'none' });
  const stil = document.createElement('style');
  // Needs the finished copy, because kopyala fills the set of font names on its way through the
  // tree.
  stil.textContent = await fontKurallari(aileler);
  kopya.prepend(stil);
  // SVG must be well-formed XML, which outerHTML would not ensure.
  const sayfa = new XMLSerializer().serializeToString(kopya);
  const resim = new Image();
  // The viewBox has the view's layout size, and width and height the wanted pixels: a 360 x 640
  // view asked for at 1080 x 1920 is drawn three times as large, not enlarged afterwards.
  resim.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${en} ${boy}" preserveAspectRatio="none"><foreignObject width="100%" height="100%">${sayfa}</foreignObject></svg>`,
  )}`;
  await resim.decode();
  const tuval = Object.assign(document.createElement('canvas'), { width, height });
  tuval.getContext('2d')?.drawImage(resim, 0, 0, width, height);
  const dosya = await new Promise<Blob | null>((bitti) => {
    tuval.toBlob(bitti, 'image/jpeg', 0.95);
  });
  if (!dosya) throw new Error('The view could not be drawn');
  // The object URL keeps the JPEG in memory until it is revoked or the page goes.
  return URL.createObjectURL(dosya);
}

/** A window in the place of what another app would show. */
const pencere = (islem: string, baslik: string) => (adres: string) => {
  kaydet('goruntu', islem, adres);
  return new Promise<void>((bitti) => {
    platformAlert(baslik, 'JPEG', [{ text: 'OK', onPress: () => bitti() }]);
  });
};

export const goruntu: Goruntu = {
  cek: (gorunum, olcu) => cek(gorunum as unknown as HTMLElement, olcu),
  izinAl: async () => true,
  async kaydet(adres) {
    kaydet('goruntu', 'kaydet', adres);
    Object.assign(document.createElement('a'), { href: adres, download: 'lirevo.jpg' }).click();
  },
  paylas: pencere('paylas', 'Share'),
  instagramHikaye: pencere('instagramHikaye', 'Instagram Stories'),
  twitter: pencere('twitter', 'Twitter'),
};
