/*
 * Answers the feedback and contact paths: the form gets two questions in the reader's language,
 * and whatever is sent in is accepted but not kept.
 */
import { dilde, type Istek, type Yollar } from '../istek';

const sorular = (istek: Istek) => [
  dilde(istek, 'En çok neyi seviyorsunuz?', 'What do you like most?', 'Ən çox nəyi sevirsiniz?'),
  dilde(istek, 'Neyi değiştirirdiniz?', 'What would you change?', 'Nəyi dəyişərdiniz?'),
];

export const yollar: Yollar = {
  'v2/genel/geriBildirimler/redEt': () => ({}),
  'v2/genel/geriBildirimler/formCek': (istek) => ({ formCek: { sorular: sorular(istek) } }),
  'v2/genel/geriBildirimler/ekle': () => ({}),
  iletisim: () => ({}),
};
