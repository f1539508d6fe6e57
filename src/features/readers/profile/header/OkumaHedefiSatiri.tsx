/*
 * Shows one pressable line about the reader's goal for the year, in one of two forms. With a goal
 * it tells the progress and opens the goal's post; without one, members on their own profile get
 * an invitation that opens the goal overview, and on other profiles nothing is drawn. Both link
 * hooks are called before the branches return, as React needs the same hooks in the same order on
 * each render.
 */
import { emptyObject } from '../../../../base/emptyObject';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkGonderi } from '../../../../links/useLinkGonderi';
import { useLinkHedefGenelBakis } from '../../../../links/useLinkHedefGenelBakis';
import { Dugme } from '../../../../ui/Dugme';
import { IkonHedef } from '../../../../ui/icon/ikonlar';
import { Yazi } from '../../../../ui/Yazi';
import type { ProfilOkuru } from '../profilOkuru';
import { okurBlgiItemFntSize, okurBlgiItemIkonFntSize } from './okurBilgiOlculeri';

const satir = 'flex-row items-center gap-1 self-start active:opacity-50__i';
/**
 * Shared by both forms, so the line keeps its measures when a goal is added.
 */
const ikon = { fontSize: okurBlgiItemIkonFntSize, fontSizeForHeight: okurBlgiItemFntSize };

/** How far the reader is with this year's goal. */
export function OkumaHedefiSatiri({ okur, benMiyim }: { okur: ProfilOkuru; benMiyim: boolean }) {
  const { okumaHedefleri } = useCeviri('okurlar');
  const gonderiLinki = useLinkGonderi();
  const genelBakis = useLinkHedefGenelBakis();
  const hedef = okur.buSeneHedefi;
  // An empty object counts as no goal, just like null.
  if (!hedef || emptyObject(hedef)) {
    if (!benMiyim) return null;
    return (
      <Dugme className={satir} hitSlop={10} onPress={genelBakis()}>
        <IkonHedef {...ikon} color="mavi" />
        <Yazi fb color="mavi" fontSize={okurBlgiItemFntSize}>
          {okumaHedefleri.ekle}
        </Yazi>
      </Dugme>
    );
  }
  return (
    <Dugme className={satir} hitSlop={10} onPress={gonderiLinki({ islemid: hedef.islemid })}>
      <IkonHedef {...ikon} silik />
      <Yazi fb silik fontSize={okurBlgiItemFntSize}>
        {okumaHedefleri.yillik(hedef.sene ?? '', nu(hedef.okudu), nu(hedef.hedef))}
      </Yazi>
    </Dugme>
  );
}
