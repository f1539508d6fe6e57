/*
 * Lays out one pressable row around `AramaSatiri`, with up to two extras at its right. Beta builds
 * add the ranking score, which opens the raw row as JSON. The last place goes to a delete button
 * when `onSil` is given, and otherwise to an arrow that copies the item's `name` into the search
 * box.
 */
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useCeviri } from '../../lang/useCeviri';
import { Dugme } from '../../ui/Dugme';
import { IkonMtCarpi, IkonSolYukariOk } from '../../ui/icon/ikonlar';
import { JsonView } from '../../ui/JsonView';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../ui/Yazi';
import type { AramaItem } from './AramaItem';
import { AramaSatiri } from './AramaSatiri';

type Props = {
  item: AramaItem;
  /**
   * Gets the whole item and not just the record, since the kind and the id are needed to open and
   * to record it.
   */
  onPress: (item: AramaItem) => void;
  /** Puts the text that the result stands for into the box. */
  setQ: (q: string) => void;
  /** Only for recent searches. */
  onSil?: (item: AramaItem) => void;
};

/** A result of the quick search, or a recent search. */
export function HizliAramaSatiri({ item, onPress, setQ, onSil }: Props) {
  const { sil } = useCeviri('okurlar');
  // A score of 0 is still shown, as the test is for undefined, while an empty `name` gives no
  // arrow.
  const { name, _score } = item;
  // The extras are siblings of the large button, not its children, so pressing one does not open
  // the result as well.
  return (
    <Kap className="flex-row items-center">
      <Dugme
        className="flex-1 flex-row items-center ph-4 pv-2 hover:bg-button-hover active:bg-button-selected"
        onPress={() => onPress(item)}
      >
        <AramaSatiri item={item} />
      </Dugme>
      {derlemeBilgileri.beta && _score !== undefined && (
        <AcilirMenu
          icerik={() => (
            <AcilirMenuScroll contentClassName="p-4">
              <JsonView json={item._row} />
            </AcilirMenuScroll>
          )}
        >
          <Yazi silik fontSize={13}>
            {_score}
          </Yazi>
        </AcilirMenu>
      )}
      {onSil ? (
        <Dugme className="p-4" accessTitle={sil} onPress={() => onSil(item)}>
          <IkonMtCarpi fontSize={20} silik />
        </Dugme>
      ) : (
        !!name && (
          <Dugme className="p-4" accessTitle={name} onPress={() => setQ(name)}>
            <IkonSolYukariOk fontSize={18} silik />
          </Dugme>
        )
      )}
    </Kap>
  );
}
