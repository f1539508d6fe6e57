import type { Tablo } from '../Tablo';
import type tr from '../tr/takipler';

const tablo: Tablo<typeof tr> = {
  liste_baslik: 'Siyahı',
  liste_bilgi: 'Siyahını seçdikdə izlədiyiniz hər kəsin paylaşımlarını bir yerdə görürsünüz.',
  kanal_baslik: 'Kanal',
  kanal_bilgi:
    'Kanal rejimində izlədiyiniz hər oxucunun və digər məzmunların yeni paylaşımları ayrı-ayrı qruplaşdırılır. Beləliklə heç bir paylaşımı qaçırmırsınız.',
};

export default tablo;
