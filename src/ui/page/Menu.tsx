/*
 * Draws a row of tabs, either sharing the width or in a horizontal scroll that is told which tab
 * is current. A tab is current when its seo equals the one given, so the choice is held by the
 * caller and not here. Pressing a tab runs the action that itemOnPress made for it; the current
 * tab opens a sheet instead if it has content for one.
 */
import { createRef, type RefObject, useMemo } from 'react';
import type { View } from 'react-native';
import { emptyArray } from '../../base/emptyArray';
import { addEkOnPress } from '../addEkOnPress';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import { IkonMtAsagiYon } from '../icon/ikonlar';
import type { RenkAdi } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { AcilirMenu } from '../sheet/AcilirMenu';
import type { AcilirMenuIcerigi } from '../sheet/acilirMenuProps';
import { titretIos } from '../titret';
import { YatayScroll } from '../YatayScroll';
import { Yazi } from '../Yazi';

export type MenuOgesi = {
  /**
   * Compared with the menu's seo and handed to itemOnPress.
   */
  seo: string;
  baslik: string;
  /** Content of a sheet that the tab opens when it is pressed while current. */
  acilirIcerik?: AcilirMenuIcerigi;
  acilirIkonRenk?: RenkAdi;
  nokta?: boolean;
  disable?: boolean;
};

type Props = {
  menu: MenuOgesi[];
  seo?: string;
  /**
   * Called for a tab while it is drawn, not when it is pressed: it has to return the action and
   * must not navigate by itself.
   */
  itemOnPress: (seo: string) => BasmaEylemi | undefined;
  /** The tabs share the width instead of scrolling. */
  noScrollMenu?: boolean;
  webNoSticky?: boolean;
  webNoStickyUstMenu?: boolean;
};

// A tab is 42 points high, a fingertip 44.
const PARMAK_PAYI = 2;
const dokun = () => titretIos('dokunma');

/**
 * The arrow and the underline are there on unselected tabs too, only unseen, so that a tab keeps
 * its size when it is selected. The dot is absolute and moves nothing.
 */
function SekmeIcerigi({ oge, secili }: { oge: MenuOgesi; secili: boolean }) {
  return (
    <Kap>
      <Kap className="flex-row items-center gap-1">
        <Yazi tekSatir fm fontSize={15} silik={!secili}>
          {oge.baslik}
        </Yazi>
        {oge.acilirIcerik && (
          <Kap className={secili ? 'dr' : 'dr opacity-0'}>
            <IkonMtAsagiYon fontSize={14} silik={!secili} color={oge.acilirIkonRenk} />
          </Kap>
        )}
      </Kap>
      {oge.nokta && (
        <Kap className="absolute bottom-0_5 w-full left flex-center h-2">
          <Kap className="bg-kirmizi rounded-full wh-1_5" />
        </Kap>
      )}
      <Kap className={`mt-2 h-0_5 rounded-full ${secili ? 'bg-siyah' : 'bg-transparent'}`} />
    </Kap>
  );
}

type SekmeProps = {
  oge: MenuOgesi;
  secili: boolean;
  yayili?: boolean;
  itemOnPress: Props['itemOnPress'];
  baseRef?: RefObject<View | null>;
};

/**
 * A tab with sheet content takes two presses from afar: the first selects it through itemOnPress,
 * and the next one, now on an AcilirMenu, opens the sheet.
 */
function Sekme({ oge, secili, yayili, itemOnPress, baseRef }: SekmeProps) {
  // The hidden box keeps the tabs in step with refs by position; its own ref stays null.
  if (oge.disable) return <Kap className="hidden" />;
  const classlar = `rounded-t hover:bg-button-hover active:bg-button-selected ph-3 pt-3${yayili ? ' grow-1 items-center' : ''}`;
  const icerik = <SekmeIcerigi oge={oge} secili={secili} />;
  return (
    <Kap baseRef={baseRef} className={yayili ? 'dr grow-1' : 'dr'}>
      {secili && oge.acilirIcerik ? (
        <AcilirMenu
          seciliSekme
          className={classlar}
          hitSlop={PARMAK_PAYI}
          icerik={oge.acilirIcerik}
        >
          {icerik}
        </AcilirMenu>
      ) : (
        <Dugme
          className={classlar}
          seciliSekme={secili}
          hitSlop={PARMAK_PAYI}
          onPress={addEkOnPress(itemOnPress(oge.seo), dokun)}
        >
          {icerik}
        </Dugme>
      )}
    </Kap>
  );
}

/** The section tabs of a content page. */
export function Menu({ menu, seo, itemOnPress, noScrollMenu }: Props) {
  const sayi = menu.length;
  // Remade only when the number of tabs changes, so the scroll gets the same refs from one drawing
  // to the next.
  const refs = useMemo(
    () => ({ current: Array.from({ length: sayi }, () => createRef<View>()) }),
    [sayi],
  );
  // Of several tabs with the current seo the last one counts for the scroll, though all of them
  // look selected: for a, b, b and seo b this is 2.
  const sonSira = menu.findLastIndex((oge) => oge.seo === seo);
  // When no tab matches, the -1 reaches the scroll as undefined, not as a negative index.
  const secilenSira = emptyArray(menu) ? 0 : sonSira;
  // For a, b, b the keys are a-0, b-0 and b-1. A new tab c in front leaves them unchanged, where
  // keys by position would shift.
  const sekmeler = menu.map((oge, sira) => (
    <Sekme
      // Two tabs may share a section. Where another comes before it, a tab that is being pressed stays.
      key={`${oge.seo}-${menu.slice(0, sira).filter(({ seo }) => seo === oge.seo).length}`}
      oge={oge}
      secili={oge.seo === seo}
      yayili={noScrollMenu}
      itemOnPress={itemOnPress}
      baseRef={refs.current[sira]}
    />
  ));
  return (
    <Kap
      className={`flex-row w-full items-center bg-ana border-b border-cizgi${noScrollMenu ? ' justify-around' : ''}`}
    >
      {noScrollMenu ? (
        sekmeler
      ) : (
        <YatayScroll refs={refs} activeIndex={secilenSira < 0 ? undefined : secilenSira}>
          {sekmeler}
        </YatayScroll>
      )}
    </Kap>
  );
}
