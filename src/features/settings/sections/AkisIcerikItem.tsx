/*
 * Shows one kind of content with its title, emojis and description, and a control for how much of
 * it is wanted. A choice goes to `degeriKaydet` under a key, and useKaydedilen reads the value
 * back under the same key, so the card needs no state of its own. While `gidiyorMu` holds, the
 * control is disabled.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { degeriKaydet, useKaydedilen } from '../../../base/kaydedilen';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { SegmentedControl } from './SegmentedControl';
import type { IcerikTuruTercihi, useIcerikTercihleri } from './useIcerikTercihleri';

type Props = {
  satir: IcerikTuruTercihi;
  soruldu: number;
  ayarla: ReturnType<typeof useIcerikTercihleri>['ayarla'];
};

/** One kind of content, and how much of it the feed should bring. */
export function AkisIcerikItem({ satir, soruldu, ayarla }: Props) {
  const { turId, mevcutTercih } = satir;
  const { akisIcerikTercih } = useCeviri('ortak');
  // Reader and writer must share this key. Kind 3 gives `icerikTercihi 3`, which keeps its value
  // apart from that of the other cards.
  const anahtar = `icerikTercihi ${turId}`;
  // `|| 0` turns a preference for which `nu` gives NaN or nothing into 0, and the default of
  // `tercih` does the same if no value comes back.
  const { deger: tercih = 0, gidiyorMu } = useKaydedilen(anahtar, nu(mevcutTercih) || 0, soruldu);
  const aciklama = metni(satir.aciklama);
  return (
    <Kap className="border border-cizgi rounded-3 p-4 gap-2">
      <Kap className="flex-row items-center gap-2">
        <Yazi fm fontSize={16} className="flex-1">
          {metni(satir.baslik)}
        </Yazi>
        {doluOgeler(satir.emojiler).map((emoji) => (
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
          onChange={(yeni) => void degeriKaydet(anahtar, yeni, () => ayarla(turId, yeni))}
          labels={akisIcerikTercih}
          disabled={gidiyorMu}
        />
      </Kap>
    </Kap>
  );
}
