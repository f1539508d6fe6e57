import { girisGerekli, sayfala, type Yollar } from '../istek';
import { konuKaydi } from '../kayitlar';
import { cevir, dilindekilerOnce, suzVeSirala } from '../siralama';

export const yollar: Yollar = {
  'v2/konular/liste': (istek) =>
    sayfala(
      suzVeSirala(dilindekilerOnce(istek.depo.konular, istek), istek).map((konu) =>
        konuKaydi(istek, konu),
      ),
      istek,
    ),
  konuTakipEt: ({ durum, alanlar }) => {
    if (!durum) return girisGerekli;
    cevir(durum.konular, Number(alanlar.id));
    return {};
  },
};
