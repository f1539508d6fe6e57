/**
 * Draws each character of a code independently from 62 letters and digits.
 */
const harfler = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export const kodOlustur = (uzunluk: number) =>
  Array.from({ length: uzunluk }, () => harfler[Math.floor(Math.random() * harfler.length)]).join(
    '',
  );
