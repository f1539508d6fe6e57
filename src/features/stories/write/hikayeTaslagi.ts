import type { AramaIcerigi } from '../../../forms/search/AramaItem';

/** What a writer tells about a story, as it is sent. */
export type HikayeAlanlari = {
  baslik: string;
  aciklama: string;
  /** Ids of topics, joined by ",". */
  konularId: string;
  kategoriId: string;
  telifId: string;
  hedefKitleId: string;
  dilId: string;
  yetiskinIcerikMi: 0 | 1;
};

/** What stands in the form: the chosen topics too, as their chips show them. */
export type HikayeTaslagi = HikayeAlanlari & { konular: AramaIcerigi[] };
