/*
 * Lists the posts that quote a given post, by searching the finished records of all posts.
 */
import type { Gonderi } from '../../src/records/gonderi';
import { sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from './gonderiKaydi';
import { gonderiler } from './gonderiler';

export const yollar: Yollar = {
  /** The posts that quote a post. */
  'v2/gonderiler/alintilamalar': (istek) => {
    const alintilananId = ({ alt }: Gonderi) => alt?.gonderi_alintilamalar?.gonderi?.id;
    // Records are built before filtering because the quoted post appears only in the record's
    // `alt`.
    const liste = gonderiler()
      .map((gonderi): Gonderi => gonderiKaydi(istek, gonderi))
      .filter((gonderi) => Number(alintilananId(gonderi)) === Number(istek.alanlar.id));
    return sayfala(liste, istek);
  },
};
