/*
 * Builds the sample topics from their names and keeps them as one list that other code reads, adds
 * to and changes.
 */
import { durumParcasi } from '../durumParcasi';
import { seoAdi } from '../seoAdi';
import { konuAdlari } from './ornekKonular';

const aciklamalar = {
  tr: (adi: string) => `${adi} üzerine okunanlar ve yazılanlar`,
  en: (adi: string) => `What readers read and write about: ${adi}`,
  az: (adi: string) => `${adi} haqqında oxunanlar və yazılanlar`,
};

/**
 * Each is in category 1 and one of 2 to 6: the fifth, with sira 4, gets 1 and 6.
 */
const konulariYap = () =>
  konuAdlari.map(([adi, dil, simge, resimsiz], sira) => ({
    id: sira + 1,
    adi,
    seo_adi: seoAdi(adi),
    dil,
    aciklama: aciklamalar[dil](adi),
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
