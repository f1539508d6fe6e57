/** The topics of a message to the staff; the first is the usual one. */
export const iletisimKonular = [
  'sorunBildirimi',
  'geriBildirim',
  'bilgiIstemi',
  'hesapSilmeTalebi',
  'reklamlar',
  'telifHaklariIhlali',
  'sikayet',
] as const;

export type IletisimKonusu = (typeof iletisimKonular)[number];
