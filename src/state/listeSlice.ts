/*
 * Keeps list data and scroll positions in two maps under the caller's key. Saving a position
 * leaves the `data` map the same object, so scrolling doesn't look like new data to its readers.
 */
import { dilimYap } from '../base/dilimYap';

type ListeDurumu = { data: Record<string, unknown>; scrollPositions: Record<string, unknown> };

const bos: ListeDurumu = { data: {}, scrollPositions: {} };

export const { actions: listeIslemleri, reducer: listeReducer } = dilimYap('liste', bos, {
  setListeData: (durum: ListeDurumu, { key, data }: { key: string; data: unknown }) => ({
    ...durum,
    data: { ...durum.data, [key]: data },
  }),
  setScrollPosition: (
    durum: ListeDurumu,
    { key, position }: { key: string; position: unknown },
  ) => ({ ...durum, scrollPositions: { ...durum.scrollPositions, [key]: position } }),
});
