/*
 * Lists the books, authors or topics that the member follows or has muted, and lets more be added
 * from a search. Rows stay in place when they are switched off: their ids go into a shared set,
 * which the buttons read when they mount and the adding step checks before it sends. A fresh first
 * page empties the set and remounts the buttons. Adding and switching use the same path, which
 * only flips the state.
 */
import { useCallback, useRef, useState } from 'react';
import { kayitOkuyucu } from '../../../../api/kayitOkuyucu';
import { useApiGet } from '../../../../api/useApiGet';
import { useIstekGet } from '../../../../api/useIstekGet';
import { useSetDataDegisim } from '../../../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import type { AramaIcerigi } from '../../../../forms/search/AramaItem';
import { useCeviri } from '../../../../lang/useCeviri';
import { Liste } from '../../../../lists/Liste';
import type { ListeIslemleri, RenderItemBilgisi } from '../../../../lists/listeTurleri';
import type { ListeSonucu } from '../../../../lists/useApiListe';
import { useDonunceOku } from '../../../../lists/useDonunceOku';
import type { Sayi } from '../../../../records/degerler';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import { IcerikSatiri } from './IcerikSatiri';
import { IcerikTakipButon } from './IcerikTakipButon';
import { IcerikUstMenu } from './IcerikUstMenu';
import { type IcerikTuru, icerikTurleri } from './icerikTurleri';

type Props = { turu: IcerikTuru; isSessiz: boolean };

/** The books, authors or topics that the member follows, or has muted. */
export function TakipEttigimIcerikler({ turu, isSessiz }: Props) {
  const m = useCeviri('okurlar');
  const istekGet = useIstekGet();
  const kayitOku = kayitOkuyucu(useApiGet(), useSetDataDegisim());
  const { arama, sayfaUrl, ...aileler } = icerikTurleri[turu];
  // The kind's table holds three text keys for each of the two families: page title, search title
  // and the note above the list. They are looked up in the translations below.
  const [baslik, aramaBasligi, mesaj] = aileler[isSessiz ? 'sessiz' : 'takip'];
  const yol = `v2/uyeler/icerikler/${isSessiz ? 'sessizeAlmalar' : 'takipler'}`;
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef);
  // A ref and not state, so switching one row off doesn't draw the whole list again.
  const birakilanlar = useRef(new Set<Sayi>());
  // Whoever is in the list after it was read anew is followed again.
  const [okuma, setOkuma] = useState(0);

  // Its own page may be open below, with a button for the same.
  const degisti = useNonReactiveCallback(({ id, seo_adi }: AramaIcerigi) => {
    // Reads the record anew by its id and seo_adi. Muting skips this.
    if (!isSessiz) void kayitOku(arama, sayfaUrl, { id, seo_adi });
  });
  const ekle = async (icerik: AramaIcerigi) => {
    const icerikId = icerik.id;
    const { getData, usteCikVeYenile } = listIslemRef.current ?? {};
    // The ids are compared as strings, so 4 from the search finds '4' in the list. The set is then
    // asked with the row's own id, since a Set would tell 4 from '4' and the button stored the
    // row's form.
    const satir = getData?.().find(({ id }) => String(id) === String(icerikId));
    // The request only flips: whoever adds what is there already would lose it.
    if (!satir?.id || birakilanlar.current.has(satir.id)) {
      // Awaited, so that the reload below reads the list after the change. Say 4 is listed: if it
      // is still followed nothing is sent, and if it was switched off this turns it on again.
      await istekGet(`${yol}/ekle`, { icerikId, turu }, { abortOnceki: false });
      degisti(icerik);
    }
    // Runs even when nothing was sent, so the member is taken to the top either way.
    usteCikVeYenile?.();
  };
  const renderItem = useCallback(
    ({ item }: RenderItemBilgisi) => {
      // The button's key joins the id and the reading: '4 1' becomes '4 2' after a reload. The
      // button looks into the set only when it mounts, so without a new key it would go on showing
      // its old state.
      const { id = '' } = item;
      const buton = (
        <IcerikTakipButon
          key={`${id} ${okuma}`}
          id={id}
          turu={turu}
          isSessiz={isSessiz}
          url={`${yol}/ekle`}
          birakilanlar={birakilanlar}
          onBasarili={() => degisti(item)}
          yenile={() => listIslemRef.current?.yenile?.()}
        />
      );
      return <IcerikSatiri turu={turu} item={item} buton={buton} />;
    },
    [turu, isSessiz, yol, okuma, degisti],
  );
  return (
    <Kap className="flex-1 bg-ana">
      <IcerikUstMenu
        baslik={m[baslik]}
        arama={arama}
        aramaBasligi={m[aramaBasligi]}
        onSecildi={ekle}
        yenile={() => listIslemRef.current?.yenile?.()}
      />
      <Liste
        url={`${yol}/liste?turu=${turu}`}
        renderItem={renderItem}
        listIslemRef={listIslemRef}
        onApiBasarili={({ sayfa }: ListeSonucu) => {
          // Later pages only add rows, and those switched off further up must still be known.
          if (sayfa !== 1) return;
          birakilanlar.current.clear();
          // Changes the keys, and renderItem with them, so the rows are drawn anew against the
          // emptied set.
          setOkuma((eski) => eski + 1);
        }}
        header={
          <Kap className="border border-cizgi rounded-3 bg-alinti mh-4 mv-3 p-4">
            <Yazi fontSize={14}>{m[mesaj]}</Yazi>
          </Kap>
        }
      />
    </Kap>
  );
}
