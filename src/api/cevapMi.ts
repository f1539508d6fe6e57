import type { ApiCevabi } from '../records/ApiCevabi';

const isaretler = ['bilgi', 'hata', '_sonuc', 'bilgiMesaji', 'hataMesaji'];

/** Whether the service itself answered: a page or a record without its marks comes from a hotel's sign-in or a proxy. */
export const cevapMi = (icerik: unknown): icerik is ApiCevabi<never> =>
  !!icerik && typeof icerik === 'object' && isaretler.some((ad) => ad in icerik);
