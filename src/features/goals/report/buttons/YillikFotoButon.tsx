/*
 * Builds the button to the yearly photo the way RaporButon does for the report: the link component
 * makes the link, the pill receives it, and a press stops the breathing. The difference is konu,
 * which is passed along to the link untouched.
 */
import { memo, useState } from 'react';
import { metni } from '../../../../base/metni';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import type { Sayi } from '../../../../records/degerler';
import type { Konu } from '../../../../records/konu';
import { ButonBasligi } from './ButonBasligi';
import { YillikFotoButonGradient } from './YillikFotoButonGradient';
import { YillikFotoButonLink } from './YillikFotoButonLink';

type Props = {
  sene: Sayi;
  uyeId: Sayi;
  /**
   * Optional, and may hold only some of its fields.
   */
  konu?: Partial<Konu>;
  onPressed?: () => void;
  className?: string;
  /** It can't be seen. */
  gizliMi?: boolean;
};

function YillikFotoButonHam({ sene, uyeId, konu, onPressed, className, gizliMi }: Props) {
  const { yillikFoto } = useCeviri('okumaHedefleri');
  const [durdu, setDurdu] = useState(false);
  // Runs as the link's onPressEk: first the pill is told to rest, then the caller's own handler
  // runs if there is one.
  const basildi = useNonReactiveCallback(() => {
    setDurdu(true);
    onPressed?.();
  });
  return (
    <YillikFotoButonLink
      uyeId={uyeId}
      sene={sene}
      konu={konu}
      className={className}
      onPressEk={basildi}
    >
      {(link) => (
        <YillikFotoButonGradient
          className="w-full"
          onPress={link}
          animasyonDurdur={durdu || gizliMi}
        >
          <ButonBasligi>{yillikFoto.butonBaslik(metni(sene))}</ButonBasligi>
        </YillikFotoButonGradient>
      )}
    </YillikFotoButonLink>
  );
}

/** "MY 2026 READING PHOTO". */
export const YillikFotoButon = memo(YillikFotoButonHam);
