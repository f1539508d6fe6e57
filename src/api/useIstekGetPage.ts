/*
 * Loads the record behind a screen and keeps its state: the last reply, the last good payload, the
 * error text and the loading flags. An effect starts the read, and the screen can start one itself
 * through `yenile`. Both take the same path: mark as loading, read through `useIstekGet`, report a
 * success, then store the outcome in one update.
 */
import { useEffect, useRef, useState } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useCeviri } from '../lang/useCeviri';
import type { ApiCevabi } from '../records/ApiCevabi';
import { arayaGirenler } from './arayaGirenler';
import { useIstekGet } from './useIstekGet';

type SayfaAyarlari<S> = {
  onBasarili?: (cevap: ApiCevabi<S>) => void;
  /**
   * Holds back the caller's own `yenile` as well as the automatic read.
   */
  disabled?: boolean;
  debug?: boolean;
};

type SayfaDurumu<S> = {
  sonuc?: ApiCevabi<S>;
  /**
   * Survives a later failure, so the screen can go on showing it beside `hata`.
   */
  basariliSonuc?: S;
  hata?: string;
  isLoading: boolean;
  isLoaded: boolean;
};

/** The one record of a screen: read when it opens and again when its params change. */
export function useIstekGetPage<S = Record<string, unknown>>(
  sayfa: string,
  params?: object | null,
  { onBasarili, disabled = false, debug }: SayfaAyarlari<S> = {},
) {
  const istekGet = useIstekGet(debug);
  const { birHataOlustuTekrarDeneyin } = useCeviri('ortak');
  // A ref, because a second call in the same tick must already see it; the state's `isLoading`
  // changes only with the next render.
  const yukleniyor = useRef(false);
  const [durum, setDurum] = useState<SayfaDurumu<S>>({ isLoading: false, isLoaded: false });

  /** `sessiz`: the reader has not asked for it. */
  const yenile = useNonReactiveCallback(async (sessiz = false) => {
    if (yukleniyor.current || disabled) return;
    yukleniyor.current = true;
    setDurum((onceki) => ({ ...onceki, isLoading: true }));
    const guncelle = arayaGirenler();
    const mesajsiz = { noHataMesaji: sessiz, noBilgiMesaji: sessiz };
    const sonuc = guncelle(await istekGet<S>(sayfa, params, mesajsiz));
    // Runs before the state is set, so the screen still holds the previous result at this moment.
    if (sonuc.bilgi) onBasarili?.(sonuc);
    yukleniyor.current = false;
    setDurum(({ basariliSonuc }) => ({
      sonuc,
      basariliSonuc: sonuc.bilgi ? sonuc._sonuc : basariliSonuc,
      hata: sonuc.bilgi ? undefined : sonuc.hataMesaji || birHataOlustuTekrarDeneyin,
      isLoading: false,
      isLoaded: true,
    }));
  });

  // Compared as text, so an equal record built anew at each render starts no new read.
  const paramsJson = JSON.stringify(params);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new params load anew.
  useEffect(() => {
    // Called without an argument, so messages are shown for these reads too.
    yenile();
  }, [disabled, paramsJson, yenile]);

  return { ...durum, yenile };
}
