type Ayarlar<T> = {
  /** Quiet time before the batch goes out. */
  delay: number;
  /** False: the batch waits for the next one. */
  onFlush: (grup: T[]) => Promise<boolean>;
};

/** Gathers items and hands them over together once no more have come for a while. */
export function ertelenenKuyruk<T>({ delay, onFlush }: Ayarlar<T>) {
  let ogeler: T[] = [];
  let sifirlama = 0;
  let zamanlayici: ReturnType<typeof setTimeout> | undefined;

  const bosalt = async () => {
    clearTimeout(zamanlayici);
    const grup = ogeler;
    if (!grup.length) return;
    ogeler = [];
    const sira = sifirlama;
    const olduMu = await onFlush(grup).catch(() => false);
    if (!olduMu && sira === sifirlama) ogeler = [...grup, ...ogeler];
  };
  return {
    enqueue(oge: T) {
      ogeler.push(oge);
      clearTimeout(zamanlayici);
      zamanlayici = setTimeout(() => void bosalt(), delay);
    },
    discard(uyarMi: (oge: T) => boolean): boolean {
      const onceki = ogeler.length;
      ogeler = ogeler.filter((oge) => !uyarMi(oge));
      return ogeler.length < onceki;
    },
    bosalt,
    reset() {
      clearTimeout(zamanlayici);
      sifirlama++;
      ogeler = [];
    },
  };
}
