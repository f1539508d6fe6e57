import { metinBirlestir } from '../base/metinBirlestir';
import { metni } from '../base/metni';
import { yaziIzi } from '../base/yaziIzi';
import type { Taslak } from './taslak';
import { ulasmisOlabilir } from './ulasmisOlabilir';

type Metinler<Ad extends string> = { [A in Ad]: string };

/**
 * Takes over a record as the service had it when it was asked. Where its text was changed elsewhere while words of the
 * member's waited here, both are kept.
 */
export function metniBasla<Ad extends string, D extends Metinler<Ad>>(
  taslak: Taslak<D>,
  ad: Ad,
  gelen: D,
  soruldu?: number,
) {
  const onceki = taslak.oku();
  taslak.basla(gelen, soruldu);
  const yeni = taslak.oku().kayitli[ad];
  const eski = metni(onceki.yazilan[ad]);
  // A text of this phone's own, whose reply was lost, was not changed elsewhere.
  const bizimMi = ulasmisOlabilir(onceki, yeni);
  const degistiMi = yaziIzi(metni(yeni)) !== yaziIzi(metni(onceki.kayitli[ad]));
  if (degistiMi && !bizimMi) {
    taslak.yaz({ [ad]: metinBirlestir(yeni, eski) } as Partial<D>);
  }
}
