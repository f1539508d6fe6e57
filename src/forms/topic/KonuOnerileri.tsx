/*
 * Shows a sideways row of topic buttons, each handing its whole record to the owner when pressed.
 * It fetches nothing itself: the owner passes the list, and until then grey boxes hold the place.
 */
import { useCeviri } from '../../lang/useCeviri';
import { KonuResim } from '../../media/KonuResim';
import type { Konu } from '../../records/konu';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { Scroll } from '../../ui/Scroll';
import { Yazi } from '../../ui/Yazi';

/**
 * Ten boxes of a fixed size, whatever number of topics comes later.
 */
const BosKutular = () =>
  Array.from({ length: 10 }, (_, sira) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <Kap key={sira} className="h-11 w-25 rounded-2 bg-gri" />
  ));

/**
 * An empty list counts as loaded: it gives an empty row, not the grey boxes.
 */
type Props = {
  /** Missing while they load. */
  konular?: Konu[];
  /**
   * Gets the full record, so the owner need not look the topic up by its id.
   */
  onSecildi: (konu: Konu) => void;
};

/** Topics to choose with one tap. */
export function KonuOnerileri({ konular, onSecildi }: Props) {
  const { uyeSayisi } = useCeviri('ortak');
  return (
    <Scroll horizontal scrollCubukGizle contentClassName="gap-3">
      {konular ? (
        konular.map((konu) => (
          <Dugme
            key={konu.id}
            className="flex-row items-center gap-2 bg-gri rounded-2 p-1 pr-3 active:opacity-65__i"
            onPress={() => onSecildi(konu)}
          >
            <KonuResim konu={konu} width={36} />
            <Kap>
              <Yazi fm fontSize={14}>
                {konu.adi}
              </Yazi>
              <Yazi silik fontSize={11}>
                {uyeSayisi(konu.uyeSayisi ?? 0)}
              </Yazi>
            </Kap>
          </Dugme>
        ))
      ) : (
        <BosKutular />
      )}
    </Scroll>
  );
}
