import { useState } from 'react';
import { emptyArray } from '../base/emptyArray';
import { nu } from '../base/nu';
import type { ListeCevabi, ListeSatiri } from './listeTurleri';

/** Where a list stands: its rows and how far it has been read. */
export type ListeCacheKaydi = {
  data: ListeSatiri[];
  sayfa: number;
  sayfada: number;
  toplamSayfa: number;
  toplamIcerik: number;
  kume: unknown;
  z: unknown;
};

const ilkDolu = (varsayilan: number, ...degerler: unknown[]) =>
  degerler.map(nu).find((deger) => !!deger) ?? varsayilan;

/** The start of a list from a first page that its screen already holds. */
export function listeBaslangici(json?: ListeCevabi): ListeCacheKaydi {
  const sayfa = nu(json?.sayfa) || 1;
  if (!json || emptyArray(json.gonderiler)) {
    return { kume: -1, sayfa, sayfada: 15, toplamIcerik: 1, toplamSayfa: 1, z: 0, data: [] };
  }
  return {
    sayfa,
    kume: json.kume || -1,
    sayfada: ilkDolu(15, json.sayfada, json.sayfaBasi),
    toplamIcerik: ilkDolu(1, json.toplamIcerik, json.toplamicerik),
    toplamSayfa: ilkDolu(1, json.toplamSayfa, json.toplamsayfa),
    z: nu(json.z) || 0,
    data: json.gonderiler as ListeSatiri[],
  };
}

type Istek = {
  json?: ListeCevabi;
  cacheKeyRef?: unknown;
  navGeriMi?: boolean;
  onlyCacheGeri?: boolean;
  debug?: boolean;
};

export const useListeCache = ({ json }: Istek) => useState(() => listeBaslangici(json))[0];
