import { useRef } from 'react';
import { gidenIslem, useGiden } from './gidenIslem';
import { objectEsitMi } from './objectEsitMi';

type Deger = string | number | boolean;

/** What the service last agreed to, for every view of the record: also one that opened while it was being saved. */
const kabuller = new Map<string, { deger: Deger; an: number }>();

/** Saves a value for all views of its record. With `hata` in the reply the old one shows again. */
export const degeriKaydet = (
  anahtar: string,
  deger: Deger,
  gonder: () => Promise<{ hata?: unknown }>,
) =>
  gidenIslem(anahtar, deger, async () => {
    const { hata } = await gonder();
    if (!hata) kabuller.set(anahtar, { deger, an: Date.now() });
  });

/**
 * A value as the member has it now: being saved, saved since the view got its record, or as the record says. When
 * `kaynak` changes, the record has the last word again; the value itself, if not given. A record that views come back
 * to is as old as `soruldu`, the time at which it was asked for.
 */
export function useKaydedilen<D extends Deger>(
  anahtar: string,
  kayittaki: D | undefined,
  kaynak: unknown = kayittaki,
  soruldu?: number,
) {
  // Several stand in each row: the newest state is noted while drawing, not by an effect after it.
  'use no memo';
  const giden = useGiden<D>(anahtar);
  const kabul = kabuller.get(anahtar);
  // What was agreed to before the view got its record is in it.
  const gelen = useRef({ anahtar, kaynak, kabul });
  if (gelen.current.anahtar !== anahtar || !objectEsitMi(gelen.current.kaynak, kaynak)) {
    gelen.current = { anahtar, kaynak, kabul };
  }
  const yeniMi = soruldu ? !!kabul && kabul.an > soruldu : kabul !== gelen.current.kabul;
  const deger = giden ?? (kabul && yeniMi ? (kabul.deger as D) : kayittaki);
  return { deger, gidiyorMu: giden !== undefined };
}
