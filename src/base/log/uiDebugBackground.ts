import { rastgeleSayi } from '../rastgeleSayi';

const renkler =
  'green red blue gray yellow black pink orange #F0E68C #FF00FF #4B0082 #008080 #1E90FF #800000 #2F4F4F'.split(
    ' ',
  );

/** A colour that shows where a view lies. */
export const uiDebugBackground = (acik: boolean, sira = rastgeleSayi(renkler.length - 1)) =>
  acik ? { backgroundColor: renkler[sira] } : {};
