import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { goruntu } from '../../../device/picture/goruntu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesaj } from '../../../state/message/useMesaj';
import { useGenislik, useYukseklik } from '../../../style/useWindowSizes';
import { useCaptureRef } from './useCaptureRef';

/** The view to capture; it may hold none yet. */
export type Cekilecek = RefObject<View | null>;

// Other apps tell of a share that was called off as of a failure.
const sessiz = (paylasim: Promise<unknown>) => paylasim.catch(() => {});

/** Saves and shares views as pictures. Without a size, a view is taken for as large as the window. */
export function useEkranGoruntusuKaydet() {
  const capture = useCaptureRef();
  const { mesajBilgi, mesajHata } = useMesaj();
  const { ekranGoruntusu, birHataOlustu } = useCeviri('ortak');
  const ek = useEkMetin();
  const genislik = useGenislik();
  const yukseklik = useYukseklik();
  const [loading, setLoading] = useState(false);

  /** Runs once the photo library is open to the app. */
  const izinle = async (islem: () => Promise<unknown>) => {
    setLoading(true);
    try {
      if (await goruntu.izinAl()) await islem();
      else mesajHata(ek('fotografIzniYok'));
    } catch {
      // What was saved before stays saved.
      mesajHata(birHataOlustu);
    } finally {
      setLoading(false);
    }
  };
  const cekipVer =
    (ver: (adres: string) => Promise<unknown>) => (gorunum: Cekilecek, w?: number, h?: number) =>
      izinle(async () => {
        if (!gorunum.current) return;
        const adres = await capture(gorunum.current, w || genislik, h || yukseklik);
        if (adres) await ver(adres);
        else if (adres !== false) mesajHata(birHataOlustu);
      });

  const kaydet = useNonReactiveCallback(async (gorunum: Cekilecek, w?: number, h?: number) => {
    let kaydedilen: string | undefined;
    await cekipVer(async (adres) => {
      await goruntu.kaydet(adres);
      mesajBilgi(ekranGoruntusu.kitapliginaKaydedildi);
      kaydedilen = adres;
    })(gorunum, w, h);
    return kaydedilen;
  });
  const paylas = useNonReactiveCallback(
    cekipVer(async (adres) => {
      await goruntu.kaydet(adres);
      await sessiz(goruntu.paylas(adres));
    }),
  );
  const paylasInstagram = useNonReactiveCallback(
    cekipVer((adres) => sessiz(goruntu.instagramHikaye(adres))),
  );
  const paylasTwitter = useNonReactiveCallback(cekipVer((adres) => sessiz(goruntu.twitter(adres))));

  /** Saves one view after the other, and gives the addresses of those that were saved. */
  const topluKaydet = useNonReactiveCallback(async (gorunumler: Cekilecek[]) => {
    const kaydedilenler: string[] = [];
    await izinle(async () => {
      let eksikMi = false;
      for (const { current } of gorunumler) {
        if (!current) continue;
        const adres = await capture(current, genislik, yukseklik);
        // Told once, not for each view.
        if (adres === false) return;
        if (adres) {
          await goruntu.kaydet(adres);
          kaydedilenler.push(adres);
        } else eksikMi = true;
      }
      if (eksikMi) mesajHata(birHataOlustu);
    });
    return kaydedilenler;
  });

  return { kaydet, paylas, paylasInstagram, paylasTwitter, topluKaydet, loading };
}
