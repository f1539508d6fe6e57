/*
 * Measures the room and the content, asks sonrakiOlcek for a scale, lays the content out again at
 * that scale and repeats until the answer stays the same. Content that ends as 'sigdi' is centred,
 * and 'kayar' adds space and a strip at the bottom for scrolling.
 */
import { type ReactNode, useState } from 'react';
import { Kap, type Olcu } from '../../../ui/Kap';
import { Scroll } from '../../../ui/Scroll';
import { type Olcek, sonrakiOlcek } from './sonrakiOlcek';

const PAY = 40;
const ilkOlcek: Olcek = { scale: 1, durum: 'tam' };

type Props = { children: ReactNode; backgroundColor: string; gosterildi: boolean };

/** The middle of a slide: centred, smaller where the picture would cut it off, and scrolled when it is long. */
export function RaporGovde({ children, backgroundColor, gosterildi }: Props) {
  const [yer, setYer] = useState<Olcu>();
  const [icerik, setIcerik] = useState<Olcu>();
  const [{ scale, durum }, setOlcek] = useState(ilkOlcek);
  // Only a measurement taken at the current scale counts. In a room 400 wide, scale 0.8 lays the
  // content out 500 wide, and 500 * 0.8 matches; an older width of 400 gives 320 and is passed
  // over until the new size arrives.
  if (yer?.height && icerik && Math.abs(icerik.width * scale - yer.width) < 1) {
    const yeni = sonrakiOlcek({ scale, durum }, yer.height / icerik.height);
    // Setting state only on a change is what ends the loop of renders.
    if (yeni.scale !== scale || yeni.durum !== durum) setOlcek(yeni);
  }
  const sonMu = durum === 'sigdi' || durum === 'kayar';
  // A transform leaves the layout height as it was, so the wrapper gets the drawn height: 1000 at
  // scale 0.8 takes 800. In a room of 900 the 100 left over become a top margin of 50.
  const boy = icerik ? icerik.height * scale : 0;
  const bosluk = yer ? yer.height - boy : 0;
  const tasarMi = durum === 'kayar';
  return (
    <Kap
      className="flex-1 overflow-hidden"
      onResize={(yeniYer) => {
        // The content's old size stays in state here; the width check decides whether it still
        // holds.
        setYer(yeniYer);
        // A phone that was turned has room for another size.
        setOlcek(ilkOlcek);
      }}
    >
      {gosterildi && (
        <Scroll scrollCubukGizle className="flex-1">
          <Kap style2={sonMu ? { height: boy, marginTop: Math.max(0, bosluk / 2) } : {}}>
            <Kap
              style2={{
                width: yer ? yer.width / scale : '100%',
                transform: [{ scale }],
                transformOrigin: 'left top',
                // Only measured at this size.
                opacity: durum === 'kucuk' ? 0 : 1,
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
