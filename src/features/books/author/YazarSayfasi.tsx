/*
 * Puts together an author's page around one list. useYazarIstegi turns the address into a request,
 * Liste sends it, and cevapGeldi takes the author and any warning out of the answer. Until then
 * the page shows what the link that led here already knew. Header, section menu, filters and
 * search box all travel inside the list's header, so they scroll with its rows.
 */
import { useMemo, useRef, useState } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { doluOgeler } from '../../../base/doluOgeler';
import { emptyObject } from '../../../base/emptyObject';
import { metni } from '../../../base/metni';
import { ListeAra } from '../../../forms/ListeAra';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { yazarDefaultBolum } from '../../../links/routes/varsayilanSiralamalar';
import { yazar_site_link } from '../../../links/routes/yazar_site_link';
import { useLinkYazar } from '../../../links/useLinkYazar';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import type { Yazar } from '../../../records/yazar';
import { Kap } from '../../../ui/Kap';
import { Menu } from '../../../ui/page/Menu';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useIcerikHeader } from '../../../ui/page/useIcerikHeader';
import { IcerikSagMenu } from '../page/menu/IcerikSagMenu';
import { SayfaUyarisi } from '../page/SayfaUyarisi';
import { Sayilar } from './Sayilar';
import { useYazarIstegi } from './useYazarIstegi';
import { useYazarRenderItem } from './useYazarRenderItem';
import { YazarFiltreler } from './YazarFiltreler';
import { YazarUst } from './YazarUst';

/**
 * The scroll offset beyond which the top bar takes over the name and picture: 30 still leaves it
 * empty, 31 fills it.
 */
const BASLIK_GORUNUR = 30;
/**
 * Milliseconds between scroll reports, about one frame at 60 a second.
 */
const HER_KARE = 16;

// The other sections hold books, which have barcodes.
const gonderiAramalari = {
  incelemeler: 'incelemelerdAra',
  videolar: 'videolardaAra',
  alintilar: 'alintilardaAra',
  iletiler: 'iletilerdeAra',
} as const;

type Cevap = ListeCevabi & { yazar?: Yazar | null; kritikHata?: string };

function useYazarMenu(turler: Yazar['turler']) {
  const m = useCeviri('bolumler');
  // The author's own kinds of work go between videos and reviews, so the menu grows once the
  // record brings them. Memoised, so it is rebuilt only when the texts or the kinds change.
  return useMemo(
    () => [
      { seo: yazarDefaultBolum, baslik: m['genel-bakis'] },
      { seo: 'videolar', baslik: m.videolar },
      ...doluOgeler(turler).map(({ seo, filtreBaslik }) => ({ seo, baslik: metni(filtreBaslik) })),
      { seo: 'incelemeler', baslik: m.incelemeler },
      { seo: 'alintilar', baslik: m.alintilar },
      { seo: 'iletiler', baslik: m.iletiler },
    ],
    [m, turler],
  );
}

/** An author, their works and all that readers have to say about them. */
export function YazarSayfasi() {
  const ortak = useCeviri('ortak');
  const verilen = useGetRouterCache('yazar/[seo_adi]');
  const { istek, yer, adresQ, setQ } = useYazarIstegi();
  const { bolum, seo_adi } = istek;
  const ilkYazar: Partial<Yazar> = verilen?.yazar ?? {};
  // The record from the link serves as the starting value and also fills in while the hook returns
  // undefined.
  const [gelen = ilkYazar, setYazar] = useGuncelKayit('yazar', ilkYazar);
  // Links to the page's sections need the name, also when no record has come.
  const yazar = useMemo(() => ({ ...gelen, seo_adi }), [gelen, seo_adi]);
  // Turns false with the first answer and is not set back here, so later answers do not bring the
  // placeholders back.
  const [loading, setLoading] = useState(true);
  const [uyari, setUyari] = useState('');
  const [kaydiMi, setKaydiMi] = useState(false);
  const listRef = useRef<unknown>(null);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  // Shaped like a ref but made anew whenever istek changes, so Liste receives a different object
  // for a different request and the same one otherwise.
  const apiPropsRef = useMemo(() => ({ current: istek }), [istek]);
  const yazarLinki = useLinkYazar();
  const menu = useYazarMenu(yazar.turler);
  const renderItem = useYazarRenderItem(yazar);

  // An answer without an author leaves the known record in place. A critical error's text goes
  // before the ordinary one, and an answer with neither clears an earlier warning.
  const cevapGeldi = ({ sonuclar }: { sonuclar: Cevap }) => {
    if (sonuclar.yazar) setYazar(sonuclar.yazar);
    setUyari(metni(sonuclar.kritikHata) || metni(sonuclar.hataMetni));
    setLoading(false);
  };

  // The service has said neither that the author exists nor that they don't.
  const bilinmiyorMu = !loading && !uyari && emptyObject(gelen);
  // When the author is unknown, name and figures are left out but the section menu stays.
  // Otherwise YazarUst would announce that the author was not found, which nobody has said.
  const { render, fadeAnim, nativeContentStyle2 } = useIcerikHeader({
    header: !bilinmiyorMu && (
      <>
        <YazarUst yazar={yazar} loading={loading} />
        <Sayilar yazar={yazar} loading={loading} />
      </>
    ),
    menu: <Menu menu={menu} seo={bolum} itemOnPress={(seo) => yazarLinki({ yazar, bolum: seo })} />,
    listRef,
    paramsBolum: bolum,
    defaultBolum: yazarDefaultBolum,
  });

  // Object.hasOwn rather than `in`, as bolum may be any string: 'toString' would be found on the
  // prototype. Undefined here means a section of books, which gives the search box its general
  // prompt and the barcode button.
  const gonderiAramasi = Object.hasOwn(gonderiAramalari, bolum)
    ? gonderiAramalari[bolum as keyof typeof gonderiAramalari]
    : undefined;
  // The page menu waits for the first answer. The search box is keyed by `yer`, so a change of it
  // mounts a fresh box with the request's own search text instead of keeping what was typed.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={kaydiMi ? yazar.adi || ortak.yazar : ''}
        resimAdresi={(kaydiMi && yazar.resim) || undefined}
        resimTuru="yazar"
        sagButon={
          !loading && (
            <IcerikSagMenu
              yazar={yazar}
              turu="yazarlar"
              icerikUrl={yazar_site_link({ yazar })}
              listIslemRef={listIslemRef}
            />
          )
        }
      />
      <Liste
        url="yazarCekV2"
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
            <YazarFiltreler bolum={bolum} yazar={yazar} s={istek.s} q={adresQ} />
            {bolum !== yazarDefaultBolum && (
              <ListeAra
                key={yer}
                value={istek.q}
                onValueChange={setQ}
                placeholder={ortak[gonderiAramasi ?? 'kitaplardaAra']}
                barcode={!gonderiAramasi}
                className="ph-4 pv-2"
              />
            )}
            <SayfaUyarisi>{uyari}</SayfaUyarisi>
          </>
        }
      />
    </Kap>
  );
}
