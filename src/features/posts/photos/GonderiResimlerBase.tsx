/*
 * Draws a post's photos, and while the post keeps them back, a button that brings them out. The
 * photos are mounted in both cases: hidden ones sit in a box one pixel high far off the screen,
 * and goster only changes the style of that box, so the slides below keep their state.
 */
import { memo, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi, GonderiResmi } from '../../../records/gonderi';
import { useGetStyle } from '../../../style/useGetStyle';
import { Dugme } from '../../../ui/Dugme';
import { View } from '../../../ui/hamGorunumler';
import { IkonKamera } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiResimler } from './GonderiResimler';
import { useFotograflarGizli } from './useFotograflarGizli';

type Props = {
  resimler: GonderiResmi[];
  gonderi: Gonderi;
  onCiftTiklandi?: () => void;
  style: GonderiStyle;
  uxTuru: UxTuru;
};

// Out of sight but drawn: the pictures have come when the reader asks for them.
const gizliStil = { overflow: 'hidden', height: 1, left: -39_996, top: -39_996 } as const;

function GonderiResimlerBaseHam({ resimler, gonderi, onCiftTiklandi, style, uxTuru }: Props) {
  const { fotografiGoster } = useCeviri('ortak');
  const [gizli, goster] = useFotograflarGizli(gonderi);
  // Entries without a picture are dropped, and a value that is not an array counts as no photos.
  // The memo returns the same array while resimler is the same, and the memo in
  // useGonderiResimlerDizi relies on that to avoid measuring again.
  const fotograflar = useMemo(
    () => (Array.isArray(resimler) ? resimler.filter((resim) => !!resim?.resim) : []),
    [resimler],
  );
  // The bottom gap goes with the visible photos; while they are hidden the box around the button
  // carries it.
  const acik = useGetStyle({ classlar: `overflow-hidden pb-${style.ogelerDikeyBosluk}` });
  // The minimal view offers no button, so hidden photos take no room there. This return must stay
  // below the hooks, which have to run in the same order at each draw.
  if (!fotograflar.length || (gizli && uxTuru === 'minimal')) return null;
  return (
    <>
      {gizli && (
        <Kap className={`ph-${style.yanBosluk} pb-${style.ogelerDikeyBosluk}`}>
          <Dugme
            className={`flex-row flex-center gap-2 pv-3 border border-cizgi-baskin bg-button-hover active:bg-button-selected ${style.clRounded}`}
            onPress={goster}
          >
            <IkonKamera fontSize={20} silik />
            <Yazi silik>
              {fotograflar.length > 1 && `${fotograflar.length} `}
              {fotografiGoster}
            </Yazi>
          </Dugme>
        </Kap>
      )}
      <View aria-hidden={gizli} style={gizli ? gizliStil : (acik.duz as ViewStyle)}>
        <GonderiResimler
          resimler={fotograflar}
          gonderi={gonderi}
          onCiftTiklandi={onCiftTiklandi}
          uxTuru={uxTuru}
        />
      </View>
    </>
  );
}

/** The photos of a post, or the button that shows them. */
export const GonderiResimlerBase = memo(GonderiResimlerBaseHam);
