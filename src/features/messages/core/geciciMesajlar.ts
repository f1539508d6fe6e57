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

export function geciciMesajiGuncelle(mesaj: unknown) {
  const eski = hepsi();
  const yeni = gidenlereUygula(eski, mesaj);
  if (yeni !== eski) store.dispatch(konusmaGeciciMesajlarGuncelle(yeni));
}

/** Confirms the messages on their way as the service answers, whatever screen is open. */
export const useGetKonusmaGeciciMesajlarGuncelle = () =>
  useGetDataDegisimler(([turu, mesaj]) => {
    if (turu === 'mesaj') geciciMesajiGuncelle(mesaj);
  }, 'geciciMesajlar');

/** All that this run has sent to the conversation, the oldest first. */
export const gonderilenMesajlar = (konusmaId: KonusmaId) => hepsi()[konusmaId] ?? yok;
const useGonderilenMesajlar = (konusmaId: KonusmaId) =>
  useDurum((durum) => (durum.genelCevap.konusmaGeciciMesajlar as Gidenler)[konusmaId]) ?? yok;

const yoldaMi = ({ isGonderiliyor, silindi }: Mesaj) => !!isGonderiliyor && !silindi;
export const yoldakiMesajlar = (konusmaId: KonusmaId) =>
  gonderilenMesajlar(konusmaId).filter(yoldaMi);
export const useYoldakiMesajSayisi = (konusmaId: KonusmaId) =>
  useGonderilenMesajlar(konusmaId).filter(yoldaMi).length;

/** Photos, videos and recordings that could not be sent: the phone may hold the only copy of them. */
export const useGidemeyenMedya = (konusmaId: KonusmaId) =>
  useGonderilenMesajlar(konusmaId).filter(
    ({ isGonderiliyor, silindi, resim, video, ses }) =>
      isGonderiliyor && nu(silindi) && (resim || video || ses),
  );

/** The member has put them away, or sends them anew. */
export const gidemeyenleriUnut = (konusmaId: KonusmaId, unutulan: Mesaj[]) => {
  const kalan = gonderilenMesajlar(konusmaId).filter((mesaj) => !unutulan.includes(mesaj));
  store.dispatch(konusmaGeciciMesajlarGuncelle({ ...hepsi(), [konusmaId]: kalan }));
};
