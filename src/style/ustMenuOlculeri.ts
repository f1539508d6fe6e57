import { getStyleDegiskenler } from './getStyleDegiskenler';

/** The geometry of the top bar. Android reports a status bar's height, iOS none. */
export function ustMenuOlculeri(iosP: boolean, durumCubugu: number | undefined) {
  const yukseklikHam = iosP ? 44 : 56;
  const guvenliBosluk = iosP ? 0 : (durumCubugu ?? 0);
  const guvenliBoslukTahmini = durumCubugu || 20;
  return {
    zIndex: getStyleDegiskenler.ustMenuZIndex,
    yukseklikHam,
    guvenliBosluk,
    yukseklik: yukseklikHam + guvenliBosluk,
    guvenliBoslukTahmini,
    yukseklikTahmini: yukseklikHam + guvenliBoslukTahmini,
    yukseklikArtiCizgi: yukseklikHam + guvenliBosluk + 1,
  };
}
