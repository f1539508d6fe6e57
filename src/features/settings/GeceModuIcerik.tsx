/*
 * Offers the theme setting as a row of switches that act like radio buttons, since all of them
 * compare themselves with the one stored value.
 */
import { InputSwitchV2 } from '../../forms/InputSwitchV2';
import type { ekMetinler } from '../../lang/ekMetinler';
import { useEkMetin } from '../../lang/useEkMetin';
import type { TemaAyari } from '../../style/tema';
import { useTemaAyari } from '../../style/temaContext';
import { Kap } from '../../ui/Kap';

type Metin = Extract<keyof typeof ekMetinler, `gece${string}`>;

/**
 * Turning one on replaces the others: from 'hepAcik', switching on 'otomatik' stores 'otomatik'.
 * Turning the active one off stores 'gunduz', which has no switch.
 */
const secenekler: [ayar: TemaAyari, baslik: Metin, bilgi?: Metin][] = [
  ['cihazaGore', 'geceCihazaGore', 'geceCihazaGoreBilgi'],
  ['hepAcik', 'geceHepAcik'],
  ['otomatik', 'geceOtomatik', 'geceOtomatikBilgi'],
];

/** When the app is dark. */
export function GeceModuIcerik() {
  // Without a value from the hook, all switches are off and changing them does nothing.
  const [ayar, setAyar] = useTemaAyari() ?? [];
  const ek = useEkMetin();
  return (
    <Kap className="ph-4 pv-2 gap-5">
      {secenekler.map(([deger, baslik, bilgi]) => (
        <InputSwitchV2
          key={deger}
          baslik={ek(baslik)}
          bilgi={bilgi && ek(bilgi)}
          value={ayar === deger}
          onValueChange={(acik) => setAyar?.(acik ? deger : 'gunduz')}
        />
      ))}
    </Kap>
  );
}
