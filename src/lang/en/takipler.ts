import type { Tablo } from '../Tablo';
import type tr from '../tr/takipler';

const tablo: Tablo<typeof tr> = {
  liste_baslik: 'List',
  liste_bilgi: 'When you choose the list, you see the posts of everyone you follow together.',
  kanal_baslik: 'Channel',
  kanal_bilgi:
    "In channel mode the new posts of each reader and other content you follow are grouped apart. This way you don't miss any post.",
};

export default tablo;
