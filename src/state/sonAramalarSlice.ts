/*
 * Keeps the recent searches in the store. Only the service's own list sets `loaded`; a reset
 * empties the list and takes the flag back.
 */
import { dilimYap } from '../base/dilimYap';

export type SonAramalarDurumu = { sonuclar: unknown[]; loaded?: boolean };

const bos: SonAramalarDurumu = { sonuclar: [] };

const { actions, reducer } = dilimYap('sonAramalar', bos, {
  // Leaves `loaded` as it was: ['a'] saved over an empty list with `loaded` false still counts as
  // not loaded.
  sonAramalariKaydet: (durum: SonAramalarDurumu, sonuclar: unknown[]) => ({ ...durum, sonuclar }),
  /** The service's own list has come. */
  sonAramalarGeldi: (_durum: SonAramalarDurumu, sonuclar: unknown[]) => ({
    sonuclar,
    loaded: true,
  }),
  sonAramalariSifirla: (_durum: SonAramalarDurumu) => ({ sonuclar: [], loaded: false }),
});

export const sonAramalarReducer = reducer;
export const { sonAramalarGeldi, sonAramalariKaydet, sonAramalariSifirla } = actions;
