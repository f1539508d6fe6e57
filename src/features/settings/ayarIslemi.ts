import type { Sayi } from '../../records/degerler';

/** Names the saving of a member's setting. */
export const ayarIslemi = (id: Sayi = '') => `uyeAyarDegistir ${id}`;
