/*
 * Lists a select's choices as rows and narrows them by what is typed in the search box, if there
 * is one. A pressed row hands its key to `onSecildi`; each row also gets `setHiddenVisible` from
 * the sheet.
 */
import { useState } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import type { Sayi } from '../../records/degerler';
import { Kap } from '../../ui/Kap';
import { AcilirMenuItem } from '../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { aramayaUyarMi } from '../filter/aramayaUyarMi';
import { InputArama } from '../InputArama';
import { getLabel, getValue, type Secenek } from './secenek';

type Props = {
  values: Secenek[];
  value?: Sayi | null;
  /**
   * Also makes the first child of the scroll view sticky, which is then the search box and not a
   * choice.
   */
  aramaVarMi: boolean;
  onSecildi: (anahtar: string) => void;
  setHiddenVisible: () => void;
};

/** The choices in a select's sheet. */
export function SecenekListesi({ values, value, aramaVarMi, onSecildi, setHiddenVisible }: Props) {
  const { ara } = useCeviri('ortak');
  const [arama, setArama] = useState('');
  // Labels and keys become text first, so a search for '5' can also find a choice by its key. An
  // empty search keeps all, and a null choice becomes a row with an empty label and key.
  const gorunenler = values
    .map((secenek) => ({ baslik: getLabel(secenek), anahtar: getValue(secenek) }))
    .filter((s) => !arama || aramayaUyarMi(s.baslik, arama) || aramayaUyarMi(s.anahtar, arama));
  // The React key joins key and label, since two choices may share a key, such as '5' and 5.
  return (
    <AcilirMenuScroll nativeFirstSticky={aramaVarMi}>
      {aramaVarMi && (
        <Kap className="bg-ana ph-4 pb-2">
          <InputArama noTrigger noVazgec placeholder={ara} onChangeText={setArama} />
        </Kap>
      )}
      {gorunenler.map(({ baslik, anahtar }) => (
        <AcilirMenuItem
          key={`${anahtar} ${baslik}`}
          title={baslik}
          active={anahtar === value}
          setHiddenVisible={setHiddenVisible}
          onPress={() => onSecildi(anahtar)}
        />
      ))}
    </AcilirMenuScroll>
  );
}
