/** Jobs of one key run one after another, each once the one before has ended, whichever way. */
export function siraYap() {
  const sonlar = new Map<string, Promise<unknown>>();
  return <C>(anahtar: string, is: () => Promise<C>): Promise<C> => {
    const cevap = sonlar.get(anahtar)?.then(is, is) ?? is();
    sonlar.set(anahtar, cevap);
    const bitti = () => {
      if (sonlar.get(anahtar) === cevap) sonlar.delete(anahtar);
    };
    cevap.then(bitti, bitti);
    return cevap;
  };
}
