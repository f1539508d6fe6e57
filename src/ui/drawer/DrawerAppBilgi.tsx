/*
 * Draws the foot of the drawer: a wrapping row of links, a line with year, platform and app
 * version, and for some readers a line of build details. The year, platform and build line are
 * worked out once, when the module loads, while texts, links and the reader's id come from hooks
 * at each drawing.
 */
import { version as reactSurumu } from 'react';
import { ayarlar } from '../../base/config/ayarlar';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { surumBilgileri } from '../../base/config/surumBilgileri';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkHakkinda } from '../../links/useLinkHakkinda';
import { useLinkKutuphaneciListesi } from '../../links/useLinkKutuphaneciListesi';
import { useLinkReklamlar } from '../../links/useLinkReklamlar';
import { useProdDebug } from '../../state/useProdDebug';
import { useUyeId } from '../../state/useUyeBilgileri';
import { Dugme } from '../Dugme';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

export const buSene = () => new Date().getFullYear();

const { sistem } = platformBilgileri;
const sene = buSene();
const platformAdi = sistem.android ? 'Android' : 'IOS';
/**
 * Values are joined as they are, so a false or missing one is printed as that word, such as "Beta:
 * false".
 */
const derlemeSatiri = [
  ['Expo SDK', surumBilgileri.sdkSurum],
  ['React', reactSurumu],
  ['Platform Sürüm', sistem.osVersion],
  ['Runtime Version', surumBilgileri.runtimeVersion],
  ['Beta', derlemeBilgileri.beta],
  ['Native Build Version', sistem.nativeVersionBilgi],
  ['Runtime Version (Sistem)', sistem.nativeRuntimeVersion],
]
  .map(([etiket, deger]) => `${etiket}: ${deger}`)
  .join(' · ');

/**
 * The first listed id; an empty list gives an empty string instead of undefined.
 */
export const testKullaniciId = ayarlar.hataAyiklayanlar[0] ?? '';

/** Legal pages and the version. */
export function DrawerAppBilgi() {
  const { drawerAppBilgi: m } = useCeviri('ortak');
  const uyeId = nu(useUyeId());
  const prodDebug = useProdDebug();
  const hakkinda = useLinkHakkinda();
  const reklamlar = useLinkReklamlar();
  const kutuphaneciler = useLinkKutuphaneciListesi();
  // A beta build, the debug switch or a listed id is enough to show the build line. Both ids go
  // through `nu` so that they compare as the same type, and a reader without an id is ruled out
  // before the list is searched.
  const ayrintiMi =
    derlemeBilgileri.beta ||
    prodDebug ||
    (!!uyeId && ayarlar.hataAyiklayanlar.some((id: string) => nu(id) === uyeId));

  // `as const` keeps each pair a tuple; without it title and handler would share one union type.
  // The title is also the key, so two links must not have the same text.
  const linkler = [
    [m.sartlar, hakkinda({ seo: 'kullanim-sartlari' })],
    [m.gizlilik, hakkinda({ seo: 'gizlilik-politikasi' })],
    [m.toplulukKurallari, hakkinda({ seo: 'topluluk-kurallari' })],
    [m.hakkimizda, hakkinda({ seo: '' })],
    [m.reklamVerin, reklamlar('')],
    [m.iletisim, hakkinda({ seo: 'iletisim' })],
    [m.kutuphaneciler, kutuphaneciler({})],
  ] as const;
  return (
    <Kap className="gap-2 pv-2">
      <Kap className="flex-row flex-wrap gap-2">
        {linkler.map(([baslik, link]) => (
          <Dugme key={baslik} onPress={link} hitSlop={6}>
            <Yazi silik fontSize={12}>
              {baslik}
            </Yazi>
          </Dugme>
        ))}
      </Kap>
      <Yazi silik fontSize={12}>
        {m.uygulamaBilgisi(sene, platformAdi, surumBilgileri.appSurum)}
      </Yazi>
      {ayrintiMi && (
        <Yazi silik fontSize={11} className="mt-4">
          {derlemeSatiri}
        </Yazi>
      )}
    </Kap>
  );
}
/**
 * A second name for the same component; both exports must stay as long as either is imported.
 */
export { DrawerAppBilgi as DrawerAppBilgiDynamic };
