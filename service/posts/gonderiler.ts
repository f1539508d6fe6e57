import { kitaplar } from '../books/kitaplar';
import type { Dil } from '../books/ornekKitaplar';
import { durumParcasi } from '../durumParcasi';
import type { Istek } from '../istek';
import { okurAdlari } from '../readers/ornekOkurlar';
import { alintilar, iletiler, incelemeler } from './ornekMetinler';

const SAAT = 3600;

export type OrnekGonderi = {
  id: number;
  turu: string;
  uyeId: number;
  yazi: string;
  kitapId?: number;
  sayfa?: number;
  puan?: number;
  konuId?: number;
  /** Unix seconds. */
  tarihsaat: number;
  begeniSayisi: number;
  /** Written by a member in this run: nobody has seen it yet. */
  yeniMi?: boolean;
  /** Paths of the photos. */
  resimler: string[];
  /** Fields that only a feature's own kind of post carries, such as its `alt`. */
  ek?: (istek: Istek) => object;
};

type Taslak = Pick<OrnekGonderi, 'turu' | 'yazi' | 'kitapId' | 'sayfa' | 'puan' | 'konuId'> & {
  dil: Dil;
};

/** Takes one of each kind in turn, so that no kind fills the screen. */
function sirayla(listeler: Taslak[][]): Taslak[] {
  const enUzun = Math.max(...listeler.map((liste) => liste.length));
  return Array.from({ length: enUzun }, (_, no) =>
    listeler.flatMap((liste) => liste.slice(no, no + 1)),
  ).flat();
}

function gonderileriYap(): OrnekGonderi[] {
  const simdi = Math.floor(Date.now() / 1000);
  const bul = (adi: string) => kitaplar().find((kitap) => kitap.adi === adi);
  const okurlari = (dil: Dil) =>
    okurAdlari.flatMap(([kadi, , okurDili], sira) =>
      okurDili === dil && kadi !== 'kapali' && kadi !== 'sessiz' ? [sira + 1] : [],
    );
  const okurlar = { tr: okurlari('tr'), en: okurlari('en'), az: okurlari('az') };
  const taslaklar = sirayla([
    iletiler.map(([dil, konuId, yazi]) => ({ turu: 'duvar', dil, konuId, yazi })),
    alintilar.map(([kitap, sayfa, yazi]) => {
      const { id: kitapId, dil = 'tr' } = bul(kitap) ?? {};
      return { turu: 'sozler', dil, kitapId, sayfa, yazi };
    }),
    incelemeler.map(([kitap, puan, yazi]) => {
      const { id: kitapId, dil = 'tr' } = bul(kitap) ?? {};
      return { turu: 'yorumlar', dil, kitapId, puan, yazi };
    }),
  ]);
  return taslaklar.map(({ dil, ...taslak }, sira) => {
    const yazanlar = okurlar[dil];
    const okur = (no: number) => yazanlar[no % yazanlar.length] ?? 1;
    const tarihsaat = simdi - Math.round(SAAT * (0.2 + sira * 1.7 + (sira * sira) / 40));
    const id = sira + 1;
    // The seventh message carries as many photos as a post may have.
    const resimSayisi =
      taslak.turu !== 'duvar' ? 0 : sira === 18 ? 9 : sira % 5 === 0 ? 1 + (sira % 3) : 0;
    return {
      ...taslak,
      id,
      uyeId: okur(sira * 3 + 1),
      tarihsaat,
      begeniSayisi: (sira * 37) % 240,
      resimler: Array.from(
        { length: resimSayisi },
        (_, no) => `/resimler/gonderiler/${id * 10 + no}.svg`,
      ),
    };
  });
}

/** Newest first, as lists show them. */
export const gonderiler = durumParcasi(gonderileriYap);

export const gonderiBul = (id: unknown) => gonderiler().find((biri) => biri.id === Number(id));

/** Stores a new post. A sample post names its `id`, so that others keep theirs. */
export function gonderiEkle(
  gonderi: Pick<OrnekGonderi, 'turu' | 'uyeId' | 'yazi'> & Partial<OrnekGonderi>,
): OrnekGonderi {
  const yeni = {
    id: Math.max(0, ...gonderiler().map(({ id }) => id)) + 1,
    tarihsaat: Math.floor(Date.now() / 1000),
    begeniSayisi: 0,
    resimler: [],
    yeniMi: !gonderi.id,
    ...gonderi,
  };
  gonderiler().push(yeni);
  gonderiler().sort((a, b) => b.tarihsaat - a.tarihsaat);
  return yeni;
}
