/*
 * Shows any content on a dark screen and lets it be saved or shared as a picture. The content sits
 * in a measured view, and the capture functions get that view with its width and height. Overlaid
 * on it are a gradient, buttons at the top, and a bottom block with the topic link, a note and the
 * share buttons. The measured heights of the screen, the content and the bottom block together
 * decide how far the content is moved up.
 */
import { memo, type ReactNode, useRef, useState } from 'react';
import type { View } from 'react-native';
import { keyler } from '../../base/config/keyler';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useEkranOnde } from '../../links/page/useEkranOnde';
import { useLinkIletiEkle } from '../../links/useLinkIletiEkle';
import type { Konu } from '../../records/konu';
import { useCacheKaydet } from '../../state/useCacheKaydet';
import { useYukseklik } from '../../style/useWindowSizes';
import { GradientOverlay } from '../../ui/GradientOverlay';
import { Kap, type Olcu } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { EkranGoruntusuButonlar } from './capture/EkranGoruntusuButonlar';
import { EkranGoruntusuKonuBaglantisi } from './capture/EkranGoruntusuKonuBaglantisi';
import { EkranGoruntusuUstButonlar, type UstButon } from './capture/EkranGoruntusuUstButonlar';
import { useEkranGoruntusuKaydet } from './capture/useEkranGoruntusuKaydet';

type Props = {
  /** What is shown and captured. */
  children?: ReactNode;
  /** The topic that the picture belongs to. */
  paylasimKonu?: Partial<Konu>;
  ustButonlar?: UstButon[];
  aciklama?: string;
  /** There is nothing to capture yet. */
  isResimHazirDegil?: boolean;
  /**
   * Shown only when paylasimKonu is given too, since the link needs a topic to lead to.
   */
  konuBaglantisiMetni?: string;
};

const olcusuz: Olcu = { width: 0, height: 0 };

function EkranGoruntusuTekliHam(p: Props) {
  const { paylasimKonu, konuBaglantisiMetni } = p;
  // Points to the inner view only, so the gradient and buttons laid over it aren't part of the
  // picture. That view is marked as not collapsible, because Android may otherwise drop a view
  // that only does layout, leaving nothing to capture.
  const gorunum = useRef<View>(null);
  // Zero by zero until the first layout reports the real size.
  const [olcu, setOlcu] = useState(olcusuz);
  const yukseklik = useYukseklik();
  const kit = useEkranGoruntusuKaydet();
  const cacheKaydet = useCacheKaydet();
  const iletiEkle = useLinkIletiEkle();
  const ekranOnde = useEkranOnde();
  const { width, height } = olcu;
  // Starts from the window's height and is corrected once the container has been measured.
  const [ekranBoyu, setEkranBoyu] = useState(yukseklik);
  const [altBoy, setAltBoy] = useState(0);

  const kaydet = useNonReactiveCallback(() => void kit.kaydet(gorunum, width, height));
  const paylas = useNonReactiveCallback(() => void kit.paylas(gorunum, width, height));
  const instagram = useNonReactiveCallback(() => void kit.paylasInstagram(gorunum, width, height));
  const twitter = useNonReactiveCallback(() => void kit.paylasTwitter(gorunum, width, height));
  // Saves the picture first, then hands it to a new post about the topic. The post link gets only
  // the topic; the picture's address goes through the cache, so it has to be stored before the
  // link is opened.
  const iletiPaylas = useNonReactiveCallback(async () => {
    const adres = await kit.kaydet(gorunum, width, height);
    // Stops when no address came back, or when the member left this screen during the save, so
    // that the post editor doesn't open over something else.
    if (!adres || !ekranOnde()) return;
    cacheKaydet(keyler.ekranGoruntusuCache, [adres]);
    iletiEkle({ konu: paylasimKonu });
  });

  // What is higher than the screen shows its beginning.
  const yer = height > yukseklik ? 'justify-start' : 'justify-center';
  // In the middle, or as much higher as the buttons need.
  const bosluk = ekranBoyu - height;
  // In a centred column, half of a bottom margin becomes upward shift. With a screen of 800,
  // content of 600 and buttons of 150, the free space is 200 and the margin 2 * 150 - 200 = 100,
  // leaving 50 above and 150 below, just enough for the buttons. Buttons of 80 give -40, so the
  // margin is 0 and the content stays centred. The free space is the upper limit, which keeps the
  // top from being pushed off the screen.
  const marginBottom = Math.max(0, Math.min(bosluk, 2 * altBoy - bosluk));
  return (
    <Kap
      className={`flex-1 bg-siyah-gunduz overflow-hidden ${yer}`}
      onResize={(ekran) => setEkranBoyu(ekran.height)}
    >
      <Kap className="w-full" style2={{ marginBottom }}>
        <Kap baseRef={gorunum} className="w-full" androidCollapsable={false} onResize={setOlcu}>
          {p.children}
        </Kap>
      </Kap>
      <GradientOverlay
        className="absolute left top wh-full pointer-events-none"
        bottom={40}
        bottomOp={0.85}
        topRight={30}
        topRightOp={0.45}
      />
      <EkranGoruntusuUstButonlar ustButonlar={p.ustButonlar} />
      <Kap
        className="absolute left bottom w-full z-index-4 ph-2 pb-safe-or-2 gap-3 pointer-events-box-none"
        onResize={(alt) => setAltBoy(alt.height)}
      >
        {!!konuBaglantisiMetni && paylasimKonu && (
          <Kap className="items-center">
            <EkranGoruntusuKonuBaglantisi konu={paylasimKonu} metin={konuBaglantisiMetni} />
          </Kap>
        )}
        {!!p.aciklama && (
          <Yazi textCenter fontSize={12} color="beyaz-gunduz">
            {p.aciklama}
          </Yazi>
        )}
        {!p.isResimHazirDegil && (
          <EkranGoruntusuButonlar
            onKaydet={kaydet}
            onPaylas={paylas}
            onInstagram={instagram}
            onTwitter={twitter}
            onTumunuPaylas={iletiPaylas}
            loading={kit.loading}
          />
        )}
      </Kap>
    </Kap>
  );
}

/** A view on a black screen, to be saved and shared as a picture. */
export const EkranGoruntusuTekli = memo(EkranGoruntusuTekliHam);
