import { type Istek, sayfala, type Yollar } from '../istek';
import { begenilenler, gonderiKaydi } from './gonderiKaydi';
import { gonderiBul, gonderiler, type OrnekGonderi } from './gonderiler';

/** Lists of posts by their name in `listeTuru`. */
const listeler: Record<string, (istek: Istek) => (gonderi: OrnekGonderi) => boolean> = {
  okurBegendikleri:
    ({ uye }) =>
    ({ id }) =>
      !!begenilenler.varMi(uye, id),
  /** A line stands for the posts of one kind that a reader wrote; it has the id of the first. */
  birlesikGonderiler: ({ alanlar }) => {
    const ilk = gonderiBul(alanlar.id);
    return ({ uyeId, turu }) => uyeId === ilk?.uyeId && turu === ilk.turu;
  },
};

export const yollar: Yollar = {
  gonderiListe: (istek) => {
    const { listeTuru = '' } = istek.alanlar;
    const secen = Object.hasOwn(listeler, listeTuru) ? listeler[listeTuru]?.(istek) : undefined;
    return sayfala(
      gonderiler()
        .filter((gonderi) => secen?.(gonderi))
        .map((gonderi) => gonderiKaydi(istek, gonderi)),
      istek,
    );
  },
};
