import { useEffect } from 'react';
import { IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { useAnimasyon } from '../../../ui/useAnimasyon';

/** The heart over a post that was tapped twice. Each new `sira` makes it beat. */
export function GonderiKalp({ sira }: { sira: number }) {
  const { buyut, style } = useAnimasyon();
  useEffect(() => {
    if (sira) buyut();
  }, [sira, buyut]);
  return (
    <Kap className="absolute left top wh-full flex-center z-index-2 pointer-events-none">
      <Kap nativeAnimatedView style2={style}>
        <IkonMtBegenDolu fontSize={100} color="kirmizi" />
      </Kap>
    </Kap>
  );
}
