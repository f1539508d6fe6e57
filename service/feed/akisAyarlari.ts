import { uyeParcasi } from '../durumParcasi';

/** What a member wants of the feed. */
export const akisAyarlari = (uye: { id: number }) => ayarlar(uye);
const ayarlar = uyeParcasi(() => ({ kitap: 0 }));
