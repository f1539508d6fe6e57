import { useEffect } from 'react';
import { IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import type { IkonProps } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { useAnimasyon } from '../../../ui/useAnimasyon';

/** The heart of a post that was liked just now: it grows for a moment. */
export function IkonBegenBuyur(p: IkonProps) {
  const { buyut, style } = useAnimasyon();
  useEffect(buyut, [buyut]);
  return (
    <Kap nativeAnimatedView style2={style}>
      <IkonMtBegenDolu {...p} />
    </Kap>
  );
}
