import { gidenlerBitince } from '../../../base/gidenIslem';
import type { Sayi } from '../../../records/degerler';

/** Names a change of what the member keeps about a book, as the toggles name theirs. */
export const kitapIslemi = (ad: string, kitapId: Sayi) => `${ad}?id=${kitapId} `;

/** Ends with the book's changes that are on their way now, whichever sheet began them. */
export const kitapIslemleriBitince = (kitapId: Sayi) =>
  gidenlerBitince((anahtar) => anahtar.endsWith(kitapIslemi('', kitapId)));
