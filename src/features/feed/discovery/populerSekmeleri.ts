import { populerDefaultSiralama } from '../useGetPopulerTab';

export const populerSiralamalarDizi = [
  'en-yeniler',
  'yukselenler',
  'one-cikanlar',
  'ilgi-gorenler',
] as const;

/** The kind of posts that a popular page shows. */
export function kesfetGonderilerBolumFromSayfa(sayfa: string) {
  if (sayfa.includes('populer')) return 'kesfet';
  if (sayfa.includes('iletiler')) return 'iletiler';
  return sayfa.includes('incelemeler') ? 'incelemeler' : 'alintilar';
}

/** A tab's key holds the kind of posts and their order: "alintilar/en-yeniler". */
export function kesfetSplitSeo(tabSeo = ''): [bolum: string, sirala: string] {
  const [bolum = '', sirala] = tabSeo.split('/');
  return [bolum, sirala || populerDefaultSiralama];
}
