import { girisGerekli, sayfala, type Yollar } from '../istek';
import { konuKaydi } from '../kayitlar';

export const yollar: Yollar = {
  'v2/konular/liste': (istek) =>
    sayfala(
      istek.depo.konular.map((konu) => konuKaydi(istek, konu)),
      istek,
    ),
  konuTakipEt: ({ durum, alanlar }) => {
    if (!durum) return girisGerekli;
    const id = Number(alanlar.id);
    if (!durum.konular.delete(id)) durum.konular.add(id);
    return {};
  },
};
