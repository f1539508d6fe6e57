/*
 * Wraps the shared link form in a sheet opened by a pencil button. Passing `item` makes the form
 * edit that link instead of adding one, and the sheet's own closing function is given as
 * `onKaydet`, so a successful save closes it.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonKalemDolu } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { BaglantilarForm } from './BaglantilarForm';
import type { Baglanti } from './baglanti';
import { useBaglantiTuru } from './baglantiTurlerConfig';
import type { BaglantiDegistir } from './useBaglantilarim';

type Props = { item: Baglanti; degistir: BaglantiDegistir; disabled?: boolean };

/** Changes a link in a sheet of its own. */
export function BaglantilarDuzenleForm({ item, degistir, disabled }: Props) {
  const { duzenle } = useCeviri('okurlar');
  const { baslik } = useBaglantiTuru()(item.tur);
  // The icon button has `noPress` because the menu around it takes the press; `disabled` goes to
  // both, so that look and behaviour agree.
  return (
    <AcilirMenu
      nativeIsHasInput
      accessTitle={duzenle}
      disabled={disabled}
      baslik={`${baslik} ${duzenle}`}
      icerik={({ setHiddenVisible }) => (
        <BaglantilarForm
          tur={item.tur}
          item={item}
          degistir={degistir}
          onKaydet={setHiddenVisible}
        />
      )}
    >
      <ButonIkon noPress variant="silik" size="small" Ikon={IkonKalemDolu} disabled={disabled} />
    </AcilirMenu>
  );
}
