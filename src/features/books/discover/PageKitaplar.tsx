/*
 * Loads the ready-made lists in one request and shows them one kind at a time, with a row of
 * filters to switch between kinds. The answer holds the lists of all four kinds, so switching
 * needs no new request. The kind starts from the page's address and can then be changed in place,
 * and the genres appear under the lists of books alone. While there is no answer, a loader or a
 * message that retries when pressed takes the place of the lists.
 */
import { useEffect, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { emptyArray } from '../../../base/emptyArray';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Filtre } from '../../../forms/filter/Filtre';
import { useCeviri } from '../../../lang/useCeviri';
import { useSayfa } from '../../../links/page/useSayfa';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useSetNativeAltTabDefaults } from '../../../ui/tabs/useNativeAltTabDefaults';
import { type KesfetTuru, type KitapListeleriCevabi, kesfetTurleri } from '../kitapListeleri';
import { KitapTurleri } from './KitapTurleri';
import { ListeKarti } from './ListeKarti';

/**
 * Tile colour of the first list of each kind. Later lists count up from it, so the third list of
 * authors gets 2 + 4 = 6.
 */
const ilkRenkler: Record<KesfetTuru, number> = {
  kitaplar: 2,
  yazarlar: 4,
  dergiler: 6,
  cevirmenler: 8,
};

// Two rows of genres, in points.
const IKI_SIRA_TUR = 150;

/**
 * A page name that isn't one of the four kinds falls back to 'kitaplar'. Returning the element
 * found in the tuple, not the argument, gives the result its narrow type without a cast.
 */
const sayfaTuru = (sayfa: unknown) => kesfetTurleri.find((turu) => turu === sayfa) ?? 'kitaplar';

/** The kind that the page's address names, until another is chosen on the page. */
function useKesfetTuru() {
  const sayfa = useSayfa();
  // The choice is kept together with the address it was made at, so that a later change of address
  // can be noticed.
  const [secim, setSecim] = useState({ sayfa, turu: sayfaTuru(sayfa) });
  // Setting state while rendering makes React run this component again before its children are
  // drawn, so the old kind doesn't flash up. The condition is what ends the repetition, since the
  // stored sayfa then equals the current one. A kind chosen by hand lasts until useSayfa returns
  // something else.
  if (secim.sayfa !== sayfa) setSecim({ sayfa, turu: sayfaTuru(sayfa) });
  return [secim.turu, (turu: KesfetTuru) => setSecim({ sayfa, turu })] as const;
}

function Icerik({ veri }: { veri: KitapListeleriCevabi }) {
  const m = useCeviri('bolumler');
  const { populerBilgi } = useCeviri('kitaplar');
  const [secili, setTuru] = useKesfetTuru();
  return (
    <CrossContentBase alanAlti={IKI_SIRA_TUR}>
      <BilgiKutusuV2 baslik={populerBilgi.baslik}>{populerBilgi.bilgi}</BilgiKutusuV2>
      <Kap className="flex-row bg-gri rounded-2 p-1 mh-4 mt-4">
        {kesfetTurleri.map((turu) => (
          <Filtre
            key={turu}
            tekSatir
            baslik={m[turu]}
            className="grow-1 ph-0_5"
            forceColor={turu === secili ? 'siyah' : 'silik'}
            forceBgColor={turu === secili ? 'bg-beyaz' : 'bg-transparent'}
            onPress={() => setTuru(turu)}
          />
        ))}
      </Kap>
      <BaslikV2>{m.listeler}</BaslikV2>
      {doluOgeler(veri[secili]).map((liste, sira) => (
        <ListeKarti
          key={`${secili} ${liste.liste}`}
          liste={liste}
          renkSirasi={sira + ilkRenkler[secili]}
        />
      ))}
      {secili === 'kitaplar' && (
        <>
          <BaslikV2>{m['kitap-turleri']}</BaslikV2>
          <KitapTurleri turler={doluOgeler(veri.kitapTurleri)} />
        </>
      )}
    </CrossContentBase>
  );
}

/** Ready-made lists of books, authors, magazines and translators. */
export function PageKitaplar() {
  useSetNativeAltTabDefaults('KitaplarUst');
  const { kesfet } = useCeviri('bolumler');
  const istekGet = useIstekGet();
  // Holds one of three states: undefined while loading, null when there is nothing to show, or the
  // answer itself. The render below tests for each, so null and undefined can't be swapped.
  const [veri, setVeri] = useState<KitapListeleriCevabi | null>();
  const oku = useNonReactiveCallback(async () => {
    // On a retry this replaces the message with the loader; on the first run the state is already
    // undefined.
    setVeri(undefined);
    const { _sonuc } = await istekGet<KitapListeleriCevabi>('v2/kesfet/kitapListeleri');
    // The list of books stands for the whole answer: if emptyArray reports it as empty, the
    // message appears even when other kinds have lists.
    setVeri(_sonuc && !emptyArray(_sonuc.kitaplar) ? _sonuc : null);
  });
  // An effect may return nothing but a cleanup function, so void drops the promise that oku
  // returns.
  useEffect(() => void oku(), [oku]);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={kesfet} />
      {veri && <Icerik veri={veri} />}
      {veri === null && <SayfaMesaj mesajOnPress={() => void oku()} />}
      {veri === undefined && <Yukleniyor />}
    </Kap>
  );
}
