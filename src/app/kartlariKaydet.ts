/*
 * Hands the card table of each feature to kartlariEkle, which the lists draw from. It has to run
 * before a list is drawn: baslat calls it at the start, and a test that draws rows calls it
 * itself.
 */
import { reklamKartlari } from '../features/ads/kartlar';
import { kitapKartlari } from '../features/books/kartlar';
import { akisKartlari } from '../features/feed/kartlar';
import { hedefKartlari } from '../features/goals/kartlar';
import { kutuphaneKartlari } from '../features/librarian/kartlar';
import { gonderiKartlari } from '../features/posts/kartlar';
import { okurKartlari } from '../features/readers/kartlar';
import { ayarKartlari } from '../features/settings/kartlar';
import { hikayeKartlari } from '../features/stories/kartlar';
import { kartlariEkle } from '../lists/kartlar';
import { medyaKartlari } from '../media/kartlar';

/** Tells the lists what they can draw. A card's own file runs when the first one is drawn. */
export function kartlariKaydet() {
  for (const kartlar of [
    akisKartlari,
    ayarKartlari,
    gonderiKartlari,
    hedefKartlari,
    hikayeKartlari,
    kitapKartlari,
    kutuphaneKartlari,
    medyaKartlari,
    okurKartlari,
    reklamKartlari,
  ]) {
    // A new feature's table has to join the list above to be registered here.
    kartlariEkle(kartlar);
  }
}
