import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { goruntu } from '../../../device/picture/goruntu';
import { useCeviri } from '../../../lang/useCeviri';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { useGenislik, useYukseklik } from '../../../style/useWindowSizes';
import { useCaptureRef } from './useCaptureRef';

/** The view to capture; it may hold none yet. */
export type Cekilecek = RefObject<View | null>;

/** Runs once the photo library is open to the app. Whatever fails ends it without a word. */
async function izinle(setLoading: (loading: boolean) => void, islem: () => Promise<unknown>) {
  setLoading(true);
  try {
    if (await goruntu.izinAl()) await islem();
  } catch {
    // What was saved before stays saved.
  } finally {
    setLoading(false);
  }
}

/** Saves and shares views as pictures. Without a size, a view is taken for as large as the window. */
export function useEkranGoruntusuKaydet() {
  const capture = useCaptureRef();
  const mesajBilgi = useMesajBilgi();
  const { ekranGoruntusu } = useCeviri('ortak');
  const genislik = useGenislik();
  const yukseklik = useYukseklik();
  const [loading, setLoading] = useState(false);

  const cekipVer =
    (ver: (adres: string) => Promise<unknown>) => (gorunum: Cekilecek, w?: number, h?: number) =>
      izinle(setLoading, async () => {
        if (!gorunum.current) return;
        const adres = await capture(gorunum.current, w || genislik, h || yukseklik);
        if (adres) await ver(adres);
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
      await goruntu.paylas(adres);
    }),
  );
  const paylasInstagram = useNonReactiveCallback(cekipVer(goruntu.instagramHikaye));
  const paylasTwitter = useNonReactiveCallback(cekipVer(goruntu.twitter));

  /** Saves one view after the other, and gives the addresses of those that were saved. */
  const topluKaydet = useNonReactiveCallback(async (gorunumler: Cekilecek[]) => {
    const kaydedilenler: string[] = [];
    await izinle(setLoading, async () => {
      for (const { current } of gorunumler) {
        const adres = current && (await capture(current, genislik, yukseklik));
        // Told once, not for each view.
        if (adres === false) break;
        if (!adres) continue;
        await goruntu.kaydet(adres);
        kaydedilenler.push(adres);
      }
    });
    return kaydedilenler;
  });

  return { kaydet, paylas, paylasInstagram, paylasTwitter, topluKaydet, loading };
}
