/*
 * Puts the two lists of the first screen into tabs, with a header that opens the drawer and shows
 * the logo. The feed tab gets its dot from the flag for new posts, and for a member also a
 * drop-down for the book setting. The follows tab has only a dot of its own. What has to start on
 * arrival is started here, once for both tabs.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { logoConfig } from '../../../media/varsayilanResimler';
import { useTakiplerYeniVarMi } from '../../../state/useTakiplerYeniVarMi';
import { useUyeDurum, useUyeSec } from '../../../state/useUyeBilgileri';
import { useMevcutTema } from '../../../style/temaContext';
import { useSetDrawer } from '../../../ui/drawer/DrawerProvider';
import { IkonMenuIkiCizgi } from '../../../ui/icon/IkonMenuIkiCizgi';
import { Kap } from '../../../ui/Kap';
import { AkisUstMenuButonlar } from '../../../ui/page/AkisUstMenuButonlar';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Resim } from '../../../ui/picture/Resim';
import { ListeTab } from '../../../ui/tabs/ListeTab';
import { Yazi } from '../../../ui/Yazi';
import { TakiplerListe } from '../../readers/TakiplerListe';
import { useAkisYeniVarMi } from '../useAkisYeniVarMi';
import { AkisKitapFiltreMenu } from './AkisKitapFiltreMenu';
import { AkisKopru } from './AkisKopru';
import { useAkisKitapAyari } from './useAkisKitapAyari';
import { useNativeGiris } from './useNativeGiris';

const LOGO = 28;

/**
 * The header is a component of its own, so the drawer, theme and premium hooks belong to it and
 * not to the screen with the tabs.
 */
function AkisUstMenu() {
  const setDrawer = useSetDrawer();
  const ek = useEkMetin();
  // The 'gece' theme takes the night logo; any other theme name falls back to the ordinary one.
  const geceMi = useMevcutTema() === 'gece';
  // Any truthy premium value counts, since the header only has to know whether to write the word
  // beside the logo.
  const premiumMu = useUyeSec(({ uye }) => !!uye.premium);
  return (
    <UstMenu
      solButon={
        <HeaderButon onPress={() => setDrawer(true)} accessTitle={ek('menu')}>
          <Kap style2={aynali}>
            <IkonMenuIkiCizgi fontSize={24} />
          </Kap>
        </HeaderButon>
      }
      baslik={
        <Kap className="flex-1 flex-row items-center gap-2">
          <Resim
            noOptimize
            src={geceMi ? logoConfig.kareGece : logoConfig.kare}
            width={LOGO}
            alt="Lirevo Logo"
            contentFit="contain"
            nativeImgClassName="wh-7"
          />
          {premiumMu && (
            <Yazi fontSize={20} className="font-lato-bold letter-tight">
              Premium
            </Yazi>
          )}
        </Kap>
      }
      sagButon={<AkisUstMenuButonlar />}
    />
  );
}
/**
 * Mirrors the menu icon left to right. As a constant of the module it is the same object on each
 * render. It stands below AkisUstMenu but is read only when that component renders, by which time
 * the module has been evaluated.
 */
const aynali = { transform: [{ scaleX: -1 }] };

/** The first screen: what the service chose for the member, and what those they follow wrote. */
export function AkisPages() {
  useNativeGiris();
  const m = useCeviri('ortak');
  const uyeDurum = useUyeDurum();
  // The button over the feed works from the same flag, so pressing it clears this dot too, as does
  // a first page of results that has an ilkId.
  const [akisYeniVarMi] = useAkisYeniVarMi();
  const takiplerYeniVarMi = useTakiplerYeniVarMi();
  // Read once here, so the drop-down's content and the colour of its icon show the same value,
  // even while a new choice is still being sent.
  const kitapAyari = useAkisKitapAyari();
  return (
    <Kap className="flex-1 bg-ana">
      <ListeTab
        ustMenu={<AkisUstMenu />}
        nativeScrollEnabled={false}
        nativeDefaultTab="akis"
        tabs={[
          {
            seo: 'akis',
            baslik: m.sizeOzel,
            Tab: AkisKopru,
            nokta: akisYeniVarMi,
            ...(uyeDurum && {
              // With a falsy uyeDurum the spread adds no keys, so the tab has neither drop-down
              // nor colour. A setting of 0 leaves the icon uncoloured, and any other number, such
              // as 2, makes it blue.
              acilirIcerik: ({ setHiddenVisible }) => (
                <AkisKitapFiltreMenu {...kitapAyari} setHiddenVisible={setHiddenVisible} />
              ),
              acilirIkonRenk: kitapAyari.ayar ? 'mavi' : undefined,
            }),
          },
          { seo: 'takipler', baslik: m.takipler, Tab: TakiplerListe, nokta: takiplerYeniVarMi },
        ]}
      />
    </Kap>
  );
}
