/*
 * Builds a square from layers: the picture fills it, a gradient lies over that, and the logo and
 * the member's signature stand in the lower corners. The caller supplies only the picture's
 * address and the year; the name, the user name and the portrait come from `useUyeBilgileri`.
 */
import { memo } from 'react';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { useCeviri } from '../../../lang/useCeviri';
import { logoConfig } from '../../../media/varsayilanResimler';
import type { Sayi } from '../../../records/degerler';
import { useUyeBilgileri } from '../../../state/useUyeBilgileri';
import { useGenislik } from '../../../style/useWindowSizes';
import { GradientOverlay } from '../../../ui/GradientOverlay';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Resim } from '../../../ui/picture/Resim';
import { Yazi } from '../../../ui/Yazi';

/**
 * `sene` goes into the caption only and has no part in choosing the picture.
 */
type Props = { fotoUrl: string; sene: Sayi };

function YillikFotoIcerikHam({ fotoUrl, sene }: Props) {
  const { yillikFoto } = useCeviri('okumaHedefleri');
  const uye = useUyeBilgileri();
  // One measure serves as both width and height, which makes the block square: at a width of 390
  // it is 390 by 390. The picture gets the same number as its width.
  const genislik = useGenislik();
  // Later children are painted over earlier ones, so the gradient must stay after the picture and
  // before the logo and the signature, or it would cover them. The signature's limited width
  // leaves room for the logo on the right.
  return (
    <Kap style2={{ width: genislik, height: genislik }}>
      <Resim
        src={fotoUrl}
        width={genislik}
        alt={yillikFoto.altFotograf}
        className="wh-full"
        nativeImgClassName="wh-full"
      />
      <GradientOverlay
        className="absolute left top wh-full pointer-events-none"
        op={0.6}
        bottomLeft={100}
        bottomRight={80}
        bottom={45}
      />
      <Kap className="absolute right-4 bottom-4">
        <Resim
          noOptimize
          contentFit="contain"
          src={logoConfig.kareGece}
          width={40}
          alt={yillikFoto.altLogo}
          className="wh-10"
          nativeImgClassName="wh-10"
        />
      </Kap>
      <Kap className="absolute left-4 bottom-4 gap-2 max-w-yuzde-75">
        <Kap className="flex-row items-center gap-2">
          <OkurResmi r={uye.resim} w={40} alt={yillikFoto.altKullaniciResmi} />
          <Kap className="shrink-1">
            <Kap className="flex-row items-center">
              <Yazi fb tekSatir fontSize={16} color="beyaz-gunduz" className="shrink-1">
                {uye.adi}
              </Yazi>
              <OkurOnayIkons okur={uye} />
            </Kap>
            <Yazi tekSatir fontSize={14} color="beyaz-gunduz">
              {kadiYazisi(uye.kadi)}
            </Yazi>
          </Kap>
        </Kap>
        <Yazi fb fontSize={18} color="beyaz-gunduz">
          {yillikFoto.icerikBaslik(sene)}
        </Yazi>
      </Kap>
    </Kap>
  );
}

/** The picture of a year, signed with the member's name. */
export const YillikFotoIcerik = memo(YillikFotoIcerikHam);
