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
const yok: Mesaj[] = [];

export const geciciMesajEkle = (mesaj: Mesaj) =>
  void store.dispatch(konusmaGeciciMesajlarEkle({ konusmaId: mesaj.konusmaid, mesaj }));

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

const yoldaMi = ({ isGonderiliyor, silindi }: Mesaj) => !!isGonderiliyor && !silindi;
/** The messages on their way, the oldest first. */
export const yoldakiMesajlar = (konusmaId: KonusmaId) =>
  (hepsi()[konusmaId] ?? yok).filter(yoldaMi);

/** All that this run has sent to the conversation, the oldest first. */
export const useGonderilenMesajlar = (konusmaId: KonusmaId) =>
  useDurum((durum) => (durum.genelCevap.konusmaGeciciMesajlar as Gidenler)[konusmaId]) ?? yok;
export const useYoldakiMesajSayisi = (konusmaId: KonusmaId) =>
  useGonderilenMesajlar(konusmaId).filter(yoldaMi).length;
/**
 * Photos, videos and recordings that could not be sent, the oldest first: the phone may hold the only copy of them.
 */
export const useGidemeyenMedya = (konusmaId: KonusmaId) =>
  useGonderilenMesajlar(konusmaId).filter(
    ({ isGonderiliyor, silindi, resim, video, ses }) =>
      isGonderiliyor && nu(silindi) && (resim || video || ses),
  );

/** The member has them back. */
export const gidemeyenleriUnut = (konusmaId: KonusmaId, geriAlinan: Mesaj[]) => {
  const kalan = (hepsi()[konusmaId] ?? yok).filter((mesaj) => !geriAlinan.includes(mesaj));
  store.dispatch(konusmaGeciciMesajlarGuncelle({ ...hepsi(), [konusmaId]: kalan }));
};
