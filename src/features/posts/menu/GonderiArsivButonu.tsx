/*
 * Draws the menu row that archives a post or puts it back on the profile. The title and the new
 * state both follow from mevcut, and the rest of the app hears of the change only after the
 * service has confirmed it.
 */
import { memo } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret } from '../../../records/degerler';
import { IkonArsivBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { doluMu, type MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { mevcut?: Isaret };

function GonderiArsivButonuHam({ mevcut, id, onChange, setHiddenVisible }: Props) {
  const { profildeGoster, arsivle } = useCeviri('ortak');
  const istekGet = useIstekGet();
  const arsivdeMi = doluMu(mevcut);
  const basildi = async () => {
    // The request and the record use 1 for archived and 0 for not, so an archived post sends 0.
    const yeniDurum = arsivdeMi ? 0 : 1;
    const { bilgi } = await istekGet('v2/gonderiler/diger/arsivAyarla', { id, yeniDurum });
    // Without bilgi in the answer nothing is changed and the menu stays open. That is why the row
    // below isn't given setHiddenVisible: the menu is closed here, after success.
    if (!bilgi) return;
    onChange({ gonderi: { id, isArsiv: yeniDurum, isArsivGizlendi: yeniDurum } });
    setHiddenVisible();
  };
  return (
    <AcilirMenuItem
      title={arsivdeMi ? profildeGoster : arsivle}
      IkonR={IkonArsivBos}
      ikonFontSize={16}
      onPress={() => void basildi()}
    />
  );
}

/** Hides a post from its author's profile, or shows it there again. */
export const GonderiArsivButonu = memo(GonderiArsivButonuHam);
