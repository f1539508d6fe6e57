import { useMemo, useState } from 'react';
import { degisimMesaj } from '../../../api/degisimler';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { nu } from '../../../base/nu';
import type { Mesaj } from '../../../records/konusma';
import {
  konusmaGeciciMesajlarEkle,
  konusmaGeciciMesajlarGuncelle,
} from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { useDurum } from '../../../state/useDurum';

type KonusmaId = string | number;
type Gidenler = Record<string, Mesaj[]>;

const hepsi = () => store.getState().genelCevap.konusmaGeciciMesajlar as Gidenler;
const bekleyenMi = ({ isGonderiliyor, silindi }: Mesaj) => !!isGonderiliyor && !silindi;
/** The phone may hold the only copy of a photo, video or recording that could not be sent. */
const gidemeyenMi = ({ isGonderiliyor, silindi, resim, video, ses }: Mesaj) =>
  !!isGonderiliyor && !!nu(silindi) && !!(resim || video || ses);
const herBiri = () => true;
const yok: Mesaj[] = [];
const ayir = (liste: Mesaj[] | undefined, hangisi = bekleyenMi) => {
  const kalan = (liste ?? yok).filter(hangisi);
  return kalan.length ? kalan : yok;
};

const ekle = (kayit: { konusmaId: KonusmaId; mesaj: Mesaj }) =>
  void store.dispatch(konusmaGeciciMesajlarEkle(kayit));
export const useKonusmaGeciciMesajlarEkle = () => ekle;

/** Lays a change over the messages on their way; the same record while none of them changes. */
export function gidenlereUygula(gidenler: Gidenler, yeniItem: unknown): Gidenler {
  let degistiMi = false;
  const yeniler = Object.entries(gidenler)
    .filter(([, liste]) => liste.length > 0)
    .map(([id, liste]): [string, Mesaj[]] => [
      id,
      liste.map((eskiItem) => {
        const [oldu, yeni] = degisimMesaj({ yeniItem, eskiItem });
        degistiMi ||= oldu;
        return oldu ? (yeni as Mesaj) : eskiItem;
      }),
    ]);
  return degistiMi ? Object.fromEntries(yeniler) : gidenler;
}

/** Confirms the messages on their way as the service answers, whatever screen is open. */
export function useGetKonusmaGeciciMesajlarGuncelle() {
  useGetDataDegisimler(([turu, mesaj]) => {
    if (turu !== 'mesaj') return;
    const eski = hepsi();
    const yeni = gidenlereUygula(eski, mesaj);
    if (yeni !== eski) store.dispatch(konusmaGeciciMesajlarGuncelle(yeni));
  }, 'geciciMesajlar');
}

/** What was on its way when the screen opened. The screen keeps it in step itself. */
export const useGetKonusmaGeciciMesajlar = (konusmaId: KonusmaId) =>
  useState(() => ayir(hepsi()[konusmaId]));

function useAyrilanlar(konusmaId: KonusmaId, hangisi: typeof bekleyenMi): Mesaj[] {
  const liste = useDurum((durum) => durum.genelCevap.konusmaGeciciMesajlar[konusmaId]);
  return useMemo(() => ayir(liste as Mesaj[] | undefined, hangisi), [liste, hangisi]);
}
/** All that this run has sent to the conversation, the oldest first. */
export const useGonderilenMesajlar = (konusmaId: KonusmaId) => useAyrilanlar(konusmaId, herBiri);
/** The messages on their way, the oldest first. */
export const useGetKonusmaGeciciMesajlarBekleyenler = (konusmaId: KonusmaId) =>
  useAyrilanlar(konusmaId, bekleyenMi);
/** Photos, videos and recordings that could not be sent, the oldest first. */
export const useGidemeyenMedya = (konusmaId: KonusmaId) => useAyrilanlar(konusmaId, gidemeyenMi);

/** The member has them back. */
export const gidemeyenleriUnut = (konusmaId: KonusmaId, geriAlinan: Mesaj[]) => {
  const kalan = (hepsi()[konusmaId] ?? yok).filter((mesaj) => !geriAlinan.includes(mesaj));
  store.dispatch(konusmaGeciciMesajlarGuncelle({ ...hepsi(), [konusmaId]: kalan }));
};
