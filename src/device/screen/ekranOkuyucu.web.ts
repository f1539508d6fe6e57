import type { EkranOkuyucu } from './ekranOkuyucuTuru';

// The web toolkit always says yes.
export const ekranOkuyucu: EkranOkuyucu = { acikMi: async () => false, dinle: () => () => {} };
