import type { Dil } from '../books/ornekKitaplar';

/** What a topic's picture shows. */
export type Simge =
  | 'kitap'
  | 'kalem'
  | 'sutun'
  | 'roket'
  | 'fincan'
  | 'daktilo'
  | 'yaprak'
  | 'nar'
  | 'yildiz'
  | 'saat'
  | 'balon'
  | 'perde';

/** Sample topics; those without a picture show their name instead. */
export const konuAdlari: [adi: string, dil: Dil, simge: Simge, resimsiz?: true][] = [
  ['Kitap Önerileri', 'tr', 'kitap'],
  ['Şiir', 'tr', 'kalem'],
  ['Klasikler', 'tr', 'sutun', true],
  ['Bilim Kurgu', 'tr', 'roket'],
  ['Book Club', 'en', 'fincan'],
  ['Short Stories', 'en', 'daktilo', true],
  ['Poetry Corner', 'en', 'yaprak'],
  ['Müasir ədəbiyyat', 'az', 'nar'],
  ['Şərq klassikləri', 'az', 'yildiz', true],
  ['Okuma Alışkanlığı', 'tr', 'saat'],
  ['Çeviri Üzerine', 'tr', 'balon'],
  ['Edebiyat ve Sinema', 'tr', 'perde'],
];
