/*
 * Draws a card with a reader's picture, name and `kadi`, which opens that reader's link when
 * pressed. A follow button stands beside the pressable part, not inside it, so the two presses
 * stay apart. A record that is missing, incomplete or marked as deleted can leave the place empty.
 */
import { kadiYazisi } from '../../../base/kadiYazisi';
import { nu } from '../../../base/nu';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import { varsayilanResimler } from '../../../media/varsayilanResimler';
import type { Okur } from '../../../records/okur';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { Dugme } from '../../../ui/Dugme';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Yazi } from '../../../ui/Yazi';
import { OkurTakipButon } from '../../readers/OkurTakipButon';

/**
 * Made once outside the component, so the link hook gets the same object at each drawing.
 */
const hikayeleri = { bolum: 'hikayeler' };

/** Who wrote the story. */
export function HikayeProfilYazar({ item }: { item?: Partial<Okur> | null }) {
  const anaYetki = useUyeAnaYetki();
  // Changes the picture only: name, marks and link stay as they are.
  const kapaliMi = useOkurDisableMi(item);
  const ac = useLinkOkurV2(item ?? undefined, hikayeleri);
  // An `undefined` picture means that the record has not brought this field, so nothing is drawn
  // yet. A reader with `silinme` set is hidden from everyone but members with `anaYetki`. The
  // return has to stay below the hooks, whose order must not change between drawings.
  if (item?.resim === undefined || (nu(item.silinme) && !anaYetki)) return null;
  return (
    <Kap className="flex-row items-center gap-3 p-3 border border-cizgi rounded-3">
      <Dugme className="flex-1 flex-row items-center gap-3 active:opacity-75" onPress={ac}>
        <OkurResmi r={kapaliMi ? varsayilanResimler.profil : item.resim} w={40} alt={item.adi} />
        <Kap className="flex-1">
          <Kap className="flex-row items-center">
            <Yazi fb tekSatir fontSize={14} className="shrink-1">
              {item.adi}
            </Yazi>
            <OkurOnayIkons okur={item} fontSize={14} multi />
          </Kap>
          <Yazi silik tekSatir fontSize={12}>
            {kadiYazisi(item.kadi)}
          </Yazi>
        </Kap>
      </Dugme>
      {/* Nobody follows themselves. */}
      {!!item.takipButon && <OkurTakipButon okur={item} size="small" isGeriTakipEtYazisi={false} />}
    </Kap>
  );
}
