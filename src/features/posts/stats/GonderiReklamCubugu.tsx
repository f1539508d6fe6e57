import { useEffect, useState } from 'react';
import { Dugme } from '../../../ui/Dugme';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { useGetRenkCombine } from '../../../ui/picture/renkCombine';
import { Yazi } from '../../../ui/Yazi';
import type { UxTuru } from '../gonderiStyleBul';

/** Milliseconds until the bar takes its colours. */
const RENK_GECIKMESI = 7000;

type Props = { yazi: string; uxTuru: UxTuru; onPress: () => void };

/** The bar of a sponsored post: plain at first, then in bright colours. */
export function GonderiReklamCubugu({ yazi, uxTuru, onPress }: Props) {
  const { rastgele } = useGetRenkCombine();
  const [renkler] = useState(rastgele);
  const [renkli, setRenkli] = useState(false);
  useEffect(() => {
    const zamanlayici = setTimeout(() => setRenkli(true), RENK_GECIKMESI);
    return () => clearTimeout(zamanlayici);
  }, []);
  const dikeyMi = uxTuru === 'dikey';
  const renk = renkli ? renkler.text : 'siyah';
  const kose = dikeyMi ? 'md:rounded-b-3' : '';
  return (
    // The plain colours let through what lies behind, which is black under a video.
    <Kap className={`w-full bg-ana overflow-hidden ${dikeyMi ? kose : 'mb-2'}`}>
      <Dugme
        className={`w-full flex-row items-center justify-between gap-2 ph-4 pv-2 border active:opacity-75__i ${kose} ${renkli ? `${renkler.bg} ${renkler.border}` : 'bg-button-hover border-cizgi'}`}
        onPress={onPress}
      >
        <Yazi fb tekSatir fontSize={13} color={renk} className="shrink-1">
          {yazi}
        </Yazi>
        <IkonSag fontSize={20} fontSizeForHeight={13} color={renk} />
      </Dugme>
    </Kap>
  );
}
