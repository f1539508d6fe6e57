/*
 * Lists the editions of one book, narrowed by what is typed or scanned into the search box. The
 * search text goes into alanlar together with the book's id, and the list sends both with its
 * requests. A pressed row hands its edition to onSec, and what happens then is up to the caller.
 */
import { useStateRef } from '../../../base/useStateRef';
import { ListeAra } from '../../../forms/ListeAra';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkIstekGonder } from '../../../links/useLinkIstekGonder';
import { Liste } from '../../../lists/Liste';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { useModalKapatHepsi } from '../../../ui/sheet/useModalKapatHepsi';
import { Yazi } from '../../../ui/Yazi';
import { KitapBaskiList } from './KitapBaskiList';

type Props = { kitapId?: Sayi; onSec: (basim: Kitap) => void };

// What the librarians' request form knows a missing edition by.
const EKSIK_BASKI = { turId: 2, tabloId: 1 };

/** The editions of a book, with a search box and the way to report a missing one. */
export function BaskiListesi({ kitapId, onSec }: Props) {
  const { baskiArayin, eksikBaskiAciklama, eksikBaskiBildir } = useCeviri('kitaplar');
  const istekGonder = useLinkIstekGonder();
  const menuleriKapat = useModalKapatHepsi();
  // Begins with an empty search. KitapBaskiSec keys this component by the book, so another book
  // starts again from here instead of keeping the old id and search text.
  const [alanlar, setAlanlar, degisim] = useStateRef({ kitapId, q: '' });
  return (
    <Liste
      url="v2/kitaplar/basimlar"
      apiPropsRef={alanlar}
      apiPropsDegisim={degisim}
      nativeNoReklam
      header={
        <Kap className="ph-4 pb-2">
          <ListeAra
            placeholder={baskiArayin}
            barcode
            onValueChange={(q) => setAlanlar({ kitapId, q })}
          />
          <Yazi silik fontSize={14} className="text-center pt-3">
            {eksikBaskiAciklama}
          </Yazi>
          <Buton
            variant="text"
            size="small"
            className="self-center mt-1"
            onPress={() => {
              // The request names the book through icerikId, as an edition that is missing has no
              // id to give. The menus are closed after it, so the one that holds this list does
              // not stay open behind the member's back.
              istekGonder({ ...EKSIK_BASKI, icerikId: kitapId }).onPress();
              menuleriKapat();
            }}
          >
            {eksikBaskiBildir}
          </Buton>
        </Kap>
      }
      renderItem={({ item }: RenderItemBilgisi) => {
        // The list types its items for all its users. The cast only informs the compiler, and
        // nothing is checked at run time.
        const basim = item as unknown as Kitap;
        return <KitapBaskiList item={basim} onPress={() => onSec(basim)} />;
      }}
    />
  );
}
