import { Filtre } from '../../../forms/filter/Filtre';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { FILTRE_PAYI } from '../../../forms/filter/filtreOlculeri';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikaye } from '../../../links/useLinkHikaye';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Hikaye } from '../../../records/hikaye';
import { IkonMtAraBos, IkonMtAyarlarBos } from '../../../ui/icon/ikonlar';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { HikayelerYetiskinMenu } from './HikayelerYetiskinMenu';

function Filtreler() {
  const { ara, hikayelerdeAra } = useCeviri('ortak');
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
  const kaydirma = useNativeStickyContext();
  return (
    <Liste
      url="v2/hikayeler/kesfet/genelBakis"
      renderItem={renderItem}
      header={<Filtreler />}
      {...kaydirma}
    />
  );
}
