import type { RaporButonKaydi } from '../../src/records/okumaRaporu';
import { konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import type { Istek } from '../istek';
import type { OrnekOkur } from '../readers/okurlar';

const ARALIK = 11;

const konuAdlari = ['Okuma Alışkanlığı', 'Book Club', 'Müasir ədəbiyyat'];

/** The topic that reports and photos of the year are shared under. */
export function raporKonusu(istek: Istek, { dil }: OrnekOkur) {
  const konu = konular().find((biri) => biri.dil === dil && konuAdlari.includes(biri.adi));
  return konu && konuKaydi(istek, konu);
}

/** The year that has just been read, from December on. */
export function raporSenesi() {
  const simdi = new Date();
  return simdi.getFullYear() - (simdi.getMonth() < ARALIK ? 1 : 0);
}

export const raporButonu = (istek: Istek, uye: OrnekOkur) =>
  ({
    uyeId: uye.id,
    sene: raporSenesi(),
    isFotoVar: true,
    fotoKonu: raporKonusu(istek, uye),
    renderTuru: 'raporButon',
  }) satisfies RaporButonKaydi;
