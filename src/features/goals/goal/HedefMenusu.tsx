/*
 * Puts a three-dot button on the goal card that opens a menu with two choices, change and remove.
 * Changing opens the goal form as a screen of its own; removing calls the function that the card
 * got from useHedefiKaldir.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkNavNav } from '../../../links/useLinkNavNav';
import type { OkumaHedefi } from '../../../records/okumaHedefi';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';

type Props = { veri: OkumaHedefi; onHedefiDuzenle?: () => void; kaldir: () => void };

/** What members can do with their own goal. */
export function HedefMenusu({ veri, onHedefiDuzenle, kaldir }: Props) {
  const m = useCeviri('okumaHedefleri');
  const { secenekler } = useCeviri('ortak');
  // Opens a screen by its route name. The goal and the callback travel along as props.
  const ac = useLinkNavNav(true);
  // Lies over the corner of the card instead of in its flow; the card's title leaves room for it
  // with padding on the right.
  return (
    <AcilirMenu
      className="absolute right top z-index-1 wh-11 flex-center active:opacity-50__i"
      accessTitle={secenekler}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          <AcilirMenuItem
            title={m.hedefiDuzenle}
            setHiddenVisible={setHiddenVisible}
            onPress={() => ac({ href: 'OkumaHedefiOlustur', props: { veri, onHedefiDuzenle } })}
          />
          <AcilirMenuItem
            title={m.hedefiKaldir}
            setHiddenVisible={setHiddenVisible}
            onPress={kaldir}
          />
        </AcilirMenuView>
      )}
    >
      <IkonMtNoktalarYatay fontSize={24} silik />
    </AcilirMenu>
  );
}
