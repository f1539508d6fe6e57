import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { BaskiBilgisiKaydi } from './useBaskiBilgileriParse';

/** One fact of an edition. */
export const BaskiBilgisi = ({ baslik, deger }: BaskiBilgisiKaydi) => (
  <Kap className="max-w-full bg-gri rounded-2 ph-2 pv-0_5">
    <Yazi fontSize={14}>
      <Yazi noTextClass fm fontSize={14}>{`${baslik}: `}</Yazi>
      {deger}
    </Yazi>
  </Kap>
);
