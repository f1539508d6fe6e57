import { durumParcasi } from '../durumParcasi';
import { seoAdi } from '../seoAdi';
import { konuAdlari } from './ornekKonular';

const konulariYap = () =>
  konuAdlari.map(([adi, dil, simge, resimsiz], sira) => ({
    id: sira + 1,
    adi,
    seo_adi: seoAdi(adi),
    dil,
    simge,
    resim: resimsiz ? '' : `/resimler/konular/${sira + 1}.svg`,
    uyeSayisi: 180 + ((sira * 3571) % 21_000),
    gundemSayisi: (sira * 5) % 17,
  }));

export const konular = durumParcasi(konulariYap);
export type OrnekKonu = ReturnType<typeof konular>[number];
