/*
 * Azerbaijani texts for an author's page: personal details, counters, and a profile description
 * assembled from the counts and the name.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/yazarlar';

/**
 * okunma and okunmaEtiketi differ only in the capital letter.
 */
const tablo: CeviriTablosu<typeof tr> = {
  yazar_bulunamadi: 'Müəllif tapılmadı',
  okurlar: 'Oxucular',
  // The noun stays the same for every count: 1 gives '1 oxucu', 5 gives '5 oxucu'.
  okurSayisi: (sayi: Deger) => `${sayi} oxucu`,
  okur_demografik: 'Oxucu demoqrafiyası',
  hakkinda: 'Haqqında',
  tam_adi: 'Tam adı',
  sifat: 'Titul',
  dogum: 'Doğum',
  olum: 'Ölüm',
  kisi: 'Nəfər',
  okunma: 'Oxunma',
  okunmaEtiketi: 'oxunma',
  begeni: 'Bəyənmə',
  gosterim: 'Baxış',
  yazar: 'Müəllif',
  // The name comes last here, while yazarProfilAciklama in the seo table takes it first. It is
  // inserted four times, without endings, so it needs no inflection.
  profilAciklama: (okunma: Deger, begeni: Deger, ad: Deger) =>
    `${okunma} oxunma, ${begeni} bəyənmə - ${ad} kitabları, əsərləri, ${ad} kimdir, bioqrafiyası, ${ad} haralıdır kimi məlumatlar, kitab rəyləri və şərhləri, ${ad} sözləri və sitatları ilə ətraflı profil Lirevo-da.`,
};

export default tablo;
