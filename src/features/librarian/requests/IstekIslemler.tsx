/*
 * Draws the button on a request and the menu of actions behind it. The permissions come with the
 * record, in `item.islemler`: the full table of actions is built first and then narrowed to the
 * allowed ones. Some actions open the `IstekCozumle` screen with their own name, the others open
 * the book or author form along with the request's id.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitapEkle } from '../../../links/useLinkKitapEkle';
import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';
import { useLinkYazarEkle } from '../../../links/useLinkYazarEkle';
import type { Sayi } from '../../../records/degerler';
import type { IstekIslemi, KutuphaneciIstegi } from '../../../records/kutuphaneciIstegi';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem, type AcilirMenuItemProps } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';

type Props = { item: KutuphaneciIstegi };
/**
 * Taken from the menu item's own props, so that a row can be spread straight into
 * `AcilirMenuItem`.
 */
type Satir = Pick<AcilirMenuItemProps, 'title' | 'onPress'>;

// "0" is a refusal; a word is as good as "1".
const izinVarMi = (bayrak: unknown) => nu(bayrak) !== 0;

/** The actions in their order. */
function useIslemSatirlari({ id, icerikId }: KutuphaneciIstegi): Record<IstekIslemi, Satir> {
  const m = useCeviri('kutuphanecilik');
  const coz = useLinkSabitEkran<{ id?: Sayi; islem: IstekIslemi; baslik: string }>('IstekCozumle');
  const kitap = useLinkKitapEkle();
  const yazar = useLinkYazarEkle();
  // The title of the menu row travels along as `baslik`, so the screen that opens gets the same
  // words.
  const cozum = (islem: IstekIslemi, baslik: string): Satir => ({
    title: baslik,
    onPress: coz({ id, islem, baslik }),
  });
  // The order of the keys is the order of the menu, and the `Record` type demands an entry for
  // each action. `icerikId` has two uses: for a new edition it goes as `ustBaskiId`, for the two
  // edits it is the id of the record to change.
  return {
    ilgileniyorum: cozum('ilgileniyorum', m.ilgileniyorum),
    notEkle: cozum('notEkle', m.notEkle),
    baskiyiEkle: { title: m.baskiyiEkle, onPress: kitap({ istekId: id, ustBaskiId: icerikId }) },
    kitapDuzenle: { title: m.kitabiDuzenle, onPress: kitap({ id: icerikId, istekId: id }) },
    yazarDuzenle: { title: m.yazariDuzenle, onPress: yazar({ id: icerikId, istekId: id }) },
    kitapEkle: { title: m.kitabiEkle, onPress: kitap({ istekId: id }) },
    moderatoreYonlendir: cozum('moderatoreYonlendir', m.moderatoreYonlendir),
    istekTamamla: cozum('istekTamamla', m.istegiCozulmusIsaretle),
    geriAl: cozum('geriAl', m.istegiGeriAl),
  };
}

function IslemListesi({ item, setHiddenVisible }: Props & { setHiddenVisible: () => void }) {
  // The whole table is built even for a single allowed action, because the hooks inside may not
  // depend on permissions. `Object.entries` widens the keys to string, hence the cast in the
  // filter.
  const satirlar = Object.entries(useIslemSatirlari(item));
  return (
    <AcilirMenuScroll contentClassName="ph-4 pt-2">
      {satirlar
        .filter(([ad]) => izinVarMi(item.islemler?.[ad as IstekIslemi]))
        .map(([ad, satir]) => (
          <AcilirMenuItem key={ad} {...satir} setHiddenVisible={setHiddenVisible} />
        ))}
    </AcilirMenuScroll>
  );
}

/** What the member may do with a request. */
export function IstekIslemler({ item }: Props) {
  const { islemYap } = useCeviri('kutuphanecilik');
  // Tests that the key is there, not what it holds. A record with `islemler: null` passes, which
  // is why the list reads it with `?.`. The hook stands above this return so that it runs on each
  // render.
  if (!('islemler' in item)) return null;
  return (
    <AcilirMenu
      className="flex-row items-center gap-1 rounded-2 border border-cizgi ph-2 pv-1 active:bg-button-selected"
      hitSlop={10}
      icerik={(menu) => <IslemListesi item={item} {...menu} />}
    >
      <Yazi fm fontSize={11}>
        {islemYap}
      </Yazi>
      <Kap>
        <IkonMtNoktalarYatay fontSize={14} fontSizeForHeight={11} />
      </Kap>
    </AcilirMenu>
  );
}
