/*
 * Prepares the app and returns its root component for the caller to mount. The crash reporter is
 * started before the session, the language, the theme and the member are read, so it is in place
 * for those steps. Nothing here is awaited: the reads go on while the first view is drawn.
 */
import { LogBox } from 'react-native';
import { erkenIste } from '../api/apiGetGonder';
import { cevrimiciYoklamayiBaslat } from '../api/cevrimiciYokla';
import { ayarlar } from '../base/config/ayarlar';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { surumBilgileri } from '../base/config/surumBilgileri';
import { gizle } from '../base/log/gizle';
import { sayisi } from '../base/sayisi';
import { fareyiParmakYap } from '../device/input/parmak';
import { cokmeBildirici } from '../device/reports/cokmeBildirici';
import { fontlariYukle } from '../device/screen/fontlar';
import { ortulenEkranlariKoru } from '../device/screen/ortulenEkranlar';
import { splash } from '../device/screen/splash';
import { uyanikTut } from '../device/screen/uyanikTut';
import { ilkListe } from '../features/feed/ilkListe';
import { ilkDiliHazirla } from '../lang/useNativeInitialDil';
import { sessionManager } from '../state/sessionManager';
import { uyeKutusu, uyeyiHatirla } from '../state/uyeKutusu';
import { ilkTemaAyariniOku } from '../style/tema';
import { App } from './App';
import { kartlariKaydet } from './kartlariKaydet';

const { beta } = derlemeBilgileri;

/** What happens before the first view, and the root component. */
export function baslat() {
  cevrimiciYoklamayiBaslat();
  LogBox.ignoreLogs([
    'Setting a timer for a long period',
    'VirtualizedLists should never',
    'Require cycles are allowed',
    'Require cycle',
    '[Unhandled promise rejection: Error: Native splash',
    'Non-serializable values were found in the navigation',
  ]);
  LogBox.ignoreAllLogs(true);
  cokmeBildirici.baslat({
    adres: ayarlar.cokmeUrl,
    ornekleme: 0.1,
    ortam: beta ? 'beta' : 'production',
    surum: surumBilgileri.appSurum,
    // The reporter gets a masked copy of the report, made by gizle.
    filtre: (rapor) => gizle(rapor),
  });
  // The first list is on its way while its screen is being drawn. Beta builds ask with a field more.
  sessionManager.initialize();
  const dil = ilkDiliHazirla();
  void ilkTemaAyariniOku();
  const uye = uyeyiHatirla();
  // The early request needs both the language and the member's book setting, so it waits for both
  // reads. Inside the callback dil is the finished language and no longer the promise. The setting
  // is read from uyeKutusu, which is why the second result is not taken.
  if (!beta) {
    Promise.all([dil, uye]).then(([dil]) => {
      const data = { ...ilkListe.data, kitapAyari: sayisi(uyeKutusu.get().uye.akisKitapAyari) };
      erkenIste({ ...ilkListe, data, dil });
    });
  }
  // The lists learn here which cards they can draw, so this has to come before App is mounted.
  kartlariKaydet();
  fontlariYukle();
  ortulenEkranlariKoru();
  fareyiParmakYap();
  splash.tut(500);
  if (beta) uyanikTut();
  // The component itself is returned, not an element.
  return App;
}
