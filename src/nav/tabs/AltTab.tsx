/*
 * Draws the tab bar and handles presses on its buttons. The current page decides the colours, the
 * top border and whether the button for a new post is shown, while the navigator's state decides
 * which tabs there are and which one is focused. A press is first announced as an event and then
 * switches the tab, unless a listener prevented it.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useMemo } from 'react';
import type { AltTabAdi } from '../../base/nativeAltTablar';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { AltSabitBannerBase } from '../../features/ads/AltSabitBannerBase';
import { sayfaBox } from '../../links/page/sayfaBox';
import { useSayfa } from '../../links/page/useSayfa';
import { useLink } from '../../links/useLink';
import { useSetWindowSizes } from '../../style/useWindowSizes';
import { Kap } from '../../ui/Kap';
import { AltTabEkle } from './AltTabEkle';
import { AltTabIcon } from './AltTabIcon';

const videoSayfalari = new Set(['video/[id]', 'video']);
const okumaSayfalari = new Set(['mesajlar/[id]', 'gonderi/[id]', 'yorum/[id]', 'takipler/[id]']);
/** Whether the button for a new post floats over a page. */
export const ekleVarMi = (sayfa: string) =>
  !videoSayfalari.has(sayfa) && !okumaSayfalari.has(sayfa);

/**
 * Pressing the focused feed tab on one of these pages leads to 'akis'.
 */
const akisaDonulenSayfalar = new Set<unknown>(['populer', 'takipler']);
const akisSecenekleri = { nativeForceAltTab: 'AkisUst', debug: true } as const;

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'>;

function AltTabHam({ state, navigation }: Props) {
  const { onResizeAltTab } = useSetWindowSizes();
  const akisLinki = useLink('akis', null, null, akisSecenekleri);
  const sayfa = useSayfa();
  const siyahMi = videoSayfalari.has(sayfa);
  const okumaMi = okumaSayfalari.has(sayfa);
  const zemin = siyahMi ? 'bg-siyah-gunduz' : 'bg-ana';

  const basildi = useNonReactiveCallback((sira: number) => {
    const rota = state.routes[sira];
    if (!rota) return;
    const focused = state.index === sira;
    // Sent for the focused tab too: a nested stack listens for it to return to its first page.
    const olay = navigation.emit({ type: 'tabPress', target: rota.key, canPreventDefault: true });
    if (!focused && !olay.defaultPrevented) navigation.navigate(rota.name);
    // The page is read at the moment of the press, not taken from the last render.
    if (focused && rota.name === 'AkisUst' && akisaDonulenSayfalar.has(sayfaBox.get())) {
      akisLinki.onPress();
    }
  });
  // Every page opened below changes `state`; the buttons needn't know.
  const sayi = state.routes.length;
  // One handler for each index, 0 to 5 with six tabs. They are kept while the count and basildi
  // stay the same, so a new onPress doesn't defeat the memo of AltTabIcon.
  const basmalar = useMemo(
    () => Array.from({ length: sayi }, (_, sira) => () => basildi(sira)),
    [sayi, basildi],
  );
  // Reading pages get a transparent border instead of none, which keeps the bar's height
  // unchanged.
  const cizgi = siyahMi ? 'border-siyah-gunduz' : 'border-cizgi';
  return (
    <Kap className={`${zemin} pb-safe`} onResize={onResizeAltTab}>
      {ekleVarMi(sayfa) && <AltTabEkle />}
      <AltSabitBannerBase />
      <Kap
        className={`flex-row w-full border-t ${okumaMi ? 'border-transparent' : cizgi} ${zemin}`}
      >
        {basmalar.map((onPress, sira) => {
          const rota = state.routes[sira];
          if (!rota) return null;
          return (
            <AltTabIcon
              key={rota.key}
              baslik={rota.name as AltTabAdi}
              focused={state.index === sira}
              isForceSiyah={siyahMi}
              onPress={onPress}
            />
          );
        })}
      </Kap>
    </Kap>
  );
}

/** The bar of the six tabs. */
export const AltTab = memo(AltTabHam);
