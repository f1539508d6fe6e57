/*
 * Shows how Zaman words a moment, by its distance from now and by named format.
 */
import { Kap } from '../ui/Kap';
import { type ZamanIstenen, zamanBicimleri } from '../ui/time/tarihBicimleri';
import { Zaman } from '../ui/time/Zaman';
import { zamanSimdiUnix } from '../ui/time/zamanSimdiUnix';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Times';

const GUN = 86_400;
/**
 * Seconds back from now. The last one is negative, so simdi - fark lies a day ahead. Values must
 * differ, since they are the row keys.
 */
const farklar = [5, 45, 600, 7200, GUN, 3 * GUN, 10 * GUN, 100 * GUN, 800 * GUN, -GUN];
const SATIR = 'flex-row items-center gap-4';
/**
 * Object.keys yields plain strings, hence the cast; a format added to zamanBicimleri gets its row
 * by itself.
 */
const bicimler = Object.keys(zamanBicimleri) as ZamanIstenen[];

export default function Zamanlar() {
  // Read once per drawing, so the rows are measured from the same moment.
  const simdi = zamanSimdiUnix();
  return (
    <>
      <Kap>
        {farklar.map((fark) => (
          <Kap key={fark} className={SATIR}>
            <Zaman baseClassName="w-40">{simdi - fark}</Zaman>
            <Zaman mini>{simdi - fark}</Zaman>
          </Kap>
        ))}
      </Kap>
      <Kap>
        {bicimler.map((bicim) => (
          <Kap key={bicim} className={SATIR}>
            <Yazi fontSize={13} className="w-40">
              {bicim}
            </Yazi>
            <Zaman istenen={bicim}>{simdi - GUN}</Zaman>
          </Kap>
        ))}
      </Kap>
      <Zaman>0000-00-00</Zaman>
    </>
  );
}
