import type { ComponentType } from 'react';
import { kartlariKaydet } from '../app/kartlariKaydet';
import { fontlariYukle } from '../device/fontlar';
import { onizleme } from '../device/onizleme';
import { KitSayfasi } from './KitSayfasi';

export function ekSayfa(): ComponentType | undefined {
  if (onizleme.sayfa !== 'kit') return undefined;
  fontlariYukle();
  kartlariKaydet();
  return KitSayfasi;
}
