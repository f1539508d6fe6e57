import type { ApiCevabi } from '../records/ApiCevabi';
import { HttpHatasi, IptalHatasi } from './httpIstek';

const isaretler = ['bilgi', 'hata', '_sonuc', 'bilgiMesaji', 'hataMesaji'];

/** Whether the service itself answered: a page or a record without its marks comes from a hotel's sign-in or a proxy. */
export const cevapMi = (icerik: unknown): icerik is ApiCevabi<never> =>
  !!icerik && typeof icerik === 'object' && isaretler.some((ad) => ad in icerik);

/** The mark of a request that nobody has answered: the line or a gateway gave way, or a page stands in the reply's place. */
export function cevapsizlik(hata: unknown): { cevapsiz?: 1 } {
  const geldiMi = hata instanceof HttpHatasi && !!hata.status && hata.status <= 500;
  return geldiMi || hata instanceof IptalHatasi ? {} : { cevapsiz: 1 };
}
