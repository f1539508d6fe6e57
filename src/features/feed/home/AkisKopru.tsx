/*
 * Renders the home feed list and joins it to what steers it. useAkisAyari decides when the first
 * request may go out and when the list starts over, while useYeniGonderiler supplies the scroll
 * and result handlers and says whether the button shows. The request body is built at the moment
 * it is read, and one shared ref lets AkisSayilar tell the list to refresh. In debug mode a
 * response can also bring variant names, which become filters above the posts.
 */
import { useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { gonderiDebugBox } from '../../../base/log/gonderiDebugBox';
import { sayisi } from '../../../base/sayisi';
import { Filtre } from '../../../forms/filter/Filtre';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { useSetParams } from '../../../links/page/useSetParams';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import { KuyrukRender } from '../../../media/queue/KuyrukRender';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { AkisKontrol } from './AkisKontrol';
import { AkisSayilar } from './AkisSayilar';
import { ilkAkisIstegi } from './akisIstegi';
import { useAkisAyari } from './useAkisAyari';
import { useAkisRenderItem } from './useAkisRenderItem';
import { useYeniGonderiler } from './useYeniGonderiler';

type TurlerProps = { turler: string[]; tur: string; setTur: (tur: string) => void };

/** The variants of the feed that testers can choose from. */
function AkisTurleri({ turler, tur, setTur }: TurlerProps) {
  const setParams = useSetParams();
  return (
    <FiltrelerBase>
      {turler.map((ad) => (
        <Filtre
          key={ad}
          baslik={ad}
          active={ad === tur}
          onPress={() => {
            // The parameter seeds the state on mount only, so setTur is what switches the feed
            // that is already open.
            setParams({ tur: ad }).onPress();
            setTur(ad);
          }}
        />
      ))}
    </FiltrelerBase>
  );
}

/** The posts that the service chose for the member. */
export function AkisKopru() {
  const sticky = useNativeStickyContext();
  const uyeDurum = useUyeDurum();
  const { bekle, degisim } = useAkisAyari();
  const turParami = useGetNavParam()<string | undefined>('tur');
  const debugMi = useSyncExternalStore(gonderiDebugBox.subscribe, gonderiDebugBox.get);
  // A parameter wins. Without one, or with an empty one, debug mode starts at 'cache' and everyone
  // else at ''. This is an initial value, so a later change of debugMi leaves the chosen variant
  // alone.
  const [tur, setTur] = useState(turParami || (debugMi ? 'cache' : ''));
  const [turler, setTurler] = useState<string[]>([]);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const renderItem = useAkisRenderItem();
  const { goster, ...islemler } = useYeniGonderiler();
  const apiPropsRef = useMemo(
    () => ({
      // A getter, so each read takes the book setting from uyeKutusu at that moment. A changed
      // setting alone keeps the same ref object; it is degisim that reports it to the list. In
      // debug mode with 'cache' and a setting of 3, the body is oneCikanMi '1', tur 'cache',
      // isVideolar 0, kitapAyari 3 and gonderiDebug '1'.
      get current() {
        const kitapAyari = sayisi(uyeKutusu.get().uye.akisKitapAyari);
        return { ...ilkAkisIstegi, tur, kitapAyari, ...(debugMi && { gonderiDebug: '1' }) };
      },
    }),
    [tur, debugMi],
  );
  return (
    <>
      {uyeDurum && <AkisKontrol />}
      <Liste
        {...sticky}
        {...islemler}
        url="akis"
        apiPropsRef={apiPropsRef}
        apiPropsDegisim={degisim}
        bekle={bekle}
        renderItem={renderItem}
        listIslemRef={listIslemRef}
        nativeCubukGizle
        onApiBasarili={({ sonuclar }: { sonuclar: ListeCevabi }) => {
          // A response without the array keeps the filters that are there.
          if (Array.isArray(sonuclar.turler)) setTurler(sonuclar.turler as string[]);
        }}
        header={
          <>
            {debugMi && turler.length > 0 && (
              <AkisTurleri turler={turler} tur={tur} setTur={setTur} />
            )}
            <KuyrukRender />
          </>
        }
      />
      <AkisSayilar listIslemRef={listIslemRef} goster={goster} buttonTop={sticky.nativeOffsetTop} />
    </>
  );
}
