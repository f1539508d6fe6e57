/*
 * Fetches the reasons from the given path and keeps them as a single state object that
 * NedenListesi draws. Loading starts on mount, and the returned yukle lets the member try again
 * after a failure.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';

/** A reason to report a post or a reader for. */
export type SikayetNedeni = { id?: Sayi; baslik?: string; bilgi?: string };

/**
 * While yukleniyor is false, a missing nedenler means that there is nothing to list, with or
 * without a message.
 */
type Durum = { yukleniyor: boolean; hataMesaji?: string; nedenler?: SikayetNedeni[] };
type Cevap = ApiCevabi & { nedenler?: SikayetNedeni[] | null };

/** Loads the reasons; the screen closes when the service refuses without a word. */
export function useBildirmeNedenleri(yol: string, id: unknown) {
  const apiGet = useApiGet();
  const ekraniBitir = useEkraniBitir();
  const [durum, setDurum] = useState<Durum>({ yukleniyor: true });

  const yukle = useNonReactiveCallback(async () => {
    // Replaces the whole state, so an earlier message or list is gone while a new attempt runs.
    setDurum({ yukleniyor: true });
    // A missing id is sent as an empty value, "?id=", and not as the word "undefined".
    const cevap = await apiGet<Cevap>(`${yol}?id=${encodeURIComponent(String(id ?? ''))}`);
    if (cevap.hata) {
      // The state stays at loading here, so no empty message flashes up before the screen closes.
      if (!cevap.hataMesaji) return ekraniBitir({ kapanan: 1 });
      return setDurum({ yukleniyor: false, hataMesaji: cevap.hataMesaji });
    }
    const { nedenler } = cevap;
    setDurum({ yukleniyor: false, nedenler: nedenler ? doluOgeler(nedenler) : undefined });
  });
  // The void matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void yukle(), [yukle]);
  return { ...durum, yukle };
}
