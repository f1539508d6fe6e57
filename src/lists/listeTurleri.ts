import type { ReactNode, RefObject } from 'react';
import type { ApiCevabi } from '../records/ApiCevabi';

/** A row as the service sends it; its kind decides what it holds. */
export type ListeSatiri = { id?: string | number; renderTuru?: string; [alan: string]: unknown };

/** Tells at once and at every change; returns what ends it. */
export type EkranIzle = (degisti: (isOnEkran: boolean) => void) => () => void;

export type RenderItemBilgisi<S = ListeSatiri> = {
  item: S;
  index: number;
  turu: string;
  /** The row can be seen: on a focused screen of an app in the foreground. */
  isOnEkran: boolean;
  /** The row or one within two places of it can be seen. */
  isOnEkranaYakin: boolean;
  /** Tells when the row comes on screen and goes, without drawing it again. */
  ekranIzle?: EkranIzle;
};

export type ListeRenderItem = (bilgi: RenderItemBilgisi) => ReactNode;

/** Steers a list from outside. */
export type ListeIslemleri = {
  usteCik: () => void;
  asagiyaGit: () => void;
  /** Scrolls only if the row is out of sight. */
  satiriGoster: (sira: number) => void;
  usteCikVeYenile: () => void;
  yenile: () => void;
  yenileSade: () => void;
  /** Reads all pages anew that the reader has: they keep their place. */
  yerindeYenile: () => void;
  listeSifirla: (satirlar?: ListeSatiri[], istekTuru?: ApiIstekTuru) => void;
  getData: () => ListeSatiri[];
  setData: (satirlar: ListeSatiri[]) => void;
};
export type ListIslemRef = RefObject<Partial<ListeIslemleri> | null>;

export const apiIstekTurleri = {
  ilkIstek: 'ilkIste2k',
  yenileme: 'yenileme',
  // A refresh that the reader did not ask for.
  donus: 'yenileme',
  dahaFazla: 'dahaFazla',
  yenidenDene: 'yenidenDene',
  apiPropsDegisti: 'apiPropsDegist2i',
  klasikSayfalama: 'klasikSayfalama',
  sayfaDegisti: 'sayfaDegisti',
  onScrollAlt: 'onScrollAl2t',
  listeSifirlaProps: 'listeSifirlaProp2s',
  belirsiz: 'belirsiz',
} as const;
export type ApiIstekTuru = keyof typeof apiIstekTurleri;

/** One page, as the service sends it; the rows stand under the list's own key. */
export type ListeCevabi = ApiCevabi & {
  sayfa?: unknown;
  toplamSayfa?: unknown;
  toplamsayfa?: unknown;
  sayfada?: unknown;
  sayfaBasi?: unknown;
  toplamicerik?: unknown;
  toplamIcerik?: unknown;
  kume?: unknown;
  z?: unknown;
  gizliMesaj?: string;
  gizliGosterme?: unknown;
  hataMetni?: string;
  [alan: string]: unknown;
};
