/*
 * Hands the count to kaydet under "rozet" and "ayarla"; no badge is drawn here.
 */
import { kaydet } from './kayit';

export const rozetAyarla = (sayi: number) => kaydet('rozet', 'ayarla', sayi);
