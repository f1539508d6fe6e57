/*
 * Gives the kit page if the preview's page name starts with "kit", and undefined if it does not or
 * is missing.
 */
import type { ComponentType } from 'react';
import { kartlariKaydet } from '../app/kartlariKaydet';
import { onizleme } from '../base/platform/onizleme';
import { fontlariYukle } from '../device/screen/fontlar';
import { KitSayfasi } from './KitSayfasi';

export function ekSayfa(): ComponentType | undefined {
  if (!onizleme.sayfa?.startsWith('kit')) return undefined;
  // Both calls run for the kit alone, before its page is handed back.
  fontlariYukle();
  kartlariKaydet();
  return KitSayfasi;
}
