/*
 * Opens web addresses in a new tab and records each under its method's name; other addresses are
 * ignored without a record.
 */
import { kaydet } from '../system/kayit';
import { type Tarayici, webAdresiMi } from './tarayiciTuru';

const ac = (islem: string) => (adres: string) => {
  if (!webAdresiMi(adres)) return;
  kaydet('tarayici', islem, adres);
  window.open(adres, '_blank', 'noopener');
};

export const tarayici: Tarayici = {
  uygulamadaAc: ac('uygulamadaAc'),
  sistemdeAc: ac('sistemdeAc'),
  tarayicidaAc: async (adres) => ac('tarayicidaAc')(adres),
};
