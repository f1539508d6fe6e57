import { servisAdresi } from '../platform/servisAdresi';

// The bundler puts the values in where it reads these very names.
const ham = {
  EXPO_PUBLIC_BETA: process.env.EXPO_PUBLIC_BETA,
  EXPO_PUBLIC_API_URL: process.env.EXPO_PUBLIC_API_URL,
  EXPO_PUBLIC_API_BETA_URL: process.env.EXPO_PUBLIC_API_BETA_URL,
  EXPO_PUBLIC_API_ZIYARETCI_URL: process.env.EXPO_PUBLIC_API_ZIYARETCI_URL,
  EXPO_PUBLIC_SOKET_URL: process.env.EXPO_PUBLIC_SOKET_URL,
  EXPO_PUBLIC_SOKET_BETA_URL: process.env.EXPO_PUBLIC_SOKET_BETA_URL,
  EXPO_PUBLIC_ANALIZ_URL: process.env.EXPO_PUBLIC_ANALIZ_URL,
  EXPO_PUBLIC_RESIM_URL: process.env.EXPO_PUBLIC_RESIM_URL,
  EXPO_PUBLIC_RESIM_BOYUTLA_URL: process.env.EXPO_PUBLIC_RESIM_BOYUTLA_URL,
  EXPO_PUBLIC_SITE_URL: process.env.EXPO_PUBLIC_SITE_URL,
  EXPO_PUBLIC_REKLAM_URL: process.env.EXPO_PUBLIC_REKLAM_URL,
  EXPO_PUBLIC_REKLAM_ANDROID: process.env.EXPO_PUBLIC_REKLAM_ANDROID,
  EXPO_PUBLIC_REKLAM_IOS: process.env.EXPO_PUBLIC_REKLAM_IOS,
  EXPO_PUBLIC_REKLAM_BIRIMI: process.env.EXPO_PUBLIC_REKLAM_BIRIMI,
  EXPO_PUBLIC_TEST_GONDERI_URL: process.env.EXPO_PUBLIC_TEST_GONDERI_URL,
  EXPO_PUBLIC_CEVRIMICI_URL: process.env.EXPO_PUBLIC_CEVRIMICI_URL,
  EXPO_PUBLIC_COKME_URL: process.env.EXPO_PUBLIC_COKME_URL,
  EXPO_PUBLIC_ANALITIK_URL: process.env.EXPO_PUBLIC_ANALITIK_URL,
  EXPO_PUBLIC_APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  EXPO_PUBLIC_GOOGLE_PLAY_URL: process.env.EXPO_PUBLIC_GOOGLE_PLAY_URL,
  EXPO_PUBLIC_CAPTCHA_KEY: process.env.EXPO_PUBLIC_CAPTCHA_KEY,
  EXPO_PUBLIC_CAPTCHA_URL: process.env.EXPO_PUBLIC_CAPTCHA_URL,
  EXPO_PUBLIC_HATA_AYIKLAYANLAR: process.env.EXPO_PUBLIC_HATA_AYIKLAYANLAR,
  EXPO_PUBLIC_PUSH_PROJESI: process.env.EXPO_PUBLIC_PUSH_PROJESI,
  EXPO_PUBLIC_GUNCELLEME_URL: process.env.EXPO_PUBLIC_GUNCELLEME_URL,
  EXPO_PUBLIC_WEB_ARAMA_URL: process.env.EXPO_PUBLIC_WEB_ARAMA_URL,
  EXPO_PUBLIC_KUTUPHANECILER: process.env.EXPO_PUBLIC_KUTUPHANECILER,
  EXPO_PUBLIC_REHBER_URL: process.env.EXPO_PUBLIC_REHBER_URL,
  EXPO_PUBLIC_REHBER_YAZARI: process.env.EXPO_PUBLIC_REHBER_YAZARI,
  EXPO_PUBLIC_INSTAGRAM_KIMLIGI: process.env.EXPO_PUBLIC_INSTAGRAM_KIMLIGI,
};

type AyarAdi = keyof typeof ham;

function adresOku(ad: AyarAdi, varsayilan: string): string {
  const deger = ham[ad] || varsayilan;
  if (!/^https?:\/\/[^\s/?#]+[^\s?#]*$/.test(deger)) {
    throw new Error(
      `${ad}: expected a web address such as https://api.example.com, got "${deger}"`,
    );
  }
  return deger.replace(/\/+$/, '');
}

const istegeBagliAdres = (ad: AyarAdi) => (ham[ad] ? adresOku(ad, '') : undefined);

/** What comes from there runs as the app itself: nobody on the way may change it. */
function guncellemeAdresiOku() {
  const adres = istegeBagliAdres('EXPO_PUBLIC_GUNCELLEME_URL');
  if (adres && !adres.startsWith('https://')) {
    throw new Error(`EXPO_PUBLIC_GUNCELLEME_URL: expected an https address, got "${adres}"`);
  }
  return adres;
}

function bayrakOku(ad: AyarAdi): boolean {
  const deger = ham[ad] || '0';
  if (deger !== '0' && deger !== '1') throw new Error(`${ad}: expected 0 or 1, got "${deger}"`);
  return deger === '1';
}

function captchaOku() {
  const deger = ham.EXPO_PUBLIC_CAPTCHA_KEY || 'x'.repeat(40);
  if (deger.length !== 40) throw new Error('EXPO_PUBLIC_CAPTCHA_KEY: expected 40 characters');
  return deger;
}

/** An app of another form than the ad network's ends as soon as it starts. */
function reklamUygulamasiOku(ad: AyarAdi, ornek: string) {
  const deger = ham[ad] || ornek;
  if (!/^ca-app-pub-\d{16}~\d{10}$/.test(deger)) {
    throw new Error(`${ad}: expected an app's id such as ${ornek}, got "${deger}"`);
  }
  return deger;
}

function reklamBirimiOku() {
  const deger = ham.EXPO_PUBLIC_REKLAM_BIRIMI || undefined;
  if (deger && deger.length !== 38) {
    throw new Error('EXPO_PUBLIC_REKLAM_BIRIMI: expected 38 characters');
  }
  return deger;
}

function pushProjesiOku() {
  const deger = ham.EXPO_PUBLIC_PUSH_PROJESI || '4e0c1f5a-6d0e-4c55-9b1e-2f6a7c3d8e91';
  if (!/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(deger)) {
    throw new Error(`EXPO_PUBLIC_PUSH_PROJESI: expected a UUID, got "${deger}"`);
  }
  return deger;
}

function instagramKimligiOku() {
  const deger = ham.EXPO_PUBLIC_INSTAGRAM_KIMLIGI || '0'.repeat(15);
  if (!/^\d+$/.test(deger)) {
    throw new Error(`EXPO_PUBLIC_INSTAGRAM_KIMLIGI: expected digits, got "${deger}"`);
  }
  return deger;
}

/** A reader's account, as links to profiles take it. */
function hesapOku(ad: AyarAdi, adi: string) {
  const deger = ham[ad] || '1:mehmet';
  const [, id, kadi] = /^(\d+):([\w.-]+)$/.exec(deger) ?? [];
  if (!id || !kadi) throw new Error(`${ad}: expected id:username, got "${deger}"`);
  return { id, kadi, adi, resim: '', silinme: '0' };
}

const yerel = servisAdresi() ?? 'http://127.0.0.1:8123';
const apiUrl = adresOku('EXPO_PUBLIC_API_URL', yerel);
// A real service has a site: links that readers share must not lead to this computer.
const siteUrl = adresOku('EXPO_PUBLIC_SITE_URL', ham.EXPO_PUBLIC_API_URL ? '' : yerel);

/** The settings of the build. A missing or malformed one stops the start with its name. */
export const ayarlar = {
  beta: bayrakOku('EXPO_PUBLIC_BETA'),
  apiUrl,
  apiBetaUrl: adresOku('EXPO_PUBLIC_API_BETA_URL', apiUrl),
  apiZiyaretciUrl: adresOku('EXPO_PUBLIC_API_ZIYARETCI_URL', apiUrl),
  /** Messages arrive through it. */
  soketUrl: adresOku('EXPO_PUBLIC_SOKET_URL', apiUrl),
  soketBetaUrl: adresOku('EXPO_PUBLIC_SOKET_BETA_URL', apiUrl),
  analizUrl: adresOku('EXPO_PUBLIC_ANALIZ_URL', apiUrl),
  resimUrl: adresOku('EXPO_PUBLIC_RESIM_URL', apiUrl),
  /** Answers with pictures scaled to a width. */
  resimBoyutlaUrl: adresOku('EXPO_PUBLIC_RESIM_BOYUTLA_URL', apiUrl),
  siteUrl,
  reklamUrl: adresOku('EXPO_PUBLIC_REKLAM_URL', `${siteUrl}/reklamlar`),
  /** The app at the ad network. These defaults are the network's own, for trying things out. */
  reklamUygulamasi: {
    android: reklamUygulamasiOku(
      'EXPO_PUBLIC_REKLAM_ANDROID',
      'ca-app-pub-3940256099942544~3347511713',
    ),
    ios: reklamUygulamasiOku('EXPO_PUBLIC_REKLAM_IOS', 'ca-app-pub-3940256099942544~1458002511'),
  },
  /** The ad unit of banners that name none; without it they show test ads. */
  reklamBirimi: reklamBirimiOku(),
  /** A post that testers of beta builds promote. */
  testGonderiUrl: adresOku('EXPO_PUBLIC_TEST_GONDERI_URL', `${siteUrl}/gonderi/3`),
  cevrimiciUrl: adresOku('EXPO_PUBLIC_CEVRIMICI_URL', `${apiUrl}/saglik`),
  cokmeUrl: istegeBagliAdres('EXPO_PUBLIC_COKME_URL'),
  analitikUrl: istegeBagliAdres('EXPO_PUBLIC_ANALITIK_URL'),
  appStoreUrl: adresOku('EXPO_PUBLIC_APP_STORE_URL', `${siteUrl}/ios`),
  googlePlayUrl: adresOku('EXPO_PUBLIC_GOOGLE_PLAY_URL', `${siteUrl}/android`),
  /** Searches the web for what stands in its `q`. */
  webAramaUrl: adresOku('EXPO_PUBLIC_WEB_ARAMA_URL', 'https://www.google.com/search'),
  captchaKey: captchaOku(),
  /** The script of the widget that tells people from robots. */
  captchaUrl: adresOku('EXPO_PUBLIC_CAPTCHA_URL', `${apiUrl}/captcha/api.js`),
  /** The app's project at the service that carries notifications to phones. */
  pushProjesi: pushProjesiOku(),
  /** Updates that come without the store; a build without the address gets none. */
  guncellemeUrl: guncellemeAdresiOku(),
  /** The account that the librarians answer from. */
  kutuphanecilerHesabi: hesapOku('EXPO_PUBLIC_KUTUPHANECILER', 'Lirevo Kütüphaneciler'),
  /** The librarians' guide, and who wrote it. */
  kutuphaneRehberiUrl: adresOku('EXPO_PUBLIC_REHBER_URL', `${siteUrl}/rehber`),
  rehberModeratoru: hesapOku('EXPO_PUBLIC_REHBER_YAZARI', ''),
  /** By it Instagram knows the app that a story comes from. */
  instagramKimligi: instagramKimligiOku(),
  /** Ids of the members who see debug details in release builds. */
  hataAyiklayanlar: (ham.EXPO_PUBLIC_HATA_AYIKLAYANLAR ?? '').split(',').filter(Boolean),
} as const;
