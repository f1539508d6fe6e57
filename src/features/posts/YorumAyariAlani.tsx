/*
 * Dresses the picker of comment settings as a form field. No current value is passed in: the
 * picker supplies the title that the field shows, and the form hears of a choice through
 * onValueChange.
 */
import { InputKap } from '../../forms/InputKap';
import { useCeviri } from '../../lang/useCeviri';
import { IkonMtYorumBos } from '../../ui/icon/ikonlar';
import { Yazi } from '../../ui/Yazi';
import { GonderiYorumAyarlariSec } from './menu/GonderiYorumAyarlariSec';

/**
 * disabled goes to the picker and to the field drawn inside it, so both are told.
 */
type Props = { onValueChange: (ayar: string) => void; disabled: boolean };

/** Who may comment, as a field of a form. */
export function YorumAyariAlani({ onValueChange, disabled }: Props) {
  const { kimYorumYapabilir } = useCeviri('alintilar');
  return (
    <GonderiYorumAyarlariSec
      soruBaslik={kimYorumYapabilir}
      onValueChange={(ayar) => onValueChange(ayar)}
      disabled={disabled}
      className="w-full"
      button={({ baslik }) => (
        <InputKap baslik={kimYorumYapabilir} Ikon={IkonMtYorumBos} disabled={disabled}>
          <Yazi>{baslik}</Yazi>
        </InputKap>
      )}
    />
  );
}
