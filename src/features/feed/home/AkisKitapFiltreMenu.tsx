/*
 * Lists the four feed settings as menu items, marks the current one and saves a press through the
 * setting's own hook. An option's place in the array is its value, from 0 for tumu to 3 for
 * kitapDisi, so reordering the array would change what existing settings mean.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { IkonMtKitaplarDolu, IkonMtSagOk } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import type { useAkisKitapAyari } from './useAkisKitapAyari';

/** By the value of the setting. */
const secenekler = ['tumu', 'sadeceKitaplar', 'onceKitaplar', 'kitapDisi'] as const;

/**
 * Taken from the hook's return type, so a change there shows up here as a type error.
 */
type Props = ReturnType<typeof useAkisKitapAyari> & { setHiddenVisible: () => void };

/** Asks how much of the feed should be about books. */
export function AkisKitapFiltreMenu({ ayar, gidiyorMu, sec, setHiddenVisible }: Props) {
  const m = useCeviri('bolumler');
  return (
    <AcilirMenuView>
      {secenekler.map((secenek, deger) => (
        <AcilirMenuItem
          key={secenek}
          title={m[secenek]}
          bilgi={m[`${secenek}Bilgi`]}
          SagIkon={secenek === 'sadeceKitaplar' ? IkonMtKitaplarDolu : IkonMtSagOk}
          active={deger === ayar}
          disabled={gidiyorMu}
          onPress={() => sec(deger)}
          setHiddenVisible={setHiddenVisible}
        />
      ))}
    </AcilirMenuView>
  );
}
