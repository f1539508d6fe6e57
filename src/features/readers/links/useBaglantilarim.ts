import { useEffect, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { doluOgeler } from '../../../base/doluOgeler';
import { objectEsitMi } from '../../../base/objectEsitMi';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useUyeId } from '../../../state/useUyeBilgileri';
import type { Baglanti } from './baglanti';

/** Every change answers with the whole list. */
export type BaglantiCevabi = ApiCevabi & { cek?: Baglanti[] | null };
/** Takes over the list of a reply that has one. */
export type BaglantiAyarla = (cevap: BaglantiCevabi) => void;

/** The member's links, which their open profile follows. */
export function useBaglantilarim() {
  const uyeId = useUyeId();
  const apiV2Get = useApiV2Get();
  const apiV2Post = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const [liste, setHam] = useState<Baglanti[]>([]);
  const [loading, setLoading] = useState(true);
  const [hataliMi, setHataliMi] = useState(false);

  const setListe = useNonReactiveCallback<BaglantiAyarla>(({ cek }) => {
    if (!Array.isArray(cek)) return;
    const yeni = doluOgeler(cek);
    setHam(yeni);
    degisimYayinla('okur', { id: uyeId, baglantilar: yeni });
  });
  const yukle = useNonReactiveCallback(async () => {
    setLoading(true);
    const cevap = await apiV2Get<BaglantiCevabi>({
      url: 'uyeler/baglantilar/cek',
      data: { uyeId },
    });
    setListe(cevap);
    setHataliMi(!!cevap.hata);
    setLoading(false);
  });
  useEffect(() => {
    if (uyeId) void yukle();
  }, [uyeId, yukle]);

  /** Swaps two neighbours. */
  const tasi = async (sira: number, hedef: number) => {
    const [tasinan, digeri] = [liste[sira], liste[hedef]];
    if (!tasinan || !digeri) return;
    const yerlestir = async (id: Baglanti['id'], yeniSira: number) => {
      const cevap = await apiV2Post<BaglantiCevabi>({
        url: 'uyeler/baglantilar/siraDuzenle',
        data: { id, sira: yeniSira },
      });
      setListe(cevap);
      return cevap.cek;
    };
    const [ilk, son] = await Promise.all([
      yerlestir(tasinan.id, hedef),
      yerlestir(digeri.id, sira),
    ]);
    // The reply that came last may hold the half-done order.
    if (!objectEsitMi(ilk, son)) void yukle();
  };
  return { liste, loading, hataliMi, yukle: () => void yukle(), setListe, tasi };
}
