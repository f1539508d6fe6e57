/*
 * Goes over a list of views and returns a sentence for each kind of trouble it finds: a property
 * value outside the allowed ones, a font face the app lacks, a text field without vertical
 * padding, or text outside a text view. `denetle` drives it and asks `kabulMu` about single
 * properties, which looks in the table of fixed choices first and then tries name patterns for
 * lengths, numbers, radii and colours. A module-wide weak set remembers the views already looked
 * at, so a later call speaks only of views new to it.
 */
import { androidFontlari, iosFontlari } from '../../../src/device/screen/fontAdlari';
import { type Dugum, metinMi, yazisi } from './Dugum';

const HIZALAR = ['flex-start', 'flex-end', 'center', 'stretch', 'baseline'];
const DAGILIMLAR = [
  'flex-start',
  'flex-end',
  'center',
  'space-between',
  'space-around',
  'space-evenly',
];
/**
 * Spreading the text gives single digits: '1' becomes '100' and '9' becomes '900', while 'normal'
 * and 'bold' hold no digit and stay.
 */
const KALINLIKLAR = ['normal', 'bold', ...'123456789'].map((k) => (/\d/.test(k) ? `${k}00` : k));

const secenekler: Record<string, string[]> = {
  position: ['absolute', 'relative', 'static'],
  display: ['none', 'flex', 'contents'],
  flexDirection: ['row', 'row-reverse', 'column', 'column-reverse'],
  flexWrap: ['wrap', 'nowrap', 'wrap-reverse'],
  justifyContent: DAGILIMLAR,
  alignContent: [...DAGILIMLAR, 'stretch'],
  alignItems: HIZALAR,
  alignSelf: ['auto', ...HIZALAR],
  overflow: ['visible', 'hidden', 'scroll'],
  pointerEvents: ['auto', 'none', 'box-none', 'box-only'],
  textAlign: ['auto', 'left', 'right', 'center', 'justify'],
  textTransform: ['none', 'uppercase', 'lowercase', 'capitalize'],
  textDecorationLine: ['none', 'underline', 'line-through', 'underline line-through'],
  textAlignVertical: ['auto', 'top', 'bottom', 'center'],
  verticalAlign: ['auto', 'top', 'bottom', 'middle'],
  fontStyle: ['normal', 'italic'],
  fontWeight: KALINLIKLAR,
  borderStyle: ['solid', 'dotted', 'dashed'],
  resizeMode: ['cover', 'contain', 'stretch', 'repeat', 'center', 'none'],
  userSelect: ['auto', 'text', 'none', 'contain', 'all'],
  ellipsizeMode: ['head', 'middle', 'tail', 'clip'],
  boxSizing: ['border-box', 'content-box'],
  backfaceVisibility: ['visible', 'hidden'],
  cursor: ['auto', 'pointer'],
  direction: ['inherit', 'ltr', 'rtl'],
};
/**
 * Anchored at both ends, so `minWidth` and `paddingTop` are lengths but `borderTopWidth` is not;
 * that one falls to `SAYI`, which takes no percentages.
 */
const UZUNLUK =
  /^((min|max)?(Width|Height)|width|height|flexBasis|top|left|right|bottom|start|end|inset\w*|(margin|padding)\w*|gap|rowGap|columnGap)$/;
const SAYI =
  /^(flex|flexGrow|flexShrink|zIndex|opacity|elevation|lineHeight|fontSize|letterSpacing|border\w*Width|shadowOpacity|shadowRadius|aspectRatio|numberOfLines)$/;
const YUVARLAK = /^border.*Radius$/;
const RENK = /(^c|C)olor$/;

const sayiMi = (deger: unknown) => typeof deger === 'number' && Number.isFinite(deger);
const yuzdeMi = (deger: unknown) => typeof deger === 'string' && /^-?[\d.]+%$/.test(deger);

/**
 * A name that is in no table and matches no pattern is accepted, so a new property goes unchecked
 * until it is added above.
 */
function kabulMu(ad: string, deger: unknown): boolean {
  const izinli = secenekler[ad];
  // The comparison is strict: the text '700' passes as a `fontWeight`, the number 700 does not.
  if (izinli) return izinli.includes(deger as string);
  if (UZUNLUK.test(ad)) return sayiMi(deger) || deger === 'auto' || yuzdeMi(deger);
  if (SAYI.test(ad)) return sayiMi(deger);
  if (YUVARLAK.test(ad)) return sayiMi(deger) || yuzdeMi(deger);
  // A colour that could not be read is still a text.
  return !(RENK.test(ad) && typeof deger === 'string');
}

/** Android pads a text field itself where the app leaves that open. */
const dolgusuzMu = ({ tur, ozellikler: o }: Dugum) =>
  tur === 'AndroidTextInput' &&
  o.height === undefined &&
  o.padding === undefined &&
  ['Vertical', 'Top', 'Bottom'].every((yon) => o[`padding${yon}`] === undefined);

/** A face that the app does not bring shows as the phone's own font. */
function yuzuVarMi({ ozellikler: o }: Dugum, os: 'android' | 'ios') {
  if (!o.fontFamily) return true;
  const fontlar: Record<string, { weight: number }[]> =
    os === 'android' ? androidFontlari : iosFontlari;
  // A missing weight counts as normal, so 400; 'bold' gives 700, and '600' falls through to
  // `Number`. The face must then exist in exactly that weight.
  const kalinlik =
    { normal: 400, bold: 700 }[String(o.fontWeight ?? 'normal')] ?? Number(o.fontWeight);
  return fontlar[String(o.fontFamily)]?.some(({ weight }) => weight === kalinlik) ?? false;
}

// A view never changes: it becomes another one.
const bakilanlar = new WeakSet<Dugum>();

/** What a phone would refuse in its views, where a browser lets it pass. */
export function denetle(dugumler: Dugum[], os: 'android' | 'ios'): string[] {
  // A set, so that views with the same trouble and the same text give one sentence.
  const kusurlar = new Set<string>();
  for (const dugum of dugumler) {
    if (bakilanlar.has(dugum)) continue;
    // Marked before the checks, so a view's troubles are told in one call and not repeated in the
    // next.
    bakilanlar.add(dugum);
    const { tur, ozellikler, cocuklar } = dugum;
    // Drawings and other libraries' views read their values themselves.
    const kendiOkurMu = /^(RNSVG|ViewManagerAdapter_)/.test(tur);
    for (const [ad, deger] of Object.entries(ozellikler)) {
      if (kendiOkurMu || typeof deger === 'function' || kabulMu(ad, deger)) continue;
      kusurlar.add(
        `${tur} refuses ${ad}: ${JSON.stringify(deger)} ("${yazisi(dugum).slice(0, 40)}")`,
      );
    }
    if (!yuzuVarMi(dugum, os)) {
      const { fontFamily, fontWeight } = ozellikler;
      kusurlar.add(`The app has no font ${fontFamily} of ${fontWeight} ("${yazisi(dugum)}")`);
    }
    if (dolgusuzMu(dugum)) kusurlar.add('A text field gets the padding of Android: set its own');
    // Raw text may stand in a text view; for other views the children are searched for it.
    if (metinMi(dugum)) continue;
    for (const cocuk of cocuklar) {
      if (cocuk.tur !== 'RCTRawText') continue;
      kusurlar.add(`A text stands outside a text view, in ${tur}: "${yazisi(cocuk)}"`);
    }
  }
  return [...kusurlar];
}
