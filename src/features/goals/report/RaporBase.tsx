/*
 * Lays out one report slide at the width and height the size hooks give: the member's picture and
 * names on top, then an optional title and goal bar, the slide's own content in the middle and the
 * logo at the foot. The content goes through RaporGovde, which fits it into the height that the
 * other parts leave. A latch in state decides when that content is first mounted, so slides that
 * wait their turn draw only their frame.
 */
import { type ReactNode, useState } from 'react';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useEkMetin } from '../../../lang/useEkMetin';
import { logoConfig } from '../../../media/varsayilanResimler';
import type { OkumaRaporuKaydi } from '../../../records/okumaRaporu';
import { useMevcutTema } from '../../../style/temaContext';
import { useGenislik, useYukseklik } from '../../../style/useWindowSizes';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Resim } from '../../../ui/picture/Resim';
import { Yazi } from '../../../ui/Yazi';
import { RaporCubuk } from './RaporCubuk';
import { RaporGovde } from './RaporGovde';
import { SiganSatir } from './SiganSatir';

/**
 * A title of 30 characters still gets font size 27 and one of 31 gets 22. SiganSatir then scales
 * down whatever is still too wide.
 */
const UZUN_BASLIK = 30;
const logoOlcusu = { width: 120, height: 20 };

type Props = {
  veri: OkumaRaporuKaydi;
  /**
   * An empty string counts as no title, and its row is left out.
   */
  baslik?: string;
  backgroundColor: string;
  /** With the bar of the year's goal. */
  cubukEkle?: boolean;
  /** The slide is seen, or about to be captured. */
  aktifMi?: boolean;
  children?: ReactNode;
};

/** A slide of the yearly report, as a picture shows it. What it holds comes in when it is first seen. */
export function RaporBase({
  veri,
  baslik,
  backgroundColor,
  cubukEkle,
  aktifMi = true,
  children,
}: Props) {
  const ek = useEkMetin();
  const width = useGenislik();
  const height = useYukseklik();
  const geceMi = useMevcutTema() === 'gece';
  // Starts true for a slide that is active at once. Otherwise RaporGovde gets false and leaves the
  // children out, so their entrance animations don't run unseen.
  const [gosterildi, setGosterildi] = useState(aktifMi);
  // Sets state during render, which React allows for a component's own state. The check on
  // gosterildi ends it after one extra render. Nothing sets it back, so a slide that was seen
  // keeps its content when aktifMi turns false.
  if (aktifMi && !gosterildi) setGosterildi(true);
  // A report without a member still gets its header, as the fields are then read from an empty
  // object.
  const uye = veri.uye ?? {};
  return (
    <Kap className="pt-safe pb-safe overflow-hidden" style2={{ width, height, backgroundColor }}>
      <Kap className="flex-1 justify-between gap-4 pt-4 pb-12">
        <Kap className="flex-row items-center gap-3 pl-4 pr-15">
          <OkurResmi r={uye.resim} w={40} alt={ek('okur')} />
          <Kap className="flex-1">
            <Kap className="flex-row items-center">
              <Yazi tekSatir fontSize={17} className="font-lato-bold shrink-1">
                {metni(uye.adi)}
              </Yazi>
              <OkurOnayIkons okur={uye} fontSize={14} />
            </Kap>
            <Yazi tekSatir fontSize={14} className="font-lato opacity-65">
              {`@${metni(uye.kadi)}`}
            </Yazi>
          </Kap>
        </Kap>
        {!!baslik && (
          <Kap className="pl-4 pr-15">
            <SiganSatir key={baslik}>
              <Yazi
                tekSatir
                fontSize={baslik.length > UZUN_BASLIK ? 22 : 27}
                className="font-lato-bold"
              >
                {baslik}
              </Yazi>
            </SiganSatir>
          </Kap>
        )}
        {cubukEkle && nu(veri.hedefKitapSayisi) > 0 && (
          <Kap className="ph-4">
            <RaporCubuk veri={veri} />
          </Kap>
        )}
        <RaporGovde backgroundColor={backgroundColor} gosterildi={gosterildi}>
          {children}
        </RaporGovde>
        <Kap className="ph-4 items-center">
          <Resim
            noOptimize
            src={geceMi ? logoConfig.logoGece : logoConfig.logo}
            alt={ek('lirevoLogosu')}
            contentFit="contain"
            nativeImgStyle={logoOlcusu}
          />
        </Kap>
      </Kap>
    </Kap>
  );
}
