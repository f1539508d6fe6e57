import { cacheEkle } from '../state/cacheSlice';
import { dataDegisimEkle } from '../state/dataDegisimSlice';
import { oturumaBagli } from '../state/oturumaBagli';
import { store } from '../state/store';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimCevap, eklemeOkur } from './degisimler';

type Kayit = Record<string, unknown>;

function yayinla(yeniTuru: string, veri: unknown) {
  if (yeniTuru === 'okur' && !eklemeOkur(veri)[0]) return;
  const kayit: DegisimKaydi = [yeniTuru, veri];
  for (const [key, deger] of Object.entries(store.getState().cache)) {
    // Most entries are marks of what was already reported.
    if (!deger || typeof deger !== 'object') continue;
    const value = degisimCevap(kayit, deger as Kayit);
    if (value !== deger) store.dispatch(cacheEkle({ key, value }));
  }
  // Last: an open view may answer with a newer record, which then has the last word.
  store.dispatch(dataDegisimEkle(kayit));
}

/** Publishes a changed record: every open list and every kept copy takes it over. */
export const useSetDataDegisim = oturumaBagli(yayinla);
