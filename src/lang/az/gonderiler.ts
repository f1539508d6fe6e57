import type { Deger, Tablo } from '../Tablo';
import type tr from '../tr/gonderiler';

const tablo: Tablo<typeof tr> = {
  devButon: 'Dev',
  alintilamalarBaslik: 'Paylaşım sitatları',
  alintilamalarSeoTitle: (id: Deger) => `Paylaşım sitatları #${id}`,
  alintilamalarSeoAciklama: (id: Deger) => `${id} nömrəli paylaşımı sitatlayan paylaşımlar`,
  gonderilerBaslik: 'Paylaşımlar',
  gonderilerSeoAciklama: 'Paylaşımlar',
  yorumDetayBaslik: 'Rəy',
  yorumDetayGonderiBulunamadi: 'Paylaşım tapılmadı.',
  yorumYanitlarBaslik: 'Cavablar',
  detayBaslik: 'Paylaşım',
  toplulukGonderisi: 'İcma paylaşımı',
  detayBulunamadi: 'Paylaşım tapılmadı.',
  detayIlkYorumuYazin: 'İlk rəyi yazın',
  detayYorumYap: 'Rəy yaz',
  detayYanitlarBaslik: 'Cavablar',
  yorumlarBaslik: 'Rəylər',
  xYorum: (sayi: Deger) => `${sayi} Şərh`,
  duzenlemeGecmisi: 'Redaktə tarixçəsi',
  yorumuDuzenle: 'Rəyi redaktə et',
  yorumuKaldir: 'Rəyi çıxar',
  yorumuSil: 'Rəyi sil',
  yorumuSilEminMisiniz: 'Rəyi həmişəlik silmək istədiyinizə əminsiniz?',
  hayir: 'Xeyr',
  evet: 'Bəli',
  yorumuBildir: 'Rəyi bildir',
  baglantiyiKopyala: 'Keçidi köçür',
  idyiKopyala: (id: Deger) => `ID-ni köçür: ${id}`,
  bildir: {
    sikayetEtBaslik: 'Şikayət et',
    sikayetNedenleriBaslik: 'Paylaşımdan şikayət et',
    itirazEtBaslik: 'Etiraz et',
  },
  istatistikler: {
    henuzIstatistikYok: 'Hələ statistika yoxdur',
    henuzIlkIstatistikleriOlusmadi: 'Hələ ilk statistikası yaranmayıb.',
    istatistikleriSadeceSizGorebilirsiniz: 'Statistikanı yalnız siz görə bilərsiniz.',
    butunSayilar: 'Bütün rəqəmlər',
  },
};

export default tablo;
