const unutanlar: (() => void)[] = [];

/** A part of what the service remembers: made when first asked for, and anew after a reset. */
export function durumParcasi<T>(ilk: () => T): () => T {
  let tutulan: { deger: T } | undefined;
  unutanlar.push(() => {
    tutulan = undefined;
  });
  return () => {
    tutulan ??= { deger: ilk() };
    return tutulan.deger;
  };
}

/** The same, one for each member. */
export function uyeParcasi<T>(ilk: (uyeId: number) => T): (uye: { id: number }) => T {
  const hepsi = durumParcasi(() => new Map<number, { deger: T }>());
  return ({ id }) => {
    const tutulan = hepsi().get(id) ?? { deger: ilk(id) };
    hepsi().set(id, tutulan);
    return tutulan.deger;
  };
}

export const herSeyiUnut = () => {
  for (const unut of unutanlar) unut();
};
