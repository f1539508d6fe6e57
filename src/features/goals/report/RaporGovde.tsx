import { type ReactNode, useState } from 'react';
import { Kap, type Olcu } from '../../../ui/Kap';
import { Scroll } from '../../../ui/Scroll';

// Below this the texts would be too small to read.
const EN_KUCUK = 0.5;
const PAY = 40;

type Props = { children: ReactNode; backgroundColor: string; gosterildi: boolean };

/** The middle of a slide: centred, a little smaller where the picture would cut it off, and scrolled when it is long. */
export function RaporGovde({ children, backgroundColor, gosterildi }: Props) {
  const [yer, setYer] = useState<Olcu>();
  const [icerik, setIcerik] = useState(0);
  const [olcek, setOlcek] = useState<number>();
  if (yer?.height && icerik && olcek === undefined) {
    const sigan = yer.height / icerik;
    setOlcek(sigan < EN_KUCUK ? 1 : Math.min(1, sigan));
  }
  const scale = olcek ?? 1;
  const boy = icerik * scale;
  const tasarMi = !!yer && boy > yer.height + 1;
  return (
    <Kap className="flex-1 overflow-hidden" onResize={setYer}>
      {gosterildi && (
        <Scroll scrollCubukGizle className="flex-1">
          <Kap
            style2={
              yer && icerik ? { height: boy, marginTop: Math.max(0, (yer.height - boy) / 2) } : {}
            }
          >
            <Kap
              style2={{
                width: yer ? yer.width / scale : '100%',
                transform: [{ scale }],
                transformOrigin: 'left top',
              }}
              onResize={({ height }) => setIcerik(height)}
            >
              {children}
            </Kap>
          </Kap>
          {tasarMi && <Kap style2={{ height: PAY }} />}
        </Scroll>
      )}
      {tasarMi && (
        <Kap
          className="absolute left bottom w-full h-10 opacity-50 pointer-events-none"
          style2={{ backgroundColor }}
        />
      )}
    </Kap>
  );
}
