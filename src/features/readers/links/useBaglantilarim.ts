import { useEffect, useState } from 'react';
import { degisimGunlugu } from '../../../api/arayaGirenler';
import { useApiV2Get } from '../../../api/useApiGet';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { doluOgeler } from '../../../base/doluOgeler';
import { gidenIslem, gidenlerBitince } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useUyeId } from '../../../state/useUyeBilgileri';
import type { Baglanti } from './baglanti';

/** Every change answers with the whole list. */
export type BaglantiCevabi = ApiCevabi & { cek?: Baglanti[] | null };
/** Shows what a request makes of the list. `id`: the link that it changes or deletes; none when it adds one. */
export type BaglantiDegistir = (
  istek: Promise<BaglantiCevabi>,
  id?: Baglanti['id'],
) => Promise<BaglantiCevabi>;
const KAYIT = 'baglantilarim';
type Degisim = (liste: Baglanti[]) => Baglanti[];

const yoksa =
  (liste: Baglanti[]) =>
  ({ id }: Baglanti) =>
    !liste.some((baglanti) => baglanti.id === id);

/** The member's links, which their open profile follows. */
export function useBaglantilarim() {
  const uyeId = useUyeId();
  const apiV2Get = useApiV2Get();
  const apiV2Post = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const [liste, setListe] = useState<Baglanti[]>([]);
  const [loading, setLoading] = useState(true);
  const [hataliMi, setHataliMi] = useState(false);

  const [gunluk] = useState(degisimGunlugu<Baglanti[]>);

  /** Replies may cross: each knows only what the service had heard of when it answered. */
  const al = useNonReactiveCallback(
    async (istek: Promise<BaglantiCevabi>, degisim?: (gelen: Baglanti[]) => Degisim) => {
      const guncelle = gunluk.arayaGirenler();
      if (degisim) void gidenIslem(KAYIT, true, () => istek);
      const cevap = await istek;
      if (Array.isArray(cevap.cek)) {
        const gelen = doluOgeler(cevap.cek);
        if (degisim) gunluk.yaz(degisim(gelen));
        const yeni = guncelle(gelen);
        setListe(yeni);
        degisimYayinla('okur', { id: uyeId, baglantilar: yeni });
      }
      return cevap;
    },
  );
  const oku = (noMesaj = false) =>
    al(apiV2Get<BaglantiCevabi>({ url: 'uyeler/baglantilar/cek', data: { uyeId }, noMesaj }));
  const degistir = useNonReactiveCallback<BaglantiDegistir>(async (istek, id) => {
    const eskiler = liste;
    const cevap = await al(istek, (gelen) => {
      if (!id) {
        const eklenenler = gelen.filter(yoksa(eskiler));
        return (simdiki) => [...simdiki, ...eklenenler.filter(yoksa(simdiki))];
      }
      const kalan = gelen.filter((baglanti) => baglanti.id === id);
      return (simdiki) => simdiki.flatMap((baglanti) => (baglanti.id === id ? kalan : baglanti));
    });
    if (!cevap.cevapsiz) return cevap;
    // It may have been done all the same: the list tells, before a link is added twice.
    const okunan = await oku(true);
    return !id && okunan.cek?.some(yoksa(eskiler)) ? okunan : cevap;
  });
  const yukle = useNonReactiveCallback(async () => {
    setLoading(true);
    const { hata } = await oku();
    setHataliMi(!!hata);
    setLoading(false);
  });
  useEffect(() => {
    if (!uyeId) return;
    void yukle();
    // Sent from this page before it was left, and not in that reply yet.
    void gidenlerBitince(KAYIT)?.then(yukle);
  }, [uyeId, yukle]);

  /** Swaps two neighbours. */
  const tasi = async (sira: number, hedef: number) => {
    const [tasinan, digeri] = [liste[sira], liste[hedef]];
    if (!tasinan || !digeri) return;
    const yerler = new Map(liste.map(({ id }, yer) => [id, yer]))
      .set(tasinan.id, hedef)
      .set(digeri.id, sira);
    const yeri = ({ id }: Baglanti) => yerler.get(id) ?? yerler.size;
    const yerlestir = (id: Baglanti['id'], yeniSira: number) => {
      const data = { id, sira: yeniSira };
      const istek = apiV2Post<BaglantiCevabi>({ url: 'uyeler/baglantilar/siraDuzenle', data });
      return al(istek, () => (simdiki) => [...simdiki].sort((a, b) => yeri(a) - yeri(b)));
    };
    const cevaplar = await Promise.all([yerlestir(tasinan.id, hedef), yerlestir(digeri.id, sira)]);
    // Only one of them may have moved.
    if (cevaplar.some(({ hata }) => hata)) void yukle();
  };
  return { liste, loading, hataliMi, yukle: () => void yukle(), degistir, tasi };
}
