/*
 * Puts two choices for a new post side by side and passes each chosen value up, keeping none
 * itself. The comment choice draws its own button from the title it is given, while the topic
 * choice depends on `konuId`.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { IkonMtYorumBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { GonderiYorumAyarlariSec } from '../menu/GonderiYorumAyarlariSec';
import { KonuyaOzguSec } from '../menu/KonuyaOzguSec';

type Props = {
  /**
   * Also the key of the topic choice: another topic mounts it afresh, so no state of the former
   * topic remains. While it is empty, that choice is disabled and `noFirstCheck` is set, but the
   * comment choice stays usable.
   */
  konuId: string;
  disabled: boolean;
  onYorumAyari: (ayar: string) => void;
  onKonuyaOzgu: (ayar: string) => void;
};

/** Who may comment on a new post, and whether it stays within its topic. */
export function IletiAyarlari({ konuId, disabled, onYorumAyari, onKonuyaOzgu }: Props) {
  const { kimler_yorum_yapabilir } = useCeviri('iletiler');
  return (
    <Kap className="flex-row flex-wrap items-center justify-between gap-3">
      <GonderiYorumAyarlariSec
        className="max-w-full"
        soruBaslik={kimler_yorum_yapabilir}
        disabled={disabled}
        onValueChange={(ayar) => onYorumAyari(ayar)}
        button={({ baslik }) => (
          <Kap className="flex-row items-center gap-2 min-h-10">
            <IkonMtYorumBos fontSize={18} />
            <Yazi fb fontSize={14} className="shrink-1">
              {baslik}
            </Yazi>
          </Kap>
        )}
      />
      <KonuyaOzguSec
        key={konuId}
        konuId={konuId}
        disabled={disabled || !konuId}
        noFirstCheck={!konuId}
        fontSize={14}
        onValueChange={(ayar) => onKonuyaOzgu(ayar)}
      />
    </Kap>
  );
}
