import { nu } from '../../base/nu';
import type { Konu } from '../../records/konu';
import type { Taslak } from '../taslak';

/** What a draft holds of its topic. */
export type KonuAlanlari = { konuId: string; konu?: Konu | null };

/** The id may come without the record that the field shows. */
export function konuAlanlari(konu?: Partial<Konu> | null, id?: unknown): KonuAlanlari {
  if (nu(konu?.id)) return { konuId: String(konu?.id), konu: konu as Konu };
  return { konuId: nu(id) ? String(id) : '', konu: undefined };
}

/** Notes the choice of a topic field. The topic that was there, chosen again, is no change. */
export function konuYaz<D extends KonuAlanlari>(taslak: Taslak<D>, secilen?: Konu) {
  const yeni = konuAlanlari(secilen);
  const { konuId = '', konu } = taslak.oku().kayitli;
  taslak.yaz((yeni.konuId === konuId ? { konuId, konu } : yeni) as Partial<D>);
}
