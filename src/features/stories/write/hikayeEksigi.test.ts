/*
 * Checks the two questions that the form of a story asks: what is missing first, and whether
 * leaving would lose something. Both tables lay a few changed fields over one complete form, so a
 * row names just what it is about.
 */
import { hikayeDegistiMi, hikayeEksigi } from './hikayeEksigi';
import type { HikayeAlanlari } from './hikayeTaslagi';

const tam: HikayeAlanlari = {
  baslik: 'Ada',
  aciklama: 'Bir mektup',
  konularId: '5,3',
  kategoriId: '1',
  telifId: '1',
  hedefKitleId: '1',
  dilId: '1',
  yetiskinIcerikMi: 0,
};

// Rows with several gaps pin the order of the questions. Two spaces pass as a title, since the
// length of 2 is counted untrimmed, and empty topics are not asked for.
test.each<[eksik: string | undefined, alanlar: Partial<HikayeAlanlari>]>([
  [undefined, { baslik: '  ', konularId: '' }],
  ['baslikYazin', { baslik: '', aciklama: '' }],
  ['baslikKisa', { baslik: 'A' }],
  ['aciklamaYokUyarisi', { aciklama: '', kategoriId: '' }],
  ['kategoriSecin', { kategoriId: '0', dilId: '', hedefKitleId: '', telifId: '' }],
  ['dilSecin', { dilId: '', hedefKitleId: '', telifId: '' }],
  ['hedefSecin', { hedefKitleId: '', telifId: '' }],
  ['telifSecin', { telifId: '' }],
])('asks for %s first', (eksik, alanlar) => {
  expect(hikayeEksigi({ ...tam, ...alanlar })?.[0]).toBe(eksik);
});

// Topics compare without regard to order, and a changed `dilId` alone does not count.
test.each<[degistiMi: boolean, alanlar: Partial<HikayeAlanlari>]>([
  [false, { konularId: '3,5' }],
  [false, { baslik: '', aciklama: '', konularId: '', dilId: '2' }],
  [true, { aciklama: 'İki mektup' }],
  [true, { konularId: '3,5,8' }],
])('asks before leaving: %s', (degistiMi, alanlar) => {
  expect(hikayeDegistiMi({ ...tam, ...alanlar }, tam)).toBe(degistiMi);
});
