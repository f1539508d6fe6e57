/*
 * Azerbaijani headings and explanations for the two ways of grouping what a reader follows, lists
 * and channels, held as plain strings.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/takipler';

const tablo: CeviriTablosu<typeof tr> = {
  liste_baslik: 'Siyahı',
  liste_bilgi: 'Siyahıları seçsəniz, izlədiklərinizin paylaşımlarını bir yerdə görərsiniz.',
  kanal_baslik: 'Kanal',
  kanal_bilgi:
    'Kanal funksiyası ilə izlədiyiniz oxucuların və digər məzmunların yeni paylaşımları ayrı-ayrı qruplaşdırılır. Beləliklə heç bir paylaşımı qaçırmırsınız.',
};

export default tablo;
