import { girisli, sayfala, type Yollar } from '../istek';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { izlenenKonular, konuKaydi } from './konuKaydi';
import { konular } from './konular';

export const yollar: Yollar = {
  'v2/konular/liste': (istek) =>
    sayfala(
      suzVeSirala(dilindekilerOnce(konular(), istek), istek).map((konu) => konuKaydi(istek, konu)),
      istek,
    ),
  konuTakipEt: girisli(({ uye, alanlar }) => {
    izlenenKonular.cevir(uye, Number(alanlar.id));
    return {};
  }),
};
