/*
 * Builds a reader's page from a header and a list that depends on the chosen section and search
 * text. The record starts from what the caller or the router cache knows, and a list reply that
 * carries a reader replaces it, which in turn feeds the header, the rows and the next request.
 * Changes published elsewhere can make the list read again through `listIslemRef`. A reader marked
 * as spam is shown closed until the visitor chooses to go on.
 */
import { useMemo, useRef, useState } from 'react';
import { degisimOkur } from '../../api/degisimler';
import { useGetDataDegisimler } from '../../api/useGetDataDegisimler';
import { useGuncelKayit } from '../../api/useGuncelKayit';
import { keyler } from '../../base/config/keyler';
import { emptyObject } from '../../base/emptyObject';
import { nu } from '../../base/nu';
import { ListeAra } from '../../forms/ListeAra';
import { useCeviri } from '../../lang/useCeviri';
import { useGetRouterCache } from '../../links/page/useGetRouterCache';
import { Liste } from '../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../lists/listeTurleri';
import { useDonunceOku } from '../../lists/useDonunceOku';
import { uiKapakOlcusu } from '../../style/uiKapakOlcusu';
import { useGenislik } from '../../style/useWindowSizes';
import { Kap } from '../../ui/Kap';
import { KapaliProfil } from './profile/KapaliProfil';
import { ProfilBos } from './profile/ProfilBos';
import type { ProfilOkuru } from './profile/profilOkuru';
import { useBenMiyim } from './profile/useBenMiyim';
import { useOkurIstegi } from './profile/useOkurIstegi';
import { useOkurProfilHeader } from './profile/useOkurProfilHeader';
import { useUyeSayilari } from './profile/useUyeSayilari';
import { useOkurRenderItem } from './useOkurRenderItem';

// The sections that can be searched, and the text of their search box.
const aramalar = {
  '': 'profilde',
  incelemeler: 'incelemelerde',
  alintilar: 'alintilarda',
  iletiler: 'iletilerde',
} as const;

/**
 * One shared object, so that the fallback keeps its identity from draw to draw.
 */
const bosOkur: ProfilOkuru = {};

type Cevap = ListeCevabi & { okur?: ProfilOkuru | null };
type Props = {
  /** What is known of the reader before the first reply. */
  json?: { okur?: ProfilOkuru };
  ustMenuSolYok?: boolean;
  /** The member's own profile in the account tab. */
  isHesapSekmesi?: boolean;
};

/** A reader: who they are, what they have read and written. */
export function OkurSayfasi({ json, ustMenuSolYok = false, isHesapSekmesi = false }: Props) {
  const m = useCeviri('okurlar');
  const genislik = useGenislik();
  const verilen = useGetRouterCache('[id]');
  const [okur = bosOkur, setOkur] = useGuncelKayit<ProfilOkuru>(
    'okur',
    json?.okur ?? verilen?.okur ?? bosOkur,
  );
  // Until then only what a row or the member's own record knows is shown, and nothing told of the rest.
  const [tamMi, setTamMi] = useState(false);
  const [gelmediMi, setGelmediMi] = useState(false);
  // Both flags are false before the first reply, which means loading. A reply with a reader sets
  // `tamMi`, one without sets `gelmediMi`, and either ends it.
  const loading = !tamMi && !gelmediMi;
  const [yineDeGoster, setYineDeGoster] = useState(false);
  // The last refresh mark acted on. Nothing drawn depends on it, so a ref is enough.
  const sonYenileme = useRef<unknown>(undefined);
  const listRef = useRef<unknown>(null);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const { istek, setQ } = useOkurIstegi({ okur, isHesapSekmesi });
  // The wrapper is renewed together with `istek`, so the list gets a new prop when the request
  // changes and the same one on other redraws.
  const apiPropsRef = useMemo(() => ({ current: istek }), [istek]);
  const renderItem = useOkurRenderItem({ okur });
  const { bolum, q } = istek;
  const benMiyim = useBenMiyim(okur);
  // The own profile stays open while books are read and added elsewhere, or in a sheet over it.
  useDonunceOku(listIslemRef, isHesapSekmesi || benMiyim);
  useUyeSayilari(isHesapSekmesi);
  // One of the three signs is enough: a deleted reader, or a block in either direction.
  const engelDurumu = [okur.silinme, okur.engelledimMi, okur.beniEngelledi].some((isaret) =>
    nu(isaret),
  );

  useGetDataDegisimler(([turu, degisim]) => {
    if (turu !== 'okur') return;
    const [oldu, birlesen] = degisimOkur(degisim, okur);
    const yenileme = birlesen?.[keyler.okurIcerikYenileKey];
    // The same mark can arrive again with a later change to this reader. Without the comparison,
    // each such change would read the whole list anew. A change that does not concern this reader
    // ends here as well.
    if (!oldu || !yenileme || yenileme === sonYenileme.current) return;
    sonYenileme.current = yenileme;
    listIslemRef.current?.yenile?.();
  });
  const cevapGeldi = ({ sonuclar }: { sonuclar: Cevap }) => {
    const geldiMi = !emptyObject(sonuclar.okur);
    if (geldiMi) setOkur(sonuclar.okur as ProfilOkuru);
    // Once complete, the record stays complete: a later reply without a reader sets `gelmediMi`
    // but leaves both `tamMi` and the shown record alone.
    setTamMi(tamMi || geldiMi);
    setGelmediMi(!geldiMi);
  };

  const { render, ustCubuk, fadeAnim, nativeContentStyle2 } = useOkurProfilHeader({
    okur,
    loading,
    tamMi,
    engelDurumu,
    isHesapSekmesi,
    ustMenuSolYok,
    listRef,
    listIslemRef,
  });

  // Stands below the hooks, whose order must not differ between the closed and the open page. The
  // choice to go on lives in this component's state, so a newly mounted page asks again.
  if (nu(okur.isSpam) && !yineDeGoster) {
    return (
      <KapaliProfil
        okur={okur}
        ustMenuSolYok={ustMenuSolYok}
        devamEt={() => setYineDeGoster(true)}
      />
    );
  }
  return (
    <Kap className="flex-1 bg-ana">
      {ustCubuk}
      <Liste
        url="okurCekV2"
        apiPropsRef={apiPropsRef}
        onApiSonuclandi={cevapGeldi}
        renderItem={renderItem}
        listRef={listRef}
        listIslemRef={listIslemRef}
        nativeListe="animatedFlashlist"
        nativeAramali
        animatedVal={fadeAnim}
        nativeContentStyle2={nativeContentStyle2}
        scrollEventThrottle={16}
        nativeYenileniyorOffsetTop={genislik * uiKapakOlcusu}
        bosRender={(durum) => (
          <ProfilBos
            {...durum}
            gizliMi={!gelmediMi && !!okur.id && !nu(okur.isGorunur)}
            yenidenDene={() => {
              // Puts the page back into loading if no full record has come yet, so the empty view
              // does not go on showing the failure during the new attempt.
              setGelmediMi(false);
              durum.yenidenDene();
            }}
          />
        )}
        header={
          <>
            {render}
            {Object.hasOwn(aramalar, bolum) && !!nu(okur.isGorunur) && (
              <ListeAra
                key={bolum}
                value={q ?? ''}
                onValueChange={setQ}
                placeholder={m[aramalar[bolum as keyof typeof aramalar]]}
                className="ph-4 pv-2"
              />
            )}
          </>
        }
      />
    </Kap>
  );
}
