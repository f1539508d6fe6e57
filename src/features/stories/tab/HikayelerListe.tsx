import type { Hikaye } from '../../../api/kayit/hikaye';
import { HizliAramaModal } from '../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useLinkHikaye } from '../../../nav/links/useLinkHikaye';
import { useNativeStickyContext } from '../../../nav/tabs/NativeStickyContext';
import { Filtre } from '../../../ui/filter/Filtre';
import { FiltrelerBase } from '../../../ui/filter/FiltrelerBase';
import { FILTRE_PAYI } from '../../../ui/filter/filtreOlculeri';
import { IkonMtAraBos, IkonMtAyarlarBos } from '../../../ui/icon/ikonlar';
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
