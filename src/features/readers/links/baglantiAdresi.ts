import { metni } from '../../../base/metni';
import type { Baglanti } from './baglanti';
import { baglantiTuruBul } from './baglantiTurlerConfig';

const guvenliAdres = /^https?:\/\//i;
/** "ornek.com/yol", as members write it. */
const yalinAdres = /^[\p{L}\d-]+(\.[\p{L}\d-]+)+([/?#]|$)/u;
const agAdi = (adres: string) => adres.replace(/^https:\/\/(www\.)?/, '').split('/')[0];

/** Members often paste "instagram.com/ayse" where only the name belongs. */
function agAdresiniAt(deger: string, profilAdresi: string) {
  const sade = deger
    .trim()
    .replace(guvenliAdres, '')
    .replace(/^www\./i, '');
  const bas = `${agAdi(profilAdresi)}/`;
  return sade.toLowerCase().startsWith(bas) ? sade.slice(bas.length) : deger.trim();
}

/** The outside address of a link; nothing when its value is no web address. */
export function baglantiAdresi({ tur, deger }: Pick<Baglanti, 'tur' | 'deger'>) {
  const { profilAdresi } = baglantiTuruBul(tur);
  const yazi = metni(deger).trim();
  if (!yazi) return '';
  if (profilAdresi) return profilAdresi + agAdresiniAt(yazi, profilAdresi).replace('@', '');
  if (guvenliAdres.test(yazi)) return yazi;
  return yalinAdres.test(yazi) ? `https://${yazi}` : '';
}

const atisizlar = new Set(['instagram', 'tiktok', 'twitter']);

/** What is shown of a link's value. */
export function baglantiYazisi({ tur, deger, kisaLink }: Baglanti) {
  const yazi = metni(kisaLink) || metni(deger);
  const { profilAdresi } = baglantiTuruBul(tur);
  // A user name there is shown as it was given.
  if (!profilAdresi || tur === 'github') return yazi;
  const ad = agAdresiniAt(yazi, profilAdresi);
  return atisizlar.has(tur) ? ad.replace(/^@/, '') : ad;
}
