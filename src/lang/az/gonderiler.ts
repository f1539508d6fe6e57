/*
 * Holds the Azerbaijani texts for posts and comments. Most entries are fixed strings; those that
 * name an id or a count are functions that put it into the sentence. The groups bildir and
 * istatistikler are checked key by key like the outer level, since the table type applies itself
 * to nested objects.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/gonderiler';

const tablo: CeviriTablosu<typeof tr> = {
  devButon: 'Dev',
  alintilamalarBaslik: 'Paylaşım Sitatları',
  // An id of 42 gives "Paylaşım sitatları #42"; the value is inserted as it comes, without
  // formatting.
  alintilamalarSeoTitle: (id: Deger) => `Paylaşım sitatları #${id}`,
  alintilamalarSeoAciklama: (id: Deger) => `${id} nömrəli paylaşımı sitatlayan paylaşımlar`,
  gonderilerBaslik: 'Paylaşımlar',
  gonderilerSeoAciklama: 'Paylaşımlar',
  yorumDetayBaslik: 'Şərh',
  yorumDetayGonderiBulunamadi: 'Paylaşım tapılmadı.',
  yorumYanitlarBaslik: 'Cavablar',
  detayBaslik: 'Paylaşım',
  toplulukGonderisi: 'İcma Paylaşımı',
  detayBulunamadi: 'Paylaşım tapılmadı.',
  detayIlkYorumuYazin: 'İlk şərhi yazın',
  detayYorumYap: 'Şərh yaz',
  detayYanitlarBaslik: 'Cavablar',
  yorumlarBaslik: 'Şərhlər',
  // Zero has no wording of its own here and reads "0 Şərh".
  xYorum: (sayi: Deger) => `${sayi} Şərh`,
  duzenlemeGecmisi: 'Redaktə Tarixçəsi',
  yorumuDuzenle: 'Şərhi Redaktə Et',
  yorumuKaldir: 'Şərhi Çıxar',
  yorumuSil: 'Şərhi Sil',
  yorumuSilEminMisiniz: 'Şərhi həmişəlik silmək istədiyinizə əminsiniz?',
  hayir: 'Xeyr',
  evet: 'Bəli',
  yorumuBildir: 'Şərhi Bildir',
  baglantiyiKopyala: 'Bağlantını Köçür',
  idyiKopyala: (id: Deger) => `ID-ni köçür: ${id}`,
  bildir: {
    sikayetEtBaslik: 'Şikayət Et',
    sikayetNedenleriBaslik: 'Paylaşımdan Şikayət Et',
    itirazEtBaslik: 'Etiraz Et',
  },
  istatistikler: {
    henuzIstatistikYok: 'Hələ statistika yoxdur',
    henuzIlkIstatistikleriOlusmadi: 'Hələ ilk statistikası yaranmayıb.',
    istatistikleriSadeceSizGorebilirsiniz: 'Statistikanı yalnız siz görə bilərsiniz.',
    butunSayilar: 'Bütün Rəqəmlər',
  },
};

export default tablo;
