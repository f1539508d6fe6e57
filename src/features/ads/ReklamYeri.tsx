import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useYukseklikHam } from '../../style/useWindowSizes';
import { Kap } from '../../ui/Kap';

type Props = { dolu: boolean; children: ReactNode };

/** The room of an ad in a list. When the ad goes and rows can be seen below it, the room stays: no text moves. */
export function ReklamYeri({ dolu, children }: Props) {
  const kapRef = useRef<View>(null);
  const ekranBoyu = useYukseklikHam();
  const [height, setHeight] = useState(0);
  const [kapali, setKapali] = useState(!dolu);
  if (dolu && kapali) setKapali(false);
  useEffect(() => {
    if (dolu) return;
    kapRef.current?.measureInWindow((_x, y, _genislik, boy) => {
      if (y + boy >= ekranBoyu) setKapali(true);
    });
  }, [dolu, ekranBoyu]);
  if (!dolu && kapali) return null;
  return (
    <Kap
      className="w-full"
      baseRef={kapRef}
      style2={dolu ? undefined : { height }}
      onResize={(olcu) => setHeight(olcu.height)}
    >
      {dolu && children}
    </Kap>
  );
}
