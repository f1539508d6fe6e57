import { uyeParcasi } from '../durumParcasi';
import { okurBul, okurlar } from '../readers/okurlar';

/** What members sign in with and have set for their account; at first everybody has the same password. */
export const hesapBilgileri = uyeParcasi((id) => {
  const { kadi = '', isGizli } = okurBul(id) ?? {};
  return {
    email: `${kadi}@example.com`,
    sifre: 'lirevo',
    yeniEposta: '',
    onayli: kadi !== 'mehmet',
    gizli: !!isGizli,
  };
});

/** Whose user name or address it is. */
export function hesapBul(yazilan = '') {
  const aranan = yazilan.trim().toLowerCase();
  return okurlar().find((okur) => {
    const { email } = hesapBilgileri(okur);
    return aranan === okur.kadi.toLowerCase() || aranan === email.toLowerCase();
  });
}
