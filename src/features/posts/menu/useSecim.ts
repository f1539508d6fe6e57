import { useState } from 'react';

/** Told of a choice; `false`, also later, says that it could not be kept. */
export type SecimBildirimi<B extends unknown[]> = (...secim: B) => unknown;

/** A choice that shows at once, and gives way to the old one when it could not be kept. */
export function useSecim(ilk: string) {
  const [secili, setSecili] = useState(ilk);
  const sec = async (yeni: string, bildir: () => unknown) => {
    setSecili(yeni);
    if ((await bildir()) === false) setSecili((simdi) => (simdi === yeni ? secili : simdi));
  };
  return { secili, setSecili, sec };
}
