import type { Sayi } from '../../../api/kayit/degerler';
import { dbGetItem } from '../../../base/db';
import { metni } from '../../../base/metni';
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

/** A story that was begun and not sent yet. */
export type HikayeTaslagi = { alanlar: HikayeAlanlari; konular: AramaIcerigi[] };

export const hikayeTaslagiAnahtari = (uyeId: Sayi | undefined) => `hikayeTaslak-${metni(uyeId)}`;

export const hikayeTaslagiOku = (uyeId: Sayi | undefined) =>
  dbGetItem<HikayeTaslagi>(hikayeTaslagiAnahtari(uyeId));
