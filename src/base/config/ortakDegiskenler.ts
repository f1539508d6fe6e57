/*
 * Gathers settings, platform facts and versions into one record, worked out once while the module
 * loads. The system's main version is read first, because both the channel flag and `iosAnaSurum`
 * rest on it.
 */
import { StyleSheet } from 'react-native';
import { siteUrl } from './adresler';
import { ayarlar } from './ayarlar';
import { derlemeBilgileri } from './derlemeBilgileri';
import { platformBilgileri } from './platformBilgileri';
import { surumBilgileri } from './surumBilgileri';

const { sistem, iosP, androidP, webP, nativeP } = platformBilgileri;
/**
 * Parsing stops at the first dot, so '17.5' gives 17. A text that starts with no number gives NaN,
 * which becomes 0 and stays below any minimum.
 */
const anaSurum = Number.parseInt(sistem.osVersion, 10) || 0;

/** Push needs a channel from Android 8 on. */
export const androidBildirimKanaliVarMi = androidP && anaSurum >= 26;

export const ortakDegiskenler = {
  appAdi: 'Lirevo',
  appBilgi:
    'Lirevo, kitap okurlarının buluştuğu sosyal ağdır. Okuduğunuz kitapları kaydedin, alıntı ve inceleme paylaşın, yeni kitaplar ve okurlar keşfedin.',
  domain: siteUrl.replace(/^https?:\/\//, ''),
  reklamUrl: derlemeBilgileri.beta ? 'http://localhost:3020' : ayarlar.reklamUrl,
  bildirimKanallariVarMi: androidBildirimKanaliVarMi,
  os: sistem.os,
  OS: sistem.os,
  ios: iosP,
  android: androidP,
  web: webP,
  native: nativeP,
  iosAnaSurum: iosP ? anaSurum : 0,
  platformSurum: sistem.osVersion,
  captchaClientKey: ayarlar.captchaKey,
  appSurum: surumBilgileri.appSurum,
  sdkSurum: surumBilgileri.sdkSurum,
  beta: derlemeBilgileri.beta,
  borderWidth: nativeP ? StyleSheet.hairlineWidth : '0.05em',
  magazlar: { appStore: ayarlar.appStoreUrl, googlePlay: ayarlar.googlePlayUrl },
  ozellikler: { geceModuOzelligi: true },
  isYonetimPaneli: false,
} as const;
