import { useRef } from 'react';
import { type Deger, gidenIslem, kabuller, useGiden } from './gidenIslem';
import { objectEsitMi } from './objectEsitMi';

/** Saves a value for all views of its record. With `hata` in the reply the old one shows again. */
export function degeriKaydet<C extends { hata?: unknown }>(
  anahtar: string,
  deger: Deger,
  gonder: () => Promise<C>,
) {
  const benimkiler = kabuller();
  return gidenIslem(anahtar, deger, async () => {
    const cevap = await gonder();
    if (!cevap.hata) benimkiler.set(anahtar, { deger, an: Date.now() });
    return cevap;
  });
}

/**
 * A value as the member has it now: being saved, saved since its record was asked for (`soruldu`), or as the record
 * says. Where that time is not known, a record is as old as its view, and has the last word again when `kaynak`
 * changes: the value itself, if not given.
 */
export function useKaydedilen<D extends Deger>(
  anahtar: string,
  kayittaki: D | undefined,
  soruldu?: number,
  kaynak: unknown = kayittaki,
) {
  // Several stand in each row: the newest state is noted while drawing, not by an effect after it.
  'use no memo';
  const giden = useGiden<D>(anahtar);
  const kabul = kabuller().get(anahtar);
  const gelen = useRef({ anahtar, kaynak, kabul });
  if (gelen.current.anahtar !== anahtar || !objectEsitMi(gelen.current.kaynak, kaynak)) {
    gelen.current = { anahtar, kaynak, kabul };
  }
  const yeniMi = soruldu ? !!kabul && kabul.an > soruldu : kabul !== gelen.current.kabul;
  const deger = giden ?? (kabul && yeniMi ? (kabul.deger as D) : kayittaki);
  return { deger, gidiyorMu: giden !== undefined };
}
