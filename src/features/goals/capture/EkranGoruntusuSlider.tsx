/*
 * Shows full-window pages side by side and turns them into pictures. Scrolling sets aktivSayfa,
 * which picks the view that the save and share buttons work on, and tells pages given as functions
 * whether they are active. Sharing all of them makes every page active for a while, captures them
 * in turn, puts the addresses into the cache and opens a new post. The refs in gorunumler tie the
 * two halves together: each is attached to the content of one page and later handed to the capture
 * hook.
 */
import { createRef, memo, useMemo, useState } from 'react';
import type { View } from 'react-native';
import { keyler } from '../../../base/config/keyler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useLinkIletiEkle } from '../../../links/useLinkIletiEkle';
import type { Konu } from '../../../records/konu';
import { useCacheKaydet } from '../../../state/useCacheKaydet';
import { useGenislik, useYukseklik } from '../../../style/useWindowSizes';
import { GradientOverlay } from '../../../ui/GradientOverlay';
import { Kap } from '../../../ui/Kap';
import { Scroll, type ScrollRaporu } from '../../../ui/Scroll';
import { EkranGoruntusuButonlar } from './EkranGoruntusuButonlar';
import { EkranGoruntusuKonuBaglantisi } from './EkranGoruntusuKonuBaglantisi';
import { EkranGoruntusuProgressBar } from './EkranGoruntusuProgressBar';
import { EkranGoruntusuUstButonlar, type UstButon } from './EkranGoruntusuUstButonlar';
import type { SliderSayfasi } from './SliderSayfasi';
import { type Cekilecek, useEkranGoruntusuKaydet } from './useEkranGoruntusuKaydet';

// What pages show when they become active has come in by then.
const HAZIRLIK = 3000;
// A page counts as reached this near to its place: the last step of a swipe may go untold.
const YAKIN = 0.02;

type Props = {
  sayfalar: SliderSayfasi[];
  progressBarGoster?: boolean;
  /** The topic of a post made from the pages. */
  paylasimKonu?: Partial<Konu>;
  ustButonlar?: UstButon[];
  konuBaglantisiMetni?: string;
};

function EkranGoruntusuSliderHam({
  sayfalar,
  progressBarGoster = true,
  paylasimKonu,
  ustButonlar,
  konuBaglantisiMetni,
}: Props) {
  // Each page is as large as the window, so one step of paging is one page. The capture hook falls
  // back on the same size, which is why no size is passed to it here.
  const olcu = { width: useGenislik(), height: useYukseklik() };
  const kit = useEkranGoruntusuKaydet();
  const cacheKaydet = useCacheKaydet();
  const iletiEkle = useLinkIletiEkle();
  // A function to be asked later, not a value: the answer is needed after a long wait.
  const ekranOnde = useEkranOnde();
  const [aktivSayfa, setAktivSayfa] = useState(0);
  const [hepsiPaylasiliyor, setHepsiPaylasiliyor] = useState(false);
  // Only an explicit false drops a page; a missing aktif keeps it. Every index further on counts
  // the pages that are left.
  const gorunenler = useMemo(() => sayfalar.filter(({ aktif }) => aktif !== false), [sayfalar]);
  const [gorunumler, setGorunumler] = useState<Cekilecek[]>([]);
  // Setting state during render makes React render again at once, and the lengths then match, so
  // it does not loop. Refs keep their places: going from two pages to three reuses the first two
  // and creates one.
  if (gorunumler.length !== gorunenler.length) {
    setGorunumler(gorunenler.map((_, sira) => gorunumler[sira] ?? createRef<View>()));
  }

  const kaydi = ({ scrollTop, offsetHeight }: ScrollRaporu) => {
    // The position in pages, with 1 in place of a length of zero. At a length of 390, an offset of
    // 776 gives 1.99 and counts as page 2, while 600 gives 1.54 and changes nothing.
    const yer = scrollTop / (offsetHeight || 1);
    if (Math.abs(yer - Math.round(yer)) < YAKIN) setAktivSayfa(Math.round(yer));
  };
  // Makes a press handler for the page in view. It does nothing when that index has no ref; a ref
  // that is still empty is dealt with by the capture hook.
  const buSayfayla = (islem: (gorunum: Cekilecek) => Promise<unknown>) => () => {
    const gorunum = gorunumler[aktivSayfa];
    if (gorunum) void islem(gorunum);
  };
  const onKaydet = useNonReactiveCallback(buSayfayla(kit.kaydet));
  const onPaylas = useNonReactiveCallback(buSayfayla(kit.paylas));
  const onInstagram = useNonReactiveCallback(buSayfayla(kit.paylasInstagram));
  const onTwitter = useNonReactiveCallback(buSayfayla(kit.paylasTwitter));
  const onTumunuPaylas = useNonReactiveCallback(async () => {
    // Must come before the wait: it makes all pages active, so that they can fill up, and also
    // locks the theme switch and hides the buttons behind the spinner.
    setHepsiPaylasiliyor(true);
    await new Promise((bitti) => setTimeout(bitti, HAZIRLIK));
    const adresler = await kit.topluKaydet(gorunumler);
    // Reset before the checks below, so the buttons return even when no post follows.
    setHepsiPaylasiliyor(false);
    // No post is started without a saved picture, nor when the member has moved to another screen
    // meanwhile.
    if (!adresler.length || !ekranOnde()) return;
    // Stored before the post is opened, as the link itself carries only the topic.
    cacheKaydet(keyler.ekranGoruntusuCache, adresler);
    iletiEkle({ konu: paylasimKonu });
  });

  return (
    <Kap className="flex-1 bg-siyah-gunduz overflow-hidden">
      <Scroll horizontal nativePagingEnabled scrollCubukGizle className="flex-1" onScroll={kaydi}>
        {gorunenler.map(({ key, icerik }, sayfaIndex) => (
          <Kap
            key={key}
            className="bg-siyah-gunduz overflow-hidden"
            style2={olcu}
            androidCollapsable={false}
          >
            <Kap baseRef={gorunumler[sayfaIndex]} className="wh-full" androidCollapsable={false}>
              {typeof icerik === 'function'
                ? icerik({ aktifMi: hepsiPaylasiliyor || sayfaIndex === aktivSayfa, sayfaIndex })
                : icerik}
            </Kap>
            <GradientOverlay
              className="absolute left top wh-full pointer-events-none"
              top={25}
              topOp={0.7}
              bottom={25}
              bottomOp={0.8}
              right={25}
              rightOp={0.3}
            />
          </Kap>
        ))}
      </Scroll>
      {progressBarGoster && (
        <EkranGoruntusuProgressBar toplamSayfa={gorunenler.length} aktivSayfa={aktivSayfa} />
      )}
      <EkranGoruntusuUstButonlar
        isSlider
        temaKilitli={hepsiPaylasiliyor}
        ustButonlar={ustButonlar}
      />
      <Kap className="absolute left bottom w-full z-index-4 ph-2 pb-safe-or-2 gap-3 pointer-events-box-none">
        {!!konuBaglantisiMetni && paylasimKonu && (
          <Kap className="items-center">
            <EkranGoruntusuKonuBaglantisi konu={paylasimKonu} metin={konuBaglantisiMetni} />
          </Kap>
        )}
        <EkranGoruntusuButonlar
          onKaydet={onKaydet}
          onPaylas={onPaylas}
          onInstagram={onInstagram}
          onTwitter={onTwitter}
          onTumunuPaylas={onTumunuPaylas}
          loading={kit.loading || hepsiPaylasiliyor}
        />
      </Kap>
    </Kap>
  );
}

/** Pages side by side; each can be saved and shared as a picture, and all of them as a post. */
export const EkranGoruntusuSlider = memo(EkranGoruntusuSliderHam);
