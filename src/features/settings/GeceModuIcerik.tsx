import { InputSwitchV2 } from '../../forms/InputSwitchV2';
import type { TemaAyari } from '../../style/tema';
import { useTemaAyari } from '../../style/temaContext';
import { Kap } from '../../ui/Kap';

const secenekler: [ayar: TemaAyari, baslik: string, bilgi?: string][] = [
  [
    'cihazaGore',
    'Cihaz ayarlarına göre ayarla',
    "Bu ayarı açarsanız, Iphone'nunuzun ayarlarından koyu modu açtığınızda Lirevo'da da gece modu açılır.",
  ],
  ['hepAcik', 'Her zaman açık'],
  [
    'otomatik',
    'Otomatik',
    'Gece modu karanlık çöktüğünde otomatik olarak açılır. Gündüz de otomatik olarak kapatılır.',
  ],
];

/** When the app is dark. */
export function GeceModuIcerik() {
  const [ayar, setAyar] = useTemaAyari() ?? [];
  return (
    <Kap className="ph-4 pv-2 gap-5">
      {secenekler.map(([deger, baslik, bilgi]) => (
        <InputSwitchV2
          key={deger}
          baslik={baslik}
          bilgi={bilgi}
          value={ayar === deger}
          onValueChange={(acik) => setAyar?.(acik ? deger : 'gunduz')}
        />
      ))}
    </Kap>
  );
}
