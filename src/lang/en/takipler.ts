/*
 * Holds the English texts that explain the two ways of following, lists that show posts together
 * and channels that group them separately.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/takipler';

const tablo: CeviriTablosu<typeof tr> = {
  liste_baslik: 'List',
  liste_bilgi: 'If you choose lists, you see the posts of everyone you follow together.',
  kanal_baslik: 'Channel',
  kanal_bilgi:
    'With the channel feature, new posts of the readers and other content you follow are grouped separately. This way you never miss a post.',
};

export default tablo;
