/*
 * Puts a button with three dots beside a book and opens a sheet of up to three actions. Updating
 * the reading state is there only if the record has `okumaDurumuButon`; adding a quote or a review
 * is offered for each book. The first entry has no press action of its own and relies on the
 * `KitapButon` around it, while the other two carry theirs and close the sheet with
 * `setHiddenVisible`.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkAlintiEkle } from '../../../../links/useLinkAlintiEkle';
import { useLinkKitapInceleme } from '../../../../links/useLinkKitapInceleme';
import type { Kitap } from '../../../../records/kitap';
import {
  IkonKitaplik,
  IkonMtNoktalarDikey,
  IkonV3AlintiBos,
  IkonV3IncelemeBos,
} from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../../ui/sheet/AcilirMenuView';
import { KitapButon } from '../../../books/KitapButon';

/** What the member can do with a book that somebody reads. */
export function OkurSuAndaOkuduklariItemMenu({ kitap }: { kitap: Kitap }) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  // Acts as soon as it is called, so the entry wraps it in an arrow function; called directly, it
  // would run during rendering.
  const alintiEkle = useLinkAlintiEkle();
  // Works the other way round: the call returns the press action, so it is made while rendering.
  const incelemeEkle = useLinkKitapInceleme();
  return (
    <AcilirMenu
      accessTitle={ek('icerikSecenekleri')}
      hitSlop={8}
      className="active:opacity-50__i"
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          {!!kitap.okumaDurumuButon && (
            <KitapButon kitap={kitap}>
              <AcilirMenuItem title={m.guncelle} IkonR={IkonKitaplik} />
            </KitapButon>
          )}
          <AcilirMenuItem
            title={m.alintiEkle}
            IkonR={IkonV3AlintiBos}
            setHiddenVisible={setHiddenVisible}
            onPress={() => alintiEkle({ kitapId: kitap.id })}
          />
          <AcilirMenuItem
            title={m.incelemeEkle}
            IkonR={IkonV3IncelemeBos}
            setHiddenVisible={setHiddenVisible}
            onPress={incelemeEkle({ kitapId: kitap.id })}
          />
        </AcilirMenuView>
      )}
    >
      <Kap className="w-8 h-10 flex-center">
        <IkonMtNoktalarDikey silik fontSize={20} />
      </Kap>
    </AcilirMenu>
  );
}
