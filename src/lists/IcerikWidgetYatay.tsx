/*
 * Draws a titled strip of cards that scrolls sideways, or a message when the list is empty.
 * IcerikWidgetYatay decides between the two and gives Serit a key, so that another strip starts
 * with fresh state. Serit draws the near cards first; its first scroll report fills gorunenler,
 * which replaces the grey boxes by cards and from then on tells each card whether it is in view.
 */
import { useState } from 'react';
import { emptyArray } from '../base/emptyArray';
import { useLogV2 } from '../base/log/useLogV2';
import { objectEsitMi } from '../base/objectEsitMi';
import { useGenislik } from '../style/useWindowSizes';
import { HataSiniri } from '../ui/HataSiniri';
import { Kap } from '../ui/Kap';
import { Scroll, type ScrollRaporu } from '../ui/Scroll';
import { Yazi } from '../ui/Yazi';
import { seritKarti } from './icerikWidgetKarti';
import type { ListeSatiri } from './listeTurleri';
import { seritGorunurlugu } from './seritGorunurlugu';
import { Widget, type WidgetProps } from './Widget';

export type IcerikWidgetProps = Omit<WidgetProps, 'children' | 'hLevel'> & {
  liste?: ListeSatiri[];
  turu?: string;
  /** Shown when there is nothing to list. */
  hataMesaji?: string;
  isOnEkran?: boolean;
};

type Props = IcerikWidgetProps & {
  kitaplarSeciliId?: string | number;
  kitaplarSeciliUstBaskiId?: string | number;
};

/**
 * Assumed least widths of a card. A card narrower than this could leave a grey box within the
 * first view.
 */
const EN_DAR_KART = 120;
const EN_DAR_KUCUK_KART = 80;
const ILK_GORUNENLER = 3;

export const WidgetMesaji = ({ children }: { children?: string }) =>
  children ? (
    <Yazi silik fontSize={16} className="p-6">
      {children}
    </Yazi>
  ) : null;

const YerTutucu = () => <Kap className="w-50 h-20 max-h-full rounded-2 bg-button-hover mr-4" />;

type SeritProps = Pick<
  Props,
  'turu' | 'isOnEkran' | 'isSmall' | 'kitaplarSeciliId' | 'kitaplarSeciliUstBaskiId'
> & { liste: ListeSatiri[] };

function Serit({ liste, turu, isOnEkran = false, isSmall = false, ...secili }: SeritProps) {
  // Undefined until the first scroll report, and that is what keeps the grey boxes. Once it is set
  // all the cards are drawn, and the array only decides their isOnEkran.
  const [gorunenler, setGorunenler] = useState<boolean[]>();
  const { log } = useLogV2('IcerikWidgetYatayHa2m');
  const pencere = useGenislik();
  // What the window shows is never a grey box, however wide the window.
  const sinir = Math.max(
    isSmall ? 6 : 4,
    Math.ceil(pencere / (isSmall ? EN_DAR_KUCUK_KART : EN_DAR_KART)),
  );

  const kaydi = (rapor: ScrollRaporu) => {
    const yeni = seritGorunurlugu(rapor, liste.length);
    log('onScrollYatay', rapor);
    log('onScrollYatay yeniState', yeni, rapor.scrollHeight / liste.length, isOnEkran);
    // Keeping the old array when nothing changed lets React skip the redraw, which would otherwise
    // follow each scroll report.
    setGorunenler((eski) => (objectEsitMi(eski, yeni) ? eski : yeni));
  };
  return (
    <Scroll horizontal scrollCubukGizle contentClassName={isSmall ? 'dr' : 'pl-4'} onScroll={kaydi}>
      {liste.map((oge, sira) => {
        // For these two kinds the id is part of the key, so another record in the same place gets
        // a new card. Other kinds keep the card of that place and only hand it new props.
        const key =
          turu === 'gonderiler' || turu === 'hikayeler' ? `${sira}-${oge?.id}` : `${sira}`;
        // In a window 1200 wide, sinir for normal cards is max(4, 1200 / 120) = 10: places 0 to 10
        // get cards and place 11 is the first box.
        if (!gorunenler && sira > sinir) return <YerTutucu key={key} />;
        // Before any report the first three places count as in view.
        const gorunur = gorunenler ? gorunenler[sira] : sira < ILK_GORUNENLER;
        return (
          <HataSiniri key={key} kayit={oge}>
            <Kap>
              {seritKarti(turu, {
                oge,
                sira,
                small: isSmall,
                isOnEkran: isOnEkran && !!gorunur,
                ...secili,
              })}
            </Kap>
          </HataSiniri>
        );
      })}
    </Scroll>
  );
}

/** A strip of cards under a title. Far cards are grey boxes until the strip first moves. */
export function IcerikWidgetYatay({
  liste = [],
  turu,
  hataMesaji = '',
  isOnEkran,
  isSmall = false,
  kitaplarSeciliId,
  kitaplarSeciliUstBaskiId,
  ...widget
}: Props) {
  return (
    <Widget {...widget} isSmall={isSmall} hLevel={isSmall ? 3 : 2}>
      {emptyArray(liste) ? (
        <WidgetMesaji>{hataMesaji}</WidgetMesaji>
      ) : (
        <Serit
          // A list reuses the view for its next strip, which begins at its own first card.
          key={`${turu}-${widget.baslik}-${liste[0]?.id}`}
          liste={liste}
          turu={turu}
          isOnEkran={isOnEkran}
          isSmall={isSmall}
          kitaplarSeciliId={kitaplarSeciliId}
          kitaplarSeciliUstBaskiId={kitaplarSeciliUstBaskiId}
        />
      )}
    </Widget>
  );
}
