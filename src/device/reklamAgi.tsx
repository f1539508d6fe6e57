import type { ReklamAgi } from './reklamAgiTuru';

const yok = () => Promise.reject(new Error('This build carries no ad network'));
const bos = () => null;

/** The one door to the ad network. This build carries none: no ad is asked for, and none shows. */
export const reklamAgi: ReklamAgi = {
  varMi: false,
  testBanneri: '',
  testYerelReklami: '',
  baslat: yok,
  rizayiGuncelle: yok,
  rizaFormunuGoster: yok,
  rizaTercihleri: yok,
  yerelReklamCek: yok,
  Banner: bos,
  YerelKap: bos,
  YerelParca: bos,
  YerelMedya: bos,
};
