import { memo } from 'react';
import type { RaporButonKaydi } from '../../records/okumaRaporu';
import { useDrawerIsOpen } from '../../ui/drawer/DrawerProvider';
import { Kap } from '../../ui/Kap';
import { RaporButon } from './report/buttons/RaporButon';
import { YillikFotoButon } from './report/buttons/YillikFotoButon';

type Props = {
  item: RaporButonKaydi;
  /** Called when either is pressed, before its screen opens. */
  onPressed?: () => void;
  /** One above the other, as in the side drawer. */
  isDikey?: boolean;
  className?: string;
};

function YillikButonHam({ item, onPressed, isDikey = false, className = 'md-:ph-4 pv-2' }: Props) {
  // The drawer stays mounted while it is closed: an endless motion in it would only empty the battery.
  const cekmeceAcik = useDrawerIsOpen();
  const gizliMi = isDikey && !cekmeceAcik;
  const yer = isDikey ? 'w-full' : 'flex-1';
  return (
    <Kap className={`w-full flex-center gap-3 ${isDikey ? '' : 'flex-row'} ${className}`}>
      <RaporButon item={item} onPressed={onPressed} className={yer} gizliMi={gizliMi} />
      {item.isFotoVar === true && (
        <YillikFotoButon
          konu={item.fotoKonu}
          sene={item.sene}
          uyeId={item.uyeId}
          onPressed={onPressed}
          className={yer}
          gizliMi={gizliMi}
        />
      )}
    </Kap>
  );
}

/** The ways to a member's yearly report and to the photo of their year. */
export const YillikButon = memo(YillikButonHam);
