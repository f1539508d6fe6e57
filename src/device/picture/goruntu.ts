/*
 * Captures a view as a JPEG file, saves it to the photo library and hands it to other apps. The
 * address that cek resolves to is what the saving and sharing methods take. Both app-specific
 * methods are built by uygulamaya, which looks for the app first and falls back to the share
 * sheet.
 */
import { File, Paths } from 'expo-file-system';
import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { shareAsync } from 'expo-sharing';
import { Linking, PixelRatio, Platform } from 'react-native';
import Share, { type ShareSingleOptions, Social } from 'react-native-share';
import { captureRef } from 'react-native-view-shot';
import { ayarlar } from '../../base/config/ayarlar';
import { digerUygulamalar } from '../../base/config/digerUygulamalar';
import type { Goruntu } from './goruntuTuru';

const verildi = 'granted';
const iosMu = Platform.OS === 'ios';
// iPhones take the size in points.
const bolen = iosMu ? PixelRatio.get() : 1;
const paylas = (adres: string) => shareAsync(adres, { mimeType: 'image/jpeg', UTI: 'public.jpeg' });

type Uygulama = (typeof digerUygulamalar)[keyof typeof digerUygulamalar];

/**
 * iOS is asked whether the app's URL scheme can be opened, Android whether its package is
 * installed.
 */
const kuruluMu = async ({ paket, sema }: Uygulama) =>
  iosMu ? Linking.canOpenURL(`${sema}://`) : (await Share.isPackageInstalled(paket)).isInstalled;

/** Android draws into either of two folders, and other apps are let into one of them. */
async function acikDosya(adres: string) {
  if (iosMu) return adres;
  const dosya = new File(adres);
  // The copy keeps the file's name. A file that already lies in the cache folder finds itself here
  // and is not copied again.
  const kopya = new File(Paths.cache, dosya.name);
  if (!kopya.exists) await dosya.copy(kopya);
  return kopya.uri;
}

/** Hands the picture straight to an app; where that is missing, the share sheet offers others. */
const uygulamaya =
  (uygulama: Uygulama, paylasim: (adres: string) => ShareSingleOptions) =>
  async (adres: string) => {
    if (!(await kuruluMu(uygulama))) return paylas(adres);
    await Share.shareSingle(paylasim(await acikDosya(adres)));
  };

export const goruntu: Goruntu = {
  // The size comes in pixels: on an iPhone with a ratio of 3, a width of 1080 is asked for as 360
  // points.
  cek: (gorunum, { width, height }) =>
    captureRef(gorunum, {
      format: 'jpg',
      quality: 0.95,
      result: 'tmpfile',
      width: width / bolen,
      height: height / bolen,
    }),
  async izinAl() {
    // The first argument asks for write access only, which is enough to add a picture. The system
    // prompt is reached only when this check finds no grant.
    const { status } = await getPermissionsAsync(true, ['photo']);
    if (status === verildi) return true;
    return (await requestPermissionsAsync(true, ['photo'])).status === verildi;
  },
  async kaydet(adres) {
    await Asset.create(adres);
  },
  paylas,
  instagramHikaye: uygulamaya(digerUygulamalar.instagram, (backgroundImage) => ({
    social: Social.InstagramStories,
    appId: ayarlar.instagramKimligi,
    backgroundImage,
  })),
  twitter: uygulamaya(digerUygulamalar.twitter, (url) => ({
    social: Social.Twitter,
    url,
    message: '',
  })),
};
