/*
 * Lays out the header row of a post: the picture, the name with its badges and added words, the
 * line below, and one control at the right. Picture, name and user name share a single press
 * handler, so they lead to the same place and are recorded alike. `uxTuru` decides the control at
 * the right, and `styles` brings the sizes and spacings.
 */
import { memo } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useLinkOkurV2Dynamic } from '../../../links/useLinkOkurV2Dynamic';
import type { Gonderi } from '../../../records/gonderi';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { YaziLink } from '../../../ui/YaziLink';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiMenuBase } from '../menu/GonderiMenuBase';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiUstAltSatir } from './GonderiUstAltSatir';
import { GonderiUstGovdeYazi } from './GonderiUstGovdeYazi';
import { GonderiUstResim } from './GonderiUstResim';
import { GonderiUstTakipButon } from './GonderiUstTakipButon';

type Props = {
  /** Lies over a video. */
  isAbsolute?: boolean;
  styles: GonderiStyle;
  /**
   * Goes down to `GonderiUstAltSatir`, where it is what a press on the time opens.
   */
  linkGonderi?: LinkNesnesi;
  uxTuru: UxTuru;
  veri: Gonderi;
};

/**
 * Picks the control by variant: the follow button for `gonderiDetay`, the menu for the others. The
 * `id` is checked first, so a post without one gets neither.
 */
function SagTaraf({ isAbsolute, styles, uxTuru, veri }: Props) {
  // There the menu stands among the buttons.
  if (!veri.id || uxTuru === 'dikey') return null;
  if (uxTuru === 'gonderiDetay') return <GonderiUstTakipButon okur={veri.uye} />;
  return (
    <GonderiMenuBase
      gonderi={veri}
      uxTuru={uxTuru}
      isAbsolute={isAbsolute}
      styles={styles}
      resimGenislik={styles.profilResim}
    />
  );
}

function GonderiUstHam(p: Props) {
  const { isAbsolute, styles, linkGonderi, uxTuru, veri } = p;
  // `yazi` changes the layout of the name row: with it the row may wrap and the name is capped by
  // `max-w-yuzde-90`; without it everything stays on one line and the name shrinks.
  const { uye, yazi } = veri;
  const { fontSize, profilResim, yanBosluk, ogelerDikeyBosluk } = styles;
  const okurLinki = useLinkOkurV2Dynamic();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  // Without a `uye` there is no page to open, but the visit is still recorded.
  const profileGit = useNonReactiveCallback(() => {
    if (uye) okurLinki(uye).onPress();
    etkilesimEkle({ gonderi: veri, turu: 'profilZiyaret' });
  });
  // Over a video the left padding and bottom margin are left out. Otherwise a `yanBosluk` of 4 and
  // an `ogelerDikeyBosluk` of '2_5' give `pl-4 mb-2_5`. The row sets no right padding; the follow
  // button brings its own `pr-4`.
  return (
    <Kap
      className={`flex-row items-center gap-3 ${isAbsolute ? '' : `pl-${yanBosluk} mb-${ogelerDikeyBosluk}`}`}
    >
      <GonderiUstResim
        uye={uye}
        w={profilResim}
        noAccess={uxTuru !== 'gonderiDetay'}
        onPress={profileGit}
      />
      <Kap className="flex-1">
        <Kap className={`flex-row items-center ${yazi ? 'flex-wrap' : ''}`}>
          <YaziLink
            fb
            tekSatir
            fontSize={fontSize.uyeAdi}
            color={isAbsolute ? 'beyaz-gunduz' : 'siyah'}
            className={`shrink-1 ${yazi ? 'max-w-yuzde-90' : ''}`}
            accessTitle={uye?.adi}
            onPress={profileGit}
          >
            {uye?.adi}
          </YaziLink>
          <OkurOnayIkons okur={uye} fontSize={fontSize.uyeAdi} />
          {!!yazi && <GonderiUstGovdeYazi yazi={yazi} bilgiFontSize={fontSize.uyeAdi} />}
        </Kap>
        <GonderiUstAltSatir
          veri={veri}
          isAbsolute={isAbsolute}
          detayMi={uxTuru === 'gonderiDetay'}
          fontSize={fontSize.uyeKadi}
          linkGonderi={linkGonderi}
          onPressOkur={profileGit}
        />
      </Kap>
      <SagTaraf {...p} />
    </Kap>
  );
}

/** The author, the time and the menu of a post. */
export const GonderiUst = memo(GonderiUstHam);
