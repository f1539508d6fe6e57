/*
 * Shows the member's notifications, and under another address their new followers, with one list
 * serving both. The address and its filter decide what is requested, which title and empty text
 * appear, and whether there is a header. Responses also carry the filters and the followers row,
 * which are kept in state above the list. A first page makes the member's record be read again,
 * and only after that may the button for newer notifications show. Visitors get an invitation to
 * log in instead.
 */
import { useMemo, useRef, useState } from 'react';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { Filtre } from '../../../forms/filter/Filtre';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { useSayfaConvertedSabit } from '../../../links/page/useSayfaConvertedSabit';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import { useUyeBilgileriYenile, useUyeSec } from '../../../state/useUyeBilgileri';
import {
  IkonDongu,
  IkonMtBildirimlerBos,
  IkonMtKisiEkleBos,
  IkonMtSorunBildirBos,
} from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { ScrollButton } from '../../../ui/page/ScrollButton';
import { UstMenu } from '../../../ui/page/UstMenu';
import { BildirimTakiplerItem } from './BildirimTakiplerItem';
import type { BildirimTakiplerKaydi } from './bildirim';
import { useBildirimlerRenderItem } from './useBildirimlerRenderItem';

type BildirimFiltresi = { seo?: string; baslik?: string };
/**
 * What a response brings for the space above the list, besides its rows. Either part may be
 * absent.
 */
type Ust = { filtreler?: BildirimFiltresi[]; takiplerItem?: BildirimTakiplerKaydi };

/**
 * Filters with an empty text of their own; the values are keys of the translations.
 */
const bosYazilari = {
  bahsetmeler: 'bosBahsetmeler',
  takipEttiklerinizden: 'bosTakipEttiklerinizden',
  yorumlar: 'bosYorumlar',
} as const;

type FiltrelerProps = { filtreler: BildirimFiltresi[]; filtre: string };

/**
 * An entry without a seo counts as '', so it is active when no filter is set and leads to the
 * plain address.
 */
function BildirimFiltreleri({ filtreler, filtre }: FiltrelerProps) {
  const link = useLinkDynamic();
  return (
    <FiltrelerBase>
      {filtreler.map(({ seo = '', baslik }) => (
        <Filtre
          key={seo}
          baslik={baslik}
          active={seo === filtre}
          // Without a name in it, the open page would keep its old filter.
          onPress={
            seo
              ? link('bildirimler/[filtre]', { filtre: seo })
              : link('bildirimler', { filtre: '' })
          }
        />
      ))}
    </FiltrelerBase>
  );
}

/** What happened around the member. */
export function Bildirimler() {
  const m = useCeviri('bildirimler');
  const { okurlar } = useCeviri('ortak');
  const link = useLinkDynamic();
  const takiplerMi = useSayfaConvertedSabit() === 'bildirimler/takipler';
  // Always a string, '' when no filter is given, so it can be compared with a filter's seo.
  const filtre = String(useGetNavParam()('filtre', ''));
  const ziyaretciMi = useUyeSec((durum) => durum.ziyaretciMi);
  const gizliMi = useUyeSec(({ uye }) => !!nu(uye.isGizli));
  const yeniSayisi = useUyeSec(({ uye }) => nu(uye.bBSayisi));
  // Members with anaYetki, and everyone in a beta build, get the buttons for refreshing and for
  // showing the raw records.
  const ayiklanirMi = useUyeSec(({ uye }) => !!uye.anaYetki) || derlemeBilgileri.beta;
  const uyeYenile = useUyeBilgileriYenile();
  const [debugOpen, setDebugOpen] = useState(false);
  const [ust, setUst] = useState<Ust>();
  // Until it has been read anew, the count is of what the list shows by now.
  const [sayiTazeMi, setSayiTazeMi] = useState(false);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const renderItem = useBildirimlerRenderItem(debugOpen);
  // The followers page is the same request with a fixed filter, 'takipler'. Elsewhere it is the
  // filter of the address, with '' for everything.
  const istenen = takiplerMi ? 'takipler' : filtre;
  // A new object comes only with another filter, so other redraws, such as opening the debug view,
  // do not look like a new request.
  const apiPropsRef = useMemo(() => ({ current: { filtre: istenen } }), [istenen]);

  // A member with a closed account has to approve followers, so the page speaks of requests and
  // not of new followers.
  const takipBasligi = gizliMi ? m.sayfaTakipIstekleri : m.sayfaYeniTakipciler;
  const baslik = takiplerMi ? takipBasligi : m.sayfa;
  // Stands after the hooks, which must run in the same order on each render. The list is not
  // mounted for a visitor, so it asks for nothing.
  if (ziyaretciMi) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={baslik} />
        <MesajYazGirisYap baslik={baslik} IkonR={IkonMtBildirimlerBos} bilgi={m.aciklama} />
      </Kap>
    );
  }
  const takipBosu = gizliMi ? m.bosTakipIstekleriGizli : m.bosTakipIstekleri;
  // The filter comes from the address and can be any text. 'yorumlar' finds its own message, while
  // an unknown word, or an inherited name such as 'constructor', gets the general one.
  const genelBos = Object.hasOwn(bosYazilari, filtre)
    ? m[bosYazilari[filtre as keyof typeof bosYazilari]]
    : m.bosGenel;
  // Does nothing while the list has not filled the ref.
  const yenile = () => listIslemRef.current?.usteCikVeYenile?.();
  const filtreler = doluOgeler(ust?.filtreler);
  // The button at the bottom needs a count above 0, a count read since the last first page, and
  // the unfiltered list. On the followers page istenen is 'takipler', so it does not appear there.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={baslik}
        sagButon={
          <Kap className="flex-row">
            {ayiklanirMi && (
              <>
                <HeaderButon IkonComponent={IkonDongu} ikonFontSize={16} onPress={yenile} />
                <HeaderButon
                  IkonComponent={IkonMtSorunBildirBos}
                  ikonFontSize={24}
                  onPress={() => setDebugOpen(!debugOpen)}
                />
              </>
            )}
            <HeaderButon
              IkonComponent={IkonMtKisiEkleBos}
              ikonFontSize={24}
              accessTitle={okurlar}
              onPress={link('okurlar')}
            />
          </Kap>
        }
      />
      <Liste
        url="bildirimler"
        apiPropsRef={apiPropsRef}
        renderItem={renderItem}
        listIslemRef={listIslemRef}
        veriYokMetni={takiplerMi ? takipBosu : genelBos}
        onApiBasarili={({ sonuclar, sayfa }: { sonuclar: ListeCevabi & Ust; sayfa: number }) => {
          // Only a first page means that the member has seen the newest entries; further pages
          // leave the count alone.
          if (nu(sayfa) === 1) {
            // Turned off before the record is asked for, so the old count cannot bring the button
            // back while the new one is on its way.
            setSayiTazeMi(false);
            // Promise.resolve accepts a plain value as well as a promise, so the count is released
            // in either case.
            void Promise.resolve(uyeYenile('bildirimler')).then(() => setSayiTazeMi(true));
          }
          // A part that a response leaves out keeps its last value, so loading page 2 does not
          // remove the filters. An empty array is a value and does replace them.
          setUst((eski) => ({
            filtreler: sonuclar.filtreler ?? eski?.filtreler,
            takiplerItem: sonuclar.takiplerItem ?? eski?.takiplerItem,
          }));
        }}
        header={
          takiplerMi ? undefined : (
            <>
              {filtreler.length > 0 && <BildirimFiltreleri filtreler={filtreler} filtre={filtre} />}
              {!!ust?.takiplerItem?.yazi && !filtre && (
                <BildirimTakiplerItem veri={ust.takiplerItem} />
              )}
            </>
          )
        }
      />
      {yeniSayisi > 0 && sayiTazeMi && !istenen && (
        <ScrollButton isBottom baslik={m.butonYeniBildirim(yeniSayisi)} onPress={yenile} />
      )}
    </Kap>
  );
}
