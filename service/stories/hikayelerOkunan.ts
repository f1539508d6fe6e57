import { uyeParcasi } from '../durumParcasi';
import type { Istek } from '../istek';
import { uyeSecimleri } from '../uyeSecimleri';
import { bolumBul, yayindakiBolumler } from './bolumler';
import type { OrnekHikaye } from './hikayeler';

/** How far each member has read, by chapter. */
export const okunanlar = uyeParcasi(
  () =>
    new Map<number, number>([
      [1, 100],
      [2, 62],
      [16, 0],
    ]),
);
export const puanlar = uyeParcasi(() => new Map<number, number>([[1, 9]]));
/** Members who want to find adult stories as well. */
export const yetiskinAcanlar = uyeSecimleri<'acik'>();

export const OKUNDU = 90;

/** The furthest point stays: who turns back to a line has still read what follows. */
export function okunaniYaz(uye: { id: number }, bolumId: number, yuzdelik: number) {
  if (!bolumBul(bolumId)) return;
  const eski = okunanlar(uye).get(bolumId) ?? 0;
  okunanlar(uye).set(bolumId, Math.min(100, Math.max(0, eski, yuzdelik)));
}

/** Where a member stands in a story. */
export function okumaDurumu({ uye }: Istek, { id }: OrnekHikaye) {
  const bolumler = yayindakiBolumler(id);
  const yuzdeler = uye && okunanlar(uye);
  const okunduMu = (bolumId: number) => (yuzdeler?.get(bolumId) ?? 0) >= OKUNDU;
  const siradaki = bolumler.findIndex((bolum) => !okunduMu(bolum.id));
  return {
    basladiMi: bolumler.some((bolum) => yuzdeler?.has(bolum.id)),
    kalan: bolumler.filter((bolum) => !okunduMu(bolum.id)).length,
    siradaki: bolumler[siradaki],
    sira: siradaki + 1,
  };
}
