import type { UnknownAction } from '@reduxjs/toolkit';

type Islemler<D> = Record<string, (durum: D, deger: never) => D>;
type Yapici<I> = I extends (durum: never, deger: infer P) => unknown
  ? unknown extends P
    ? () => UnknownAction
    : (deger: P) => UnknownAction
  : never;

/**
 * A slice of the store. Reducers are plain functions: what goes in stays the very same record, which drafts and
 * frozen copies would not give.
 */
export function dilimYap<D, I extends Islemler<D>>(ad: string, ilk: D, islemler: I) {
  const turler = new Map(Object.entries(islemler).map(([islem, fn]) => [`${ad}/${islem}`, fn]));
  const actions = Object.fromEntries(
    Object.keys(islemler).map((islem) => [
      islem,
      (payload: unknown) => ({ type: `${ad}/${islem}`, payload }),
    ]),
  ) as unknown as { [K in keyof I]: Yapici<I[K]> };
  const reducer = (durum: D = ilk, action: UnknownAction): D =>
    turler.get(action.type)?.(durum, action.payload as never) ?? durum;
  return { actions, reducer };
}
