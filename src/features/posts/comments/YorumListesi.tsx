import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { elleKaydirmayiDinle } from '../../../device/screen/elleKaydirma';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { Liste } from '../../../lists/Liste';
import { ListeBosGorunumu, ListeHatasi } from '../../../lists/ListeDurumlari';
import type {
  ListeCevabi,
  ListeRenderItem,
  ListeSatiri,
  ListIslemRef,
} from '../../../lists/listeTurleri';
import { YorumDuzenleyici } from './YorumDuzenleyici';
import { YorumYukleniyor } from './YorumYukleniyor';

type Props = {
  url: string;
  /** The request's own fields: another reference reads the rows anew. */
  apiPropsRef: RefObject<object>;
  header: ReactNode;
  /** How many rows the reader can expect. */
  sayi: number;
  /** Shown while no row is expected, but may come. */
  bekleyis: ReactNode;
  renderItem: ListeRenderItem;
  listIslemRef: ListIslemRef;
  onCevap: (cevap: ListeCevabi) => void;
  /** Done once, when the next page is drawn. */
  gelinceRef: RefObject<(() => void) | null>;
};

const EN_COK_ISKELET = 10;
// A slow phone needs the second.
const CIZIM_SURELERI = [50, 500];
const anahtar = ({ id }: ListeSatiri, sira: number) => String(id || sira);

const Iskeletler = ({ sayi }: { sayi: number }) =>
  Array.from({ length: sayi }, (_, sira) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <YorumYukleniyor key={sira} />
  ));

/** The comments of a post, or the replies of a comment. */
export function YorumListesi(p: Props) {
  const { sayi, listIslemRef, onCevap } = p;
  const { isMenuIci } = useAcilirMenuIsIc();
  const [hataVarMi, setHataVarMi] = useState(false);
  const bekleyenler = useRef<ReturnType<typeof setTimeout>[]>([]);
  // Who scrolls by hand is led nowhere.
  const birak = useNonReactiveCallback(() => {
    p.gelinceRef.current = null;
    for (const bekleyen of bekleyenler.current) clearTimeout(bekleyen);
  });
  useEffect(() => {
    const dinleme = elleKaydirmayiDinle(birak);
    return () => {
      dinleme();
      birak();
    };
  }, [birak]);
  return (
    <YorumDuzenleyici>
      <Liste
        url={p.url}
        apiPropsRef={p.apiPropsRef}
        header={p.header}
        renderItem={p.renderItem}
        satirlarKalir
        keyExtractor={anahtar}
        listIslemRef={listIslemRef}
        onYuklendi={() => {
          const gelince = p.gelinceRef.current;
          if (!gelince) return;
          birak();
          bekleyenler.current = CIZIM_SURELERI.map((ms) => setTimeout(gelince, ms));
        }}
        nativeOnScrollBeginDrag={birak}
        onApiSonuclandi={({ sonuclar }) => {
          setHataVarMi(!!sonuclar.hata);
          onCevap(sonuclar);
        }}
        bosRender={({ loading, hataMetni }) => {
          if (loading) {
            return sayi > 0 ? <Iskeletler sayi={Math.min(sayi, EN_COK_ISKELET)} /> : p.bekleyis;
          }
          if (!hataVarMi) return null;
          const yenidenDene = () => listIslemRef.current?.listeSifirla?.([], 'yenidenDene');
          // With nothing above it, the message has the page to itself.
          return p.header || isMenuIci ? (
            <ListeHatasi metin={hataMetni} yenidenDene={yenidenDene} />
          ) : (
            <ListeBosGorunumu loading={false} metin={hataMetni} yenidenDene={yenidenDene} />
          );
        }}
        noAnaliz
        keyboardShouldPersistTaps={platformBilgileri.androidP ? 'always' : 'handled'}
        keyboardDismissMode="none"
      />
    </YorumDuzenleyici>
  );
}
