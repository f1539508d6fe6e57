/*
 * Builds the menu of a comment from the rights on its record: deleting for `menuSil`, editing for
 * `menuDuzenle`, and in beta builds a view of the record as JSON. Deleting is left to the `sil`
 * callback, while editing opens a writing sheet from inside this one and reports the changed
 * comment through `onDuzenlendi`.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import {
  IkonMtCopKutusuBos,
  IkonMtDuzenleBos,
  IkonMtNoktalarYatay,
} from '../../../ui/icon/ikonlar';
import { JsonView } from '../../../ui/JsonView';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { BolumYorumYazMenu } from './BolumYorumYazMenu';

type Props = {
  item: HikayeBolumYorum;
  bolumItem: Partial<HikayeBolum>;
  sil: () => void;
  /**
   * Gets the comment as the service sent it back, not the text that was typed.
   */
  onDuzenlendi: (yorum: HikayeBolumYorum) => void;
};

/** What the member may do with a comment. */
export function BolumYorumMenu({ item, bolumItem, sil, onDuzenlendi }: Props) {
  const { yorumuSil } = useCeviri('gonderiler');
  const { duzenle } = useCeviri('ortak').hikayeYorumYaz;
  const ek = useEkMetin();
  const { beta } = derlemeBilgileri;
  // These two flags alone decide about deleting and editing; nothing here compares the member with
  // the comment's writer.
  const silinirMi = !!nu(item.menuSil);
  const duzenlenirMi = !!nu(item.menuDuzenle);
  // An empty sheet would only puzzle.
  if (!beta && !silinirMi && !duzenlenirMi) return null;
  // The delete entry gets `setHiddenVisible`, but the edit entry does not: its writing sheet sits
  // in the content of this one, which has to stay open while the member writes.
  return (
    <AcilirMenu
      accessTitle={ek('menu')}
      hitSlop={10}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView contentClassName="ph-4 pt-2">
          {beta && (
            <AcilirMenu
              icerik={() => (
                <AcilirMenuScroll>
                  <JsonView json={item} />
                </AcilirMenuScroll>
              )}
            >
              <AcilirMenuItem title="Json" />
            </AcilirMenu>
          )}
          {silinirMi && (
            <AcilirMenuItem
              kirmizi
              title={yorumuSil}
              IkonR={IkonMtCopKutusuBos}
              setHiddenVisible={setHiddenVisible}
              onPress={sil}
            />
          )}
          {duzenlenirMi && (
            <BolumYorumYazMenu
              bolumItem={bolumItem}
              duzenleId={item.id}
              initialValue={metni(item.yorum)}
              onBasarili={(yorum) => {
                onDuzenlendi(yorum);
                // Runs before the writing sheet closes itself, so both are closed after an edit.
                // It also runs when that sheet was closed while the text was on its way, and then
                // closes the menu alone.
                setHiddenVisible();
              }}
            >
              <AcilirMenuItem title={duzenle} IkonR={IkonMtDuzenleBos} />
            </BolumYorumYazMenu>
          )}
        </AcilirMenuView>
      )}
    >
      <IkonMtNoktalarYatay silik fontSize={18} fontSizeForHeight={14} />
    </AcilirMenu>
  );
}
