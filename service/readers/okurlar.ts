/*
 * Makes the sample readers from okurAdlari and keeps them in one shared list that sign-up adds to.
 * An id is the place in the list plus one, and the other traits follow from that place, so they
 * are the same at each start.
 */
import type { Dil } from '../books/ornekKitaplar';
import { durumParcasi } from '../durumParcasi';
import { okurAdlari } from './ornekOkurlar';

const okurlariYap = () =>
  okurAdlari.map(([kadi, adi, dil, gorunus], sira) => ({
    id: sira + 1,
    kadi,
    oturumKodu: `ornek-${kadi}`,
    adi,
    dil,
    gorunus,
    // The quiet reader has no picture.
    resim: kadi === 'sessiz' ? '' : `/resimler/okurlar/${sira + 1}.svg`,
    kapak: sira % 3 === 2 ? '' : `/resimler/kapaklar/${sira + 1}.svg`,
    okudu: kadi === 'sessiz' ? 0 : (sira * 17 + 64) % 230,
    isGizli: sira % 9 === 4 ? 1 : 0,
    onay: sira % 11 === 2 ? 1 : 0,
    premium: sira % 6 === 2 ? 1 : 0,
    silinme: kadi === 'kapali' ? 1 : 0,
  }));

export const okurlar = durumParcasi(okurlariYap);
/**
 * Derived from the sample builder, so a field added there must be given in okurEkle too.
 */
export type OrnekOkur = ReturnType<typeof okurlar>[number];

export function okurEkle(kadi: string, adi: string, dil: Dil) {
  // Taking the id from the length keeps ids unique only as long as readers are never removed from
  // the list.
  const yeni: OrnekOkur = {
    id: okurlar().length + 1,
    kadi,
    oturumKodu: `ornek-${kadi}`,
    adi,
    dil,
    gorunus: 'kisa',
    resim: '',
    kapak: '',
    okudu: 0,
    isGizli: 0,
    onay: 0,
    premium: 0,
    silinme: 0,
  };
  okurlar().push(yeni);
  return yeni;
}

export const okurBul = (id: number) => okurlar().find((okur) => okur.id === id);
/** The reader that a sign-in token belongs to. */
export const oturumOkuru = (kod: unknown) => okurlar().find((okur) => okur.oturumKodu === kod);
