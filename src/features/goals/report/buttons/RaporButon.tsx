/*
 * Joins the report link, the gradient pill and the label into one button. RaporButonLink builds
 * the link and hands it to the render function, which gives it to the pill as its press action.
 * The press also sets the state that lets the pill rest.
 */
import { memo, useState } from 'react';
import { metni } from '../../../../base/metni';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import type { RaporButonKaydi } from '../../../../records/okumaRaporu';
import { ButonBasligi } from './ButonBasligi';
import { RaporButonGradient } from './RaporButonGradient';
import { RaporButonLink } from './RaporButonLink';

type Props = {
  item: RaporButonKaydi;
  onPressed?: () => void;
  className?: string;
  /** It can't be seen. */
  gizliMi?: boolean;
};

function RaporButonHam({ item: { uyeId, sene }, onPressed, className, gizliMi }: Props) {
  const { raporButonBaslik } = useCeviri('okumaHedefleri');
  // Nothing sets this back, so a pressed button stays still for as long as it is mounted. gizliMi,
  // in contrast, stops the breathing only while it is true.
  const [durdu, setDurdu] = useState(false);
  const basildi = useNonReactiveCallback(() => {
    setDurdu(true);
    onPressed?.();
  });
  return (
    <RaporButonLink uyeId={uyeId} sene={sene} className={className} onPressEk={basildi}>
      {(link) => (
        <RaporButonGradient className="w-full" onPress={link} animasyonDurdur={durdu || gizliMi}>
          <ButonBasligi>{raporButonBaslik(metni(sene))}</ButonBasligi>
        </RaporButonGradient>
      )}
    </RaporButonLink>
  );
}

/** "MY 2026 READING REPORT". */
export const RaporButon = memo(RaporButonHam);
