/*
 * Shows a follow button for one reader. The useOkurTakip hook supplies the label, the active and
 * disabled flags and the press handler, which are laid over the size, variant and class passed in.
 */
import type { Okur } from '../../records/okur';
import { Buton } from '../../ui/button/Buton';
import type { ButonProps } from '../../ui/button/butonProps';
import { useOkurTakip } from './useOkurTakip';

type Props = Pick<ButonProps, 'size' | 'variant' | 'className'> & {
  okur?: Partial<Okur> | null;
  onChange?: (takipEdiyorMu: boolean) => void;
  isGeriTakipEtYazisi?: boolean;
  debug?: boolean;
};

export function OkurTakipButon({ okur, onChange, isGeriTakipEtYazisi, debug, ...buton }: Props) {
  const { seciliProps, isActive, disabled, onPress } = useOkurTakip({
    okur,
    onChange,
    isGeriTakipEtYazisi,
    debug,
  });
  // The label doubles as the sign that there is something to offer: while the hook gives none, no
  // button is drawn.
  if (!seciliProps.baslik) return null;
  return (
    <Buton {...buton} active={isActive} disabled={disabled} onPress={onPress}>
      {seciliProps.baslik}
    </Buton>
  );
}
