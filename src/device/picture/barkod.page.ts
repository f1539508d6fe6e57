// Runs in a hidden web page, not in the app: it may import types only.
import type * as Okuyucu from 'zxing-wasm/reader';
import type { BarkodTuru, OkunanKod } from './barkodTuru';

declare const ZXingWASM: typeof Okuyucu;

type Pencere = Window & {
  ReactNativeWebView?: { postMessage: (metin: string) => void };
  /** Files in base64. */
  VERI: { okuyucu: string; resim: string };
};
const pencere = window as unknown as Pencere;

/** Pixels; phones draw on no larger canvas. */
const EN_COK = 16_000_000;
/**
 * The keys are the reader's format names and also the list of formats it is told to look for.
 */
const turler: Partial<Record<string, BarkodTuru>> = {
  EAN13: 'ean13',
  EAN8: 'ean8',
  QRCode: 'qr',
  Code128: 'code128',
  UPCE: 'upc_e',
  PDF417: 'pdf417',
  Aztec: 'aztec',
};

/**
 * atob gives one character for each byte, so the character codes are the bytes.
 */
const coz = (base64: string) => Uint8Array.from(atob(base64), (harf) => harf.charCodeAt(0));

async function oku(): Promise<OkunanKod[]> {
  const { okuyucu, resim } = pencere.VERI;
  // Must come before readBarcodes: with the binary handed over, the library has no wasm file to
  // fetch.
  ZXingWASM.prepareZXingModule({ overrides: { wasmBinary: coz(okuyucu).buffer } });
  const goruntu = await createImageBitmap(new Blob([coz(resim)]));
  // The limit is on the area, hence the square root: 8000 x 6000 gives 0.577 and so 4618 x 3464,
  // just under 16 million. Smaller pictures keep their size, and rounding down keeps to the limit.
  const oran = Math.min(1, Math.sqrt(EN_COK / (goruntu.width * goruntu.height)));
  const en = Math.floor(goruntu.width * oran);
  const boy = Math.floor(goruntu.height * oran);
  const cizim = Object.assign(document.createElement('canvas'), { width: en, height: boy });
  const kalem = cizim.getContext('2d') as CanvasRenderingContext2D;
  kalem.drawImage(goruntu, 0, 0, en, boy);
  const formats = Object.keys(turler) as Okuyucu.ReadInputBarcodeFormat[];
  const kodlar = await ZXingWASM.readBarcodes(kalem.getImageData(0, 0, en, boy), { formats });
  return kodlar.map(({ format, text }) => ({ type: turler[format] ?? format, text }));
}

// Posts one message in either case, an empty list after a failure. It goes as JSON text, through
// the WebView's bridge where there is one and otherwise to the parent window.
oku()
  .catch(() => [])
  .then((kodlar) => {
    const metin = JSON.stringify(kodlar);
    if (pencere.ReactNativeWebView) pencere.ReactNativeWebView.postMessage(metin);
    else window.parent.postMessage(metin, '*');
  });
