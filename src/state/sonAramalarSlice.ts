import { dilimYap } from '../base/dilimYap';

export type SonAramalarDurumu = { sonuclar: unknown[]; loaded?: boolean };

const bos: SonAramalarDurumu = { sonuclar: [] };

const { actions, reducer } = dilimYap('sonAramalar', bos, {
  sonAramalariKaydet: (durum: SonAramalarDurumu, sonuclar: unknown[]) => ({ ...durum, sonuclar }),
  sonAramalariSifirla: (_durum: SonAramalarDurumu) => ({ sonuclar: [], loaded: false }),
});

export const sonAramalarReducer = reducer;
export const { sonAramalariKaydet, sonAramalariSifirla } = actions;
