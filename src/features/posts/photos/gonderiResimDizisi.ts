import type { GonderiResmi } from '../../../records/gonderi';

export type SlaytResmi = Omit<GonderiResmi, 'width' | 'height'> & { width: number; height: number };

type Pencere = { ortaGenislik: number; genislik: number; yukseklik: number };

const EN_AZ = 200;
/** The widest slide beside other columns. */
const EN_GENIS = 400;

/** A photo that the service has not measured counts as square. */
function yukseklikBul({ width, height }: GonderiResmi, slaytGenisligi: number) {
  const [w, h] = [Number(width), Number(height)];
  return w > 0 && h > 0 ? Math.floor((slaytGenisligi * h) / w) : slaytGenisligi;
}

/** The size of the slides, and of each photo at their width. */
export function gonderiResimDizisi(resimler: GonderiResmi[], pencere: Pencere) {
  const orta = Math.max(EN_AZ, pencere.ortaGenislik);
  const yandaKalan = Math.max(EN_AZ, pencere.genislik) - orta;
  const slideWidth = yandaKalan < 10 ? orta : Math.min(orta, EN_GENIS);
  const dizi = resimler.map(
    (resim): SlaytResmi => ({
      ...resim,
      width: slideWidth,
      height: yukseklikBul(resim, slideWidth),
    }),
  );
  const [ilk] = dizi;
  let slideHeight = Math.min(0.4 * Math.max(EN_AZ, pencere.yukseklik), ilk?.height ?? 0);
  if (dizi.length > 1) {
    if (dizi.some(dikMi)) slideHeight = Math.floor(slideHeight * 1.2);
  } else if (ilk && ilk.height >= slideWidth) {
    slideHeight = Math.max(slideHeight, slideWidth);
  }
  return { dizi, slideWidth, slideHeight };
}
export const dikMi = ({ width, height }: SlaytResmi) => height > width;
