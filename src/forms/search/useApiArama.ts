/*
 * Gives the results for a text as it changes. Each new cache key runs `ara`, which answers from
 * the cache or starts `sor` after a pause. `sor` stores what it found and shows it only if its key
 * is still the current one.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { emptyArray } from '../../base/emptyArray';
import { useMemoRef } from '../../base/useMemoRef';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useStateRef } from '../../base/useStateRef';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { useCacheCek } from '../../state/useCacheCek';
import { useCacheKaydet } from '../../state/useCacheKaydet';
import { useTriger } from '../useTriger';
import type { AramaItem } from './AramaItem';

export type AramaEkParams = Record<string, string | number>;
type Props = { query: string; sadece?: string; ekParams?: AramaEkParams };
type Cevap = ApiCevabi & { sonuclar?: AramaItem[] | null };

/**
 * In milliseconds; a key typed within this time replaces the waiting search.
 */
const BEKLEME = 200;
const bos: AramaItem[] = [];

/**
 * The text 'abc' with the kind 'kitap' gives `aramaSonclariabc-s:kitap-`. Because `ekParams` goes
 * in as JSON, a new object with the same content does not start a new search.
 */
const cacheKeyOlustur = (query: string, sadece = 'hepsi', ekParams?: AramaEkParams) =>
  `aramaSonclari${query}-s:${sadece}-${ekParams ? JSON.stringify(ekParams) : ''}`;

/** Results that follow the typing. What was found once is remembered. */
export function useApiArama({ query, sadece, ekParams }: Props) {
  const apiGet = useApiGet();
  const cacheCek = useCacheCek();
  const cacheKaydet = useCacheKaydet();
  const [loading, setLoading] = useState(false);
  // Holds the key of the search that failed, not a flag, so typing another text withdraws the
  // retry without a reset.
  const [hatali, setHatali] = useState('');
  const [dataRef2, setData, dataDegisim] = useStateRef(bos);
  const [baslat, vazgec] = useTriger(BEKLEME);
  const anahtar = cacheKeyOlustur(query, sadece, ekParams);
  const sonAnahtar = useMemoRef(anahtar);

  const sor = async () => {
    const { sonuclar, hata } = await apiGet<Cevap>('ara', {
      q: query,
      ...(sadece && { sadece }),
      ...ekParams,
    });
    // An error and a malformed answer both give an empty list, but only the error offers a retry.
    const liste = hata || !Array.isArray(sonuclar) ? bos : sonuclar;
    // Comes before the check below, so a late answer still serves when its text is typed again.
    // Empty lists are not stored and will be asked for anew.
    if (!emptyArray(liste)) cacheKaydet(anahtar, liste);
    // The box holds another text by now, which has a search of its own.
    if (sonAnahtar.current !== anahtar) return;
    setData(liste);
    setHatali(hata ? anahtar : '');
    setLoading(false);
  };
  const ara = useNonReactiveCallback(() => {
    // An empty text is known to have no results unless a kind is given; then it is sent like any
    // other.
    const bilinen = query || sadece ? cacheCek(anahtar) : bos;
    if (Array.isArray(bilinen)) {
      // Without this a search still waiting for an earlier text would go out for nothing.
      vazgec();
      setData(bilinen);
      setLoading(false);
    } else {
      setLoading(true);
      baslat(sor);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new search runs once
  useEffect(() => ara(), [ara, anahtar]);

  /** Present when the search has failed: that nothing was found would be untrue. */
  const yenidenDene = hatali === anahtar ? ara : undefined;
  return { loading, dataRef2, dataDegisim, yenidenDene };
}
