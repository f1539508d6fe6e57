import { durumParcasi } from '../durumParcasi';
import { girisli, type Istek, type Yollar } from '../istek';

const sayilar = durumParcasi(() => new Map<string, number>());
const anahtar = (gonderiId: unknown, turu: string) => `${Number(gonderiId)}-${turu}`;

/** How often members did something with a post ("begen", "profilZiyaret"), or saw it ("stats", "gorme", "okuma"). */
export const analizSayisi = (gonderiId: number, turu: string) =>
  sayilar().get(anahtar(gonderiId, turu)) ?? 0;

const say = (alan: 'turu' | 'gosterimTuru') =>
  girisli(({ alanlar }: Istek) => {
    const sayilan = anahtar(alanlar.id, alanlar[alan] ?? '');
    sayilar().set(sayilan, (sayilar().get(sayilan) ?? 0) + 1);
    return {};
  });

export const yollar: Yollar = {
  'v2/gonderiler/analiz/etkilesimEkle': say('turu'),
  'v2/gonderiler/analiz/gosterimEkle': say('gosterimTuru'),
};
