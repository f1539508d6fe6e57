/*
 * Draws a toggle's current state as one row; title, icon and press all come from `durum`, so the
 * row holds no state and changes when its owner renders again.
 */
import type { ApiButonDurumu } from '../../../../ui/button/useApiButon';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';

type Props = {
  durum: ApiButonDurumu;
  setHiddenVisible: () => void;
  active?: boolean;
  disabled?: boolean;
};

/** A toggle as a row of a sheet. */
export const DugmeSatiri = ({ durum, setHiddenVisible, active, disabled }: Props) => (
  <AcilirMenuItem
    title={durum.seciliProps.baslik}
    IkonR={durum.seciliProps.Ikon}
    active={active}
    disabled={disabled}
    setHiddenVisible={setHiddenVisible}
    onPress={durum.onPress}
  />
);
