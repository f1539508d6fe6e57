/*
 * Draws a network banner for one list record and gives up its room when the banner fails to load.
 * Failed records are remembered outside the component, by object identity, so a row that mounts
 * again with the same record starts closed. The room is filled only while the config has ads on,
 * the debug switch is off and the record has not failed.
 */
import { useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useDebugReklamKapat } from '../../state/useDebugReklam';
import { Kap } from '../../ui/Kap';
import { DisReklamKap } from './DisReklamKap';
import type { DisReklamVeri } from './disReklamVeri';
import { ReklamKutusu } from './ReklamKutusu';
import { ReklamYeri } from './ReklamYeri';
import { reklamBirimi } from './reklamBirimi';
import { useIlkReklamIstegi } from './useIlkReklamIstegi';
import { useReklamConfig } from './useReklamConfig';

type Props = {
  veri: DisReklamVeri;
  /** Keep the room, but neither show nor ask for anything yet. */
  bekle?: boolean;
};

// A row that scrolls back into view would open and close its room again.
const yuklenemeyenler = new WeakSet<DisReklamVeri>();

/** A banner in a list. */
export function AdmobBase({ veri, bekle = false }: Props) {
  const { disReklamlar } = useReklamConfig();
  const kapaliMi = useDebugReklamKapat();
  // Read once at mount. Another record in the same mounted view would keep the old answer, which
  // is why DisReklam gives each record its own key.
  const [gorunur, setGorunur] = useState(() => !yuklenemeyenler.has(veri));
  useIlkReklamIstegi(!bekle && gorunur && !!disReklamlar);
  // A failure empties ReklamYeri and so unmounts the banner; from then on nothing here loads this
  // record again.
  const setYuklendi = (yuklendi: boolean) => {
    if (yuklendi) yuklenemeyenler.delete(veri);
    else yuklenemeyenler.add(veri);
    setGorunur(yuklendi);
  };
  // While bekle holds, the frame is transparent and takes no touches, but it still has its full
  // height.
  return (
    <ReklamYeri dolu={!kapaliMi && gorunur && !!disReklamlar}>
      <Kap className={bekle ? 'opacity-0 pointer-events-none' : ''}>
        <DisReklamKap>
          <ReklamKutusu
            birim={reklamBirimi(veri.id, derlemeBilgileri.dev)}
            boyut={veri.boyut === 'mediumRectangle' ? 'MEDIUM_RECTANGLE' : 'LARGE_BANNER'}
            setYuklendi={setYuklendi}
          />
        </DisReklamKap>
      </Kap>
    </ReklamYeri>
  );
}
