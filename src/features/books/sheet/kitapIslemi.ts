import { gidenlerBitince } from '../../../base/gidenIslem';
import { sayfayaDonuldu } from '../../../lists/useDonunceOku';
import type { Sayi } from '../../../records/degerler';

/** Names a change of what the member keeps about a book, as the toggles name theirs. */
export const kitapIslemi = (ad: string, kitapId: Sayi) => `${ad}?id=${kitapId} `;

/** Names a change of a shelf itself. */
export const rafIslemi = (ad: string, rafId: Sayi = '') => `uyeRafi ${ad} ${rafId}`;

/** Ends with the changes that are on their way now and show in the book's sheet, whichever sheet began them. */
export const kitapIslemleriBitince = (kitapId: Sayi) =>
  gidenlerBitince(
    // Shelves show in the sheet of every book.
    (anahtar) => anahtar.endsWith(kitapIslemi('', kitapId)) || anahtar.startsWith('uyeRafi '),
  );

/** The list behind a book's sheet may tell of what was changed in it. */
export async function kitapMenusuKapandi(kitapId: Sayi = '') {
  await kitapIslemleriBitince(kitapId);
  sayfayaDonuldu();
}
