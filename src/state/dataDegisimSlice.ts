/*
 * Gathers change records in order of arrival; each addition makes a new array, so a reader
 * comparing references notices it.
 */
import { dilimYap } from '../base/dilimYap';

export type DataDegisimDurumu = { degisimler: unknown[] };

const bos: DataDegisimDurumu = { degisimler: [] };

const { actions, reducer } = dilimYap('dataDegisim', bos, {
  dataDegisimEkle: (durum: DataDegisimDurumu, kayit: object) => ({
    degisimler: [...durum.degisimler, kayit],
  }),
});

export const dataDegisimReducer = reducer;
export const { dataDegisimEkle } = actions;
