import { cacheEkle } from '../state/cacheSlice';
import { dataDegisimEkle } from '../state/dataDegisimSlice';
import { store } from '../state/store';
import type { DegisimKaydi, DegisimSonucu } from './DegisimKaydi';
import {
  degisimGonderiGenel,
  degisimKitap,
  degisimListe,
  degisimOkur,
  degisimTakipItem,
  eklemeOkur,
} from './degisimler';

type Kayit = Record<string, unknown>;

function cacheDegerineUygula(kayit: DegisimKaydi, ilk: Kayit): Kayit {
  const [yeniTuru, veri] = kayit;
  let deger = ilk;
  const alanaUygula = (alan: string, uygula: (eski: unknown) => DegisimSonucu<unknown>) => {
    if (!deger[alan]) return;
    const [oldu, yeni] = uygula(deger[alan]);
    if (oldu) deger = { ...deger, [alan]: yeni };
  };
  alanaUygula(deger.data ? 'data' : 'gonderiler', (liste) => degisimListe(kayit, liste));
  alanaUygula('gonderi', (mevcutGonderi) =>
    degisimGonderiGenel({ yeniTuru, yeniItem: veri, mevcutGonderi }),
  );
  if (yeniTuru === 'okur') alanaUygula('okur', (okur) => degisimOkur(veri, okur));
  if (yeniTuru === 'kitap') alanaUygula('kitap', (kitap) => degisimKitap(veri, kitap));
  if (yeniTuru === 'takiplerListeItem') {
    alanaUygula('takiplerListeItem', (satir) => degisimTakipItem(veri, satir));
  }
  return deger;
}

function yayinla(yeniTuru: string, veri: unknown) {
  if (yeniTuru === 'okur' && !eklemeOkur(veri)[0]) return;
  const kayit: DegisimKaydi = [yeniTuru, veri];
  for (const [key, deger] of Object.entries(store.getState().cache)) {
    // Most entries are marks of what was already reported.
    if (!deger || typeof deger !== 'object') continue;
    const value = cacheDegerineUygula(kayit, deger as Kayit);
    if (value !== deger) store.dispatch(cacheEkle({ key, value }));
  }
  // Last: an open view may answer with a newer record, which then has the last word.
  store.dispatch(dataDegisimEkle(kayit));
}

/** Publishes a changed record: every open list and every kept copy takes it over. */
export const useSetDataDegisim = () => yayinla;
