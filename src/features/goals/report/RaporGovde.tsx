import { type ReactNode, useState } from 'react';
import { Kap, type Olcu } from '../../../ui/Kap';
import { Scroll } from '../../../ui/Scroll';

// Below this the texts would be too small to read.
const EN_KUCUK = 0.5;
const PAY = 40;

type Props = { children: ReactNode; backgroundColor: string; gosterildi: boolean };

/** The middle of a slide: centred, smaller where the picture would cut it off, and scrolled when it is long. */
export function RaporGovde({ children, backgroundColor, gosterildi }: Props) {
  const [yer, setYer] = useState<Olcu>();
  const [icerik, setIcerik] = useState<Olcu>();
  const [{ scale, sonMu }, setOlcek] = useState({ scale: 1, sonMu: false });
  // Smaller texts break into fewer lines: what the smallest size needs tells how much larger it can be.
  if (yer?.height && icerik && !sonMu && Math.abs(icerik.width * scale - yer.width) < 1) {
    const sigan = yer.height / icerik.height;
    if (scale === 1 && sigan < 1) setOlcek({ scale: EN_KUCUK, sonMu: false });
    else setOlcek({ scale: sigan < EN_KUCUK ? 1 : Math.min(1, sigan), sonMu: true });
  }
  const boy = icerik ? icerik.height * scale : 0;
  const bosluk = yer ? yer.height - boy : 0;
  const tasarMi = sonMu && bosluk < -1;
  return (
    <Kap className="flex-1 overflow-hidden" onResize={setYer}>
      {gosterildi && (
        <Scroll scrollCubukGizle className="flex-1">
          <Kap style2={sonMu ? { height: boy, marginTop: Math.max(0, bosluk / 2) } : {}}>
            <Kap
              style2={{
                width: yer ? yer.width / scale : '100%',
                transform: [{ scale }],
                transformOrigin: 'left top',
              }}
              onResize={setIcerik}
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
