import { platformBilgileri } from '../app/platformBilgileri';
import { StatusBarHeight } from './cihazOlculeri';
import { getStyleDegiskenler } from './getStyleDegiskenler';

const { iosP, androidP } = platformBilgileri;
const yukseklikHam = iosP ? 44 : 56;
const guvenliBosluk = androidP ? (StatusBarHeight ?? 0) : 0;
const guvenliBoslukTahmini = StatusBarHeight || 20;

/** The geometry of the top bar. */
export const ustMenuConfig = {
  zIndex: getStyleDegiskenler.ustMenuZIndex,
  yukseklikHam,
  guvenliBosluk,
  yukseklik: yukseklikHam + guvenliBosluk,
  guvenliBoslukTahmini,
  yukseklikTahmini: yukseklikHam + guvenliBoslukTahmini,
  yukseklikArtiCizgi: yukseklikHam + guvenliBosluk + 1,
};
