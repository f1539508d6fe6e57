/*
 * Draws the level page of one reader. A single hook brings all the data as one object, whose parts
 * go down to the level cards, the table of limits, the features and the numbered questions. The
 * early returns are ordered: waiting for the member's id, loading, no data, then the page, so
 * whatever follows them can rely on `veriler` being there.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import type { Sayi } from '../../../records/degerler';
import { useUyeId, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { Yazi } from '../../../ui/Yazi';
import { OkurlukOzellikleri } from './OkurlukOzellikleri';
import { SikiOkurlukItem } from './SikiOkurlukItem';
import { SikiOkurlukSinirlar } from './SikiOkurlukSinirlar';
import { useOkurlukVerileri } from './useOkurlukVerileri';

const Baslik = ({ children }: { children: string }) => (
  <Yazi fb fontSize={18} className="mt-6 mb-2">
    {children}
  </Yazi>
);

/** The levels of a reader: what each asks for and what it brings. */
export function SikiOkurluk() {
  const m = useCeviri('okurlar');
  const { yenidenDene } = useCeviri('ortak');
  const uyeId = useUyeId();
  const ziyaretciMi = useZiyaretciMi();
  const { id } = useGetParams<{ id: Sayi }>();
  // An id in the address wins over the member's own. The hook stands above the early returns
  // because React needs the same hooks in the same order on each render.
  const { loading, veriler, yukle } = useOkurlukVerileri(id || uyeId || '');
  // A member whom the service has not named yet would see a visitor's levels.
  if (!id && !uyeId && !ziyaretciMi) return <UyeBekleniyor />;
  if (loading) return <SayfaYukleniyor />;
  // Loading is over but nothing came. The button runs `yukle`, which turns `loading` on again, so
  // the page loader replaces this message during the new attempt.
  if (!veriler) {
    return (
      <Kap className="min-h-60vh">
        <MesajYaz butonBaslik={yenidenDene} butonOnPress={() => void yukle()} />
      </Kap>
    );
  }
  // The order here is the order on the page. A level that the answer lacks is skipped below, and
  // the title doubles as the React key.
  const seviyeler = [
    [m.yeniOkurluk, veriler.yeniKontroller],
    [m.okurluk, veriler.okurKontroller],
    [m.sikiOkurluk, veriler.sikiOkurluk],
  ] as const;
  return (
    <Kap className="p-4 pb-safe-xl">
      {seviyeler.map(
        ([baslik, seviye]) =>
          seviye && (
            <SikiOkurlukItem key={baslik} item={{ ...seviye, baslik }} verilerOkur={veriler.okur} />
          ),
      )}
      <SikiOkurlukSinirlar veriler={veriler} />
      <Baslik>{m.ozellikler}</Baslik>
      <OkurlukOzellikleri ozellikler={veriler.okurlukOzellikler} />
      <Baslik>{m.sikSorulanSorular}</Baslik>
      {doluOgeler(veriler.okurlukSSS).map(({ baslik, aciklama }, sira) => (
        <Kap key={baslik} className="bg-gri rounded-3 p-4 mb-3 gap-1">
          <Yazi fb>{`${sira + 1}. ${metni(baslik)} `}</Yazi>
          <Yazi>{aciklama}</Yazi>
        </Kap>
      ))}
    </Kap>
  );
}
