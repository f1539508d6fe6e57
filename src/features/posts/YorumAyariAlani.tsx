import { InputKap } from '../../forms/InputKap';
import { useCeviri } from '../../lang/useCeviri';
import { IkonMtYorumBos } from '../../ui/icon/ikonlar';
import { Yazi } from '../../ui/Yazi';
import { GonderiYorumAyarlariSec } from './menu/GonderiYorumAyarlariSec';

/** Who may comment, as a field of a form. */
export function YorumAyariAlani({ onValueChange }: { onValueChange: (ayar: string) => void }) {
  const { kimYorumYapabilir } = useCeviri('alintilar');
  return (
    <GonderiYorumAyarlariSec
      soruBaslik={kimYorumYapabilir}
      onValueChange={(ayar) => onValueChange(ayar)}
      className="w-full"
      button={({ baslik }) => (
        <InputKap baslik={kimYorumYapabilir} Ikon={IkonMtYorumBos}>
          <Yazi>{baslik}</Yazi>
        </InputKap>
      )}
    />
  );
}
