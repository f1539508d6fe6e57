/**
 * Holds the names of a topic page's sections, post kinds and sort orders, in the order shown, and
 * tells whether a section is a post kind.
 */
export const konuBolumleri = [
  'gonderiler',
  'videolar',
  'kitaplar',
  'hikayeler',
  'okurlar',
  'yazarlar',
] as const;

/** Kinds of posts: they share the first tab. */
export const konuGonderiTurleri = ['gonderiler', 'incelemeler', 'alintilar', 'iletiler'] as const;

export const konuSiralari = [
  'en-yeniler',
  'size-ozel',
  'one-cikanlar',
  'en-begenilenler',
  'en-eskiler',
  'benimkiler',
  'sadece-takip-ettiklerim',
] as const;

export const gonderiTuruMu = (bolum: string) =>
  (konuGonderiTurleri as readonly string[]).includes(bolum);
