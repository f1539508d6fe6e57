/*
 * Shows a book's page as one list whose header holds the book, the section menu, the filters, the
 * search box and any warning. The request from useKitapIstegi goes to Liste, and cevapGeldi takes
 * the answer and updates the record, shops, warning and loading flag that the header is drawn
 * from. A record left in the router cache fills the page before an answer comes. The header hook
 * and the list share listRef, while the right-hand menu is given listIslemRef to reach the list.
 */
import { useMemo, useRef, useState } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useSetKitapDegisim } from '../../../api/useSetKitapDegisim';
import { emptyObject } from '../../../base/emptyObject';
import { ListeAra } from '../../../forms/ListeAra';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { kitap_site_link } from '../../../links/routes/kitap_site_link';
import { kitapDefaultBolum } from '../../../links/routes/varsayilanSiralamalar';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import type { Kitap } from '../../../records/kitap';
import { Kap } from '../../../ui/Kap';
import { Menu } from '../../../ui/page/Menu';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useIcerikHeader } from '../../../ui/page/useIcerikHeader';
import { KitapFiltreler } from './header/KitapFiltreler';
import { KitapFiltreMagazalar, type MagazaFiltresi } from './header/KitapFiltreMagazalar';
import { KitapFiyatlarHeader } from './header/KitapFiyatlarHeader';
import { KitapUst } from './header/KitapUst';
import { useKitapMenu } from './header/useKitapMenu';
import { IcerikSagMenu } from './menu/IcerikSagMenu';
import { SayfaUyarisi } from './SayfaUyarisi';
import { useKitapIstegi } from './useKitapIstegi';
import { useKitapRenderItem } from './useKitapRenderItem';

const BASLIK_GORUNUR = 30;
const HER_KARE = 4;

/**
 * Sections drawn without KitapFiltreler. Of these, 'fiyatlar' gets KitapFiltreMagazalar in its
 * place.
 */
const filtresizler = new Set(['genel-bakis', 'digerBaskilar', 'fiyatlar', 'benzerKitaplar']);
// The text of the search box, and whether a barcode can be read into it.
const aramalar = {
  incelemeler: false,
  alintilar: false,
  iletiler: false,
  fiyatlar: true,
  digerBaskilar: true,
} as const;

type Cevap = ListeCevabi & { kitap?: Kitap | null; magazalar?: MagazaFiltresi[] | null };

/** A book and all that readers have to say about it. */
export function KitapSayfasi() {
  const { kitap: kitapAdi } = useCeviri('icerikler');
  const aramaYazilari = useCeviri('kitaplar');
  const verilen = useGetRouterCache('kitap/[idSeo]');
  const { istek, yer, setQ } = useKitapIstegi();
  const { bolum, q } = istek;
  // The record that came with the link, if there was one. The empty object lets fields be read
  // without null checks, and is also what the emptyObject test below looks for.
  const ilkKitap: Partial<Kitap> = verilen?.kitap ?? {};
  const [kitap = ilkKitap, setKitap] = useGuncelKayit('kitap', ilkKitap);
  // Starts true and is set to false by the first answer. Nothing sets it back, so a change of
  // section on the mounted page doesn't hide the right-hand menu again.
  const [loading, setLoading] = useState(true);
  const [magazalar, setMagazalar] = useState<MagazaFiltresi[]>([]);
  const [uyari, setUyari] = useState('');
  // Set on each scroll event, but as a boolean it makes the page render again only when the
  // threshold is crossed, not at every step of the scroll.
  const [kaydiMi, setKaydiMi] = useState(false);
  const listRef = useRef<unknown>(null);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  // The list reads its request through a ref object. Memoising on istek gives a new object when
  // the request changes and the same one on other renders, such as those caused by scrolling.
  const apiPropsRef = useMemo(() => ({ current: istek }), [istek]);
  const setKitapDegisim = useSetKitapDegisim();
  const kitapLinki = useLinkKitap();
  const menu = useKitapMenu();
  const renderItem = useKitapRenderItem(kitap, bolum);

  const cevapGeldi = ({ sonuclar }: { sonuclar: Cevap }) => {
    // An answer without a book leaves the record alone, so what is already on the page stays
    // there.
    if (sonuclar.kitap) {
      setKitap(sonuclar.kitap);
      setKitapDegisim(sonuclar.kitap);
    }
    // An answer without an array keeps the shops from before, while an empty array clears them.
    if (Array.isArray(sonuclar.magazalar)) setMagazalar(sonuclar.magazalar);
    // The book's own critical error comes before the message of the answer as a whole. With
    // neither, the empty string removes a warning left by an earlier answer.
    setUyari(sonuclar.kitap?.kritikHata || sonuclar.hataMetni || '');
    setLoading(false);
  };

  // The service has said neither that the book exists nor that it doesn't.
  const bilinmiyorMu = !loading && !uyari && emptyObject(kitap);
  // KitapUst is left out only once an answer has come with no warning and the record is still
  // empty; while loading it is drawn even for an empty record. The menu is passed in either case,
  // so the sections can still be reached.
  const { render, fadeAnim, nativeContentStyle2 } = useIcerikHeader({
    header: !bilinmiyorMu && <KitapUst kitap={kitap} loading={loading} />,
    menu: (
      <Menu
        menu={menu}
        seo={bolum}
        itemOnPress={(seo) =>
          kitapLinki({ kitap, id: istek.id, seo_adi: kitap.seo_adi, bolum: seo })
        }
      />
    ),
    listRef,
    paramsBolum: bolum,
    defaultBolum: kitapDefaultBolum,
  });

  const { adi, resim } = kitap;
  // The bar stays blank while the book's name can be read in the header. At a scroll of 30 it is
  // still blank, and at 31 it shows the name and the cover. If the name isn't known, the bar shows
  // the general title at any scroll.
  const basligi = kaydiMi ? { baslik: adi, resimAdresi: resim ?? undefined } : { baslik: '' };
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        {...(adi ? basligi : { baslik: kitapAdi })}
        resimTuru="kitap"
        sagButon={
          loading ? undefined : (
            <IcerikSagMenu
              kitap={kitap}
              turu="kitaplar"
              icerikUrl={kitap_site_link({ kitap })}
              listIslemRef={listIslemRef}
            />
          )
        }
      />
      <Liste
        url="kitapCek"
        apiPropsRef={apiPropsRef}
        onApiSonuclandi={cevapGeldi}
        renderItem={renderItem}
        listRef={listRef}
        listIslemRef={listIslemRef}
        nativeListe="animatedFlashlist"
        animatedVal={fadeAnim}
        nativeContentStyle2={nativeContentStyle2}
        scrollEventThrottle={HER_KARE}
        onScroll={(y) => setKaydiMi(y > BASLIK_GORUNUR)}
        header={
          <>
            {render}
            {!filtresizler.has(bolum) && (
              <KitapFiltreler bolum={bolum} params={istek} kitap={kitap} />
            )}
            {bolum === 'fiyatlar' && (
              <KitapFiltreMagazalar kitap={kitap} magazalar={magazalar} params={istek} />
            )}
            {Object.hasOwn(aramalar, bolum) && (
              <ListeAra
                key={yer}
                value={q}
                onValueChange={setQ}
                placeholder={aramaYazilari[bolum as keyof typeof aramalar]}
                barcode={aramalar[bolum as keyof typeof aramalar]}
                className="ph-4 pv-2"
              />
            )}
            {bolum === 'fiyatlar' && <KitapFiyatlarHeader />}
            <SayfaUyarisi>{uyari}</SayfaUyarisi>
          </>
        }
      />
    </Kap>
  );
}
