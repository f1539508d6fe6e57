import { konularDefaultBolum } from '../../../nav/routes/routerDefaultParams';

/** The sections of a topic, as its tabs show them. */
export const konuBolumleri = [
  'gonderiler',
  'videolar',
  'kitaplar',
  'hikayeler',
  'okurlar',
  'yazarlar',
] as const;

/** Kinds of posts, chosen within the first section. */
export const gonderiTurleri = ['gonderiler', 'incelemeler', 'alintilar', 'iletiler'] as const;

const gonderiTuruMu = (bolum: string) => gonderiTurleri.some((turu) => turu === bolum);

export const gonderiBolumuMu = (bolum: string) => bolum === 'videolar' || gonderiTuruMu(bolum);

/** The tab that a section belongs to. */
export const konuSekmesi = (bolum: string) => (gonderiTuruMu(bolum) ? konularDefaultBolum : bolum);
