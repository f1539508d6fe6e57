import type { Kitap } from '../../../api/kayit/kitap';
import type { Yazar } from '../../../api/kayit/yazar';

/** A book or an author, and the kind that its paths are made of. */
export type YayinKaydi = { turu: 'kitaplar'; kayit?: Kitap } | { turu: 'yazarlar'; kayit?: Yazar };
