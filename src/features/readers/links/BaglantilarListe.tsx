/*
 * Lists a reader's links and, for the reader and members with `anaYetki`, how often they were seen
 * and pressed. Mounting the list reports a showing to the service; the numbers are then fetched
 * only for those who may see them. Cached numbers fill the gap until the answer comes, and a new
 * answer replaces them in both the state and the cache.
 */
import { useEffect, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useCacheCek } from '../../../state/useCacheCek';
import { useCacheKaydet } from '../../../state/useCacheKaydet';
import { useUyeAnaYetki, useUyeId } from '../../../state/useUyeBilgileri';
import { IkonKilit, IkonLink } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { YaziYukleniyor } from '../../../ui/page/YaziYukleniyor';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { BaglantilarListeItem } from './BaglantilarListeItem';
import type { Baglanti } from './baglanti';

type BaglantiIstatistikleri = { gosterim?: Sayi; tiklama?: Sayi };
type Props = { liste: Baglanti[]; uyeId?: Sayi; setHiddenVisible: () => void };

/** How often the links were seen and pressed; asked for at each opening. */
function useBaglantiIstatistikleri(uyeId: Sayi | undefined, gorunurMu: boolean) {
  const apiV2Get = useApiV2Get();
  const cacheCek = useCacheCek();
  const cacheKaydet = useCacheKaydet();
  // One cache entry for each reader, so the numbers of one are not shown for another.
  const anahtar = `baglanstatis_${uyeId}`;
  // The function form makes React read the cache on the first render only, and someone who may not
  // see the numbers gets none from it.
  const [istatistikler, setIstatistikler] = useState(() =>
    gorunurMu ? (cacheCek(anahtar) as BaglantiIstatistikleri | undefined) : undefined,
  );
  // Starts true only where a request for numbers will follow; for others nothing would ever set it
  // back.
  const [loading, setLoading] = useState(gorunurMu);

  const acildi = useNonReactiveCallback(async () => {
    const istek = { data: { id: uyeId }, noMesaj: 1 };
    // Sent for every viewer and not awaited, so the request for the numbers need not wait for it.
    void apiV2Get({ ...istek, url: 'uyeler/baglantilar/gosterimEkle' });
    if (!gorunurMu) return;
    const cevap = await apiV2Get<ApiCevabi & { istatistikler?: BaglantiIstatistikleri | null }>({
      ...istek,
      url: 'uyeler/baglantilar/istatistikler',
    });
    // An answer without numbers leaves the cached ones on screen and in the cache; loading ends in
    // either case.
    if (cevap.istatistikler) {
      setIstatistikler(cevap.istatistikler);
      cacheKaydet(anahtar, cevap.istatistikler);
    }
    setLoading(false);
  });
  // `void` drops the promise, because an effect may return only a cleanup function or nothing.
  useEffect(() => void acildi(), [acildi]);
  return { istatistikler, loading };
}

/** All links of a reader. */
export function BaglantilarListe({ liste, uyeId, setHiddenVisible }: Props) {
  const ek = useEkMetin();
  const benimId = nu(useUyeId());
  const anaYetki = useUyeAnaYetki();
  // Both ids pass through `nu` so that they are compared in the same form. The test of `benimId`
  // comes first, as a visitor's absent id could otherwise equal an absent `uyeId` and count as the
  // owner.
  const gorunurMu = !!benimId && (benimId === nu(uyeId) || anaYetki);
  // Stands above the return for an empty list, as hooks must run on each render; a showing is
  // therefore reported even when there are no links.
  const { istatistikler, loading } = useBaglantiIstatistikleri(uyeId, gorunurMu);
  if (!liste.length) return <MesajYaz Ikon={IkonLink} baslik={ek('baglantiYok')} />;
  // The placeholder appears only while loading with nothing cached. If no numbers come at all, the
  // line is left out and just the note about who sees them remains.
  return (
    <AcilirMenuScroll contentClassName="ph-4 gap-2">
      {gorunurMu ? (
        <Kap className="flex-row items-center gap-3 bg-gri rounded-2 p-3">
          <Kap className="wh-8 flex-center">
            <IkonKilit />
          </Kap>
          <Kap className="flex-1">
            {loading && !istatistikler ? (
              <YaziYukleniyor fontSize={14} className="w-40" />
            ) : (
              !!istatistikler && (
                <Yazi fontSize={14}>
                  {ek('baglantiSayilari')(nu(istatistikler.gosterim), nu(istatistikler.tiklama))}
                </Yazi>
              )
            )}
            <Yazi silik fontSize={12}>
              {ek('istatistikleriSizGorursunuz')}
            </Yazi>
          </Kap>
        </Kap>
      ) : (
        <Kap className="h-2" />
      )}
      {liste.map((item, sira) => (
        <BaglantilarListeItem
          key={item.id}
          item={item}
          isIlk={!sira}
          setHiddenVisible={setHiddenVisible}
        />
      ))}
    </AcilirMenuScroll>
  );
}
