import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { SegmentedControl } from './SegmentedControl';

type Props = {
  baslik: string;
  aciklama: string;
  emojiler: string[];
  tercih: number;
  onChange: (tercih: number) => void;
  loading: boolean;
};

/** One kind of content, and how much of it the feed should bring. */
export function AkisIcerikItem({ baslik, aciklama, emojiler, tercih, onChange, loading }: Props) {
  const { akisIcerikTercih } = useCeviri('ortak');
  return (
    <Kap className="border border-cizgi rounded-3 p-4 gap-2">
      <Kap className="flex-row items-center gap-2">
        <Yazi fm fontSize={16} className="flex-1">
          {baslik}
        </Yazi>
        {emojiler.map((emoji) => (
          <Kap key={emoji} className="wh-8 flex-center bg-gri rounded-2">
            <Yazi fontSize={18}>{emoji}</Yazi>
          </Kap>
        ))}
      </Kap>
      {!!aciklama && (
        <Yazi silik fontSize={13}>
          {aciklama}
        </Yazi>
      )}
      <Kap className="self-end mt-1">
        <SegmentedControl
          value={tercih}
          onChange={onChange}
          labels={akisIcerikTercih}
          disabled={loading}
        />
      </Kap>
    </Kap>
  );
}
