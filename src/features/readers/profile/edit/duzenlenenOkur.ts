import type { Okur } from '../../../../records/okur';

/** A member as the service gives them to edit. */
export type DuzenlenenOkur = Partial<Okur> & {
  cinsiyet?: string | null;
  dogumyeri?: string | null;
  dogumtarihi?: string | null;
  okul?: string | null;
  meslek?: string | null;
  sehir?: string | null;
  bilgi?: string | null;
};
