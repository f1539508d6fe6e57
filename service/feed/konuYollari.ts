import { girisli, type Yollar } from '../istek';
import { izlenenKonular } from './konuKaydi';

export const yollar: Yollar = {
  konuTakipEt: girisli(({ uye, alanlar }) => {
    izlenenKonular.cevir(uye, Number(alanlar.id));
    return {};
  }),
};
