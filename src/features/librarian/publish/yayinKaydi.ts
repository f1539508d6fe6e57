import type { Kitap } from '../../../records/kitap';
import type { Yazar } from '../../../records/yazar';

/** A book or an author, and the kind that its paths are made of. */
export type YayinKaydi = { turu: 'kitaplar'; kayit?: Kitap } | { turu: 'yazarlar'; kayit?: Yazar };
