import { durumParcasi } from '../durumParcasi';
import { seoAdi } from '../seoAdi';
import { konuAdlari } from './ornekKonular';

const aciklamalar = {
  tr: 'Okurların bu konuda yazdıkları, sordukları ve önerdikleri.',
  en: 'What readers write, ask and recommend about it.',
  az: 'Oxucuların bu mövzuda yazdıqları, soruşduqları və tövsiyələri.',
};

const konulariYap = () =>
  konuAdlari.map(([adi, dil, simge, resimsiz], sira) => ({
    id: sira + 1,
    adi,
    seo_adi: seoAdi(adi),
    dil,
    aciklama: aciklamalar[dil],
    kategoriler: [1, (sira % 5) + 2],
    /** Who made it. */
    uyeId: 0,
    simge,
    resim: resimsiz ? '' : `/resimler/konular/${sira + 1}.svg`,
    uyeSayisi: 180 + ((sira * 3571) % 21_000),
    gundemSayisi: (sira * 5) % 17,
  }));

export const konular = durumParcasi(konulariYap);
export type OrnekKonu = ReturnType<typeof konular>[number];
