/*
 * Holds the English texts for writing and editing book quotes and their drafts. The entries are
 * fixed strings, so nothing is computed when one is read. The import of the Turkish table is
 * type-only: it shapes the keys at compile time and adds no Turkish text at run time.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/alintilar';

/**
 * Keys are case-sensitive, so kaldir ("Remove") and KALDIR ("REMOVE") are separate entries for
 * differently styled labels. The minimum of 10 characters is written into alintiEnAz itself, so a
 * change of that limit needs a change of this text too.
 */
const tablo: CeviriTablosu<typeof tr> = {
  taslakKaldirildi: 'Draft removed.',
  alintiyiYazin: 'Please write your quote.',
  alintiEnAz: 'Your quote must be at least 10 characters.',
  kimYorumYapabilir: 'Who can comment?',
  sinirAsildi: 'Limit exceeded',
  alintiyDuzenle: 'Edit quote',
  alintiEkle: 'Add Quote',
  sikiOkurOl: 'Become a Regular Reader',
  aliekGirYa: 'You need to log in to add a quote.',
  alintiUrl:
    'Your quote appears to contain a link (URL). Adding anything to quotes that is not in the book is against our community rules. If you add the quote this way, it may be taken down.',
  Kitap: 'Book',
  baslik: 'Title',
  kitaptanCumleler: 'Sentences from the book',
  alinti: 'Quote',
  alintiKacSayfa: 'Which page is the quote on?',
  sayfa: 'Page',
  yayinEVKar: 'Publisher, character name, etc.',
  ekBilgi: 'Additional information',
  oncekiEkBilgiKullan: 'Use previous additional information',
  taslakGuncelle: 'UPDATE DRAFT',
  taslakKaydet: 'SAVE DRAFT',
  tasSilOnay: 'Are you sure you want to permanently delete the draft?',
  kaldir: 'Remove',
  KALDIR: 'REMOVE',
  GUNCELLE: 'UPDATE',
  PAYLAS: 'SHARE',
};

export default tablo;
