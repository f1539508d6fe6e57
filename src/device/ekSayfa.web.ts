/*
 * Gives the kit page if the preview's sayfa is kit, and loads the fonts only then; otherwise
 * undefined.
 */
import type { ComponentType } from 'react';
import { fontlariYukle } from './fontlar';
import { KitSayfasi } from './kit/KitSayfasi';
import { onizleme } from './onizleme';

export function ekSayfa(): ComponentType | undefined {
  if (onizleme.sayfa !== 'kit') return undefined;
  fontlariYukle();
  return KitSayfasi;
}
