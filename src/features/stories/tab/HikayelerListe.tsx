/*
 * Shows the discovery list with a search button and a settings button as its header. It asks the
 * same address as `HikayeKategori`, but without a category. The sticky context of the tabs
 * supplies further props for the list, and `listIslemRef` connects the list with `useDonunceOku`.
 */
import { useRef } from 'react';
import { Filtre } from '../../../forms/filter/Filtre';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { FILTRE_PAYI } from '../../../forms/filter/filtreOlculeri';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikaye } from '../../../links/useLinkHikaye';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri } from '../../../lists/listeTurleri';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Hikaye } from '../../../records/hikaye';
import { IkonMtAraBos, IkonMtAyarlarBos } from '../../../ui/icon/ikonlar';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { HikayelerYetiskinMenu } from './HikayelerYetiskinMenu';

/**
 * `sadece` limits the search to stories, and the cast of the chosen result to `Hikaye` rests on
 * that. The settings button is missing for visitors, because `HikayelerYetiskinMenu` then returns
 * nothing, its children included.
 */
function Filtreler() {
  const { ara, hikayelerdeAra } = useCeviri('ortak');
  // The story is known only once a result is chosen, so its link is made at that moment and
  // pressed by code.
  const hikayeLinki = useLinkHikaye();
  return (
    <FiltrelerBase>
      <HizliAramaModal
        sadece="hikaye"
        ustMenuBaslik={hikayelerdeAra}
        accessTitle={hikayelerdeAra}
        onSecildi={(icerik) => hikayeLinki({ item: icerik as Partial<Hikaye> }).onPress()}
      >
        <Filtre Ikon={IkonMtAraBos} ikonArtiFontSize={3} baslik={ara} />
      </HizliAramaModal>
      <HikayelerYetiskinMenu hitSlop={FILTRE_PAYI}>
        <Filtre Ikon={IkonMtAyarlarBos} />
      </HikayelerYetiskinMenu>
    </FiltrelerBase>
  );
}

/** Stories to discover. */
export function HikayelerListe() {
  const renderItem = useListeRenderItem();
  // Spread last onto the list, so where a name occurs twice the value from here wins.
  const kaydirma = useNativeStickyContext();
  // Must be the same ref for the list and for `useDonunceOku`, or the hook would have no list to
  // work on.
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  // Back from a chapter, the cards tell how much is left and go on with the next one.
  useDonunceOku(listIslemRef);
  return (
    <Liste
      url="v2/hikayeler/kesfet/genelBakis"
      listIslemRef={listIslemRef}
      renderItem={renderItem}
      header={<Filtreler />}
      {...kaydirma}
    />
  );
}
