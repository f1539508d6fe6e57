import type { Sahne } from '../books/ornekKitaplar';

/** A sample story: its chapters are [title, paragraphs], with `true` when it is a draft. */
export type HikayeMetni = {
  yazan: string;
  baslik: string;
  aciklama: string;
  /** A place in `hikayeKategorileri`, from 1. */
  kategoriId: number;
  /** What the cover shows; without it the story has none. */
  sahne?: Sahne;
  bitti?: boolean;
  taslak?: boolean;
  yetiskin?: boolean;
  /** Taken off publication: the reason and its explanation. */
  red?: [baslik: string, aciklama: string];
  bolumler: [baslik: string, metin: string, taslak?: boolean][];
};
