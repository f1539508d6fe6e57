import type { Sayi } from '../../records/degerler';

/** What the kinds of records have in common; each kind has more. */
export type AramaIcerigi = {
  id?: Sayi;
  adi?: string;
  baslik?: string;
  /** A reader's user name. */
  kadi?: string;
  /** The code of a language or a country. */
  kod?: string;
  resim?: string | null;
  [alan: string]: unknown;
};

/** One result of a search: a record and its kind. */
export type AramaItem = {
  turu?: string;
  icerik?: AramaIcerigi | null;
  id?: Sayi;
  /** The query that the result stands for. */
  name?: string;
  // What testers see of the ranking.
  _score?: number;
  _row?: unknown;
};
