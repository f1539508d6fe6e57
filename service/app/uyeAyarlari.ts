import { uyeParcasi } from '../durumParcasi';
import { girisli, type Istek, type Yollar } from '../istek';

/** What each member has answered, by the setting's id. Birthdays are kept to oneself at first, as profiles show. */
const cevaplar = uyeParcasi(() => new Map([[61, '3']]));

type Ayar = { id: number; soru?: string; degerler: { yazi: string; bilgi?: string }[] };

/** A setting as the app shows it; its answers are numbered from 1, and the first is the usual one. */
export function uyeAyari({ uye }: Istek, { id, soru, degerler }: Ayar) {
  const secenekler = degerler.map((deger, sira) => ({ ...deger, cevap: String(sira + 1) }));
  const cevap = (uye && cevaplar(uye).get(id)) ?? '1';
  const deger = secenekler.find((secenek) => secenek.cevap === cevap)?.yazi;
  return { id, soru, cevap, deger, degerler: secenekler };
}

export const yollar: Yollar = {
  uyeAyarDegistir: girisli(({ uye, alanlar }) => {
    cevaplar(uye).set(Number(alanlar.id), alanlar.cevap ?? '');
    return {};
  }),
};
