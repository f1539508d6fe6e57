/*
 * Holds a number for each animated node and plays an animation as a single timer on saat. When the
 * time is up, the node jumps to its last value and the callback runs; values in between are not
 * made. Connections between nodes and views do nothing, so a value stays with the node it was set
 * on.
 */
import type { Saat } from './Saat';

type Ayar = { type: string; toValue?: number; frames?: number[]; iterations?: number };
type Bitis = (sonuc: { finished: boolean; value?: number }) => void;

/**
 * Milliseconds of one frame at 60 a second: 30 frames take 500.
 */
const KARE = 1000 / 60;

/** React Native's own animations, which the phone runs by itself: they only come to their end here. */
export function yerelAnimasyon(saat: Saat, yay: (olay: string, veri: unknown) => void) {
  const degerler = new Map<number, number>();
  // Keyed by the animation's id, not by its node.
  const surenler = new Map<number, { is: number; bitti: Bitis }>();
  const dinlenen = new Set<number>();
  const bos = () => {};
  const ata = (dugum: number, deger: number) => {
    degerler.set(dugum, deger);
    if (dinlenen.has(dugum)) yay('onAnimatedValueUpdate', { tag: dugum, value: deger, offset: 0 });
  };
  return {
    createAnimatedNode: (dugum: number, { value }: { value?: number }) => {
      // A node without a value gets no entry, and getValue then answers 0.
      if (value !== undefined) degerler.set(dugum, value);
    },
    getValue: (dugum: number, cevap: (deger: number) => void) => cevap(degerler.get(dugum) ?? 0),
    setAnimatedNodeValue: ata,
    startListeningToAnimatedNodeValue: (dugum: number) => dinlenen.add(dugum),
    stopListeningToAnimatedNodeValue: (dugum: number) => dinlenen.delete(dugum),
    startAnimatingNode: (id: number, dugum: number, ayar: Ayar, bitti: Bitis) => {
      // One that runs for ever never comes to its end.
      if (ayar.iterations === -1) return;
      const is = saat.kur(
        () => {
          // Forgotten before bitti runs, so a stopAnimation called from there finds nothing and
          // cannot end it twice.
          surenler.delete(id);
          // Without toValue the node keeps the value it has.
          const value = ayar.toValue ?? degerler.get(dugum) ?? 0;
          ata(dugum, value);
          bitti({ finished: true, value });
        },
        (ayar.frames?.length ?? 30) * KARE,
      );
      surenler.set(id, { is, bitti });
    },
    stopAnimation: (id: number) => {
      const suren = surenler.get(id);
      surenler.delete(id);
      // Already ended, or endless and so not stored: bitti is not called.
      if (!suren) return;
      saat.iptal(suren.is);
      suren.bitti({ finished: false });
    },
    startOperationBatch: bos,
    finishOperationBatch: bos,
    updateAnimatedNodeConfig: bos,
    connectAnimatedNodes: bos,
    disconnectAnimatedNodes: bos,
    setAnimatedNodeOffset: bos,
    flattenAnimatedNodeOffset: bos,
    extractAnimatedNodeOffset: bos,
    connectAnimatedNodeToView: bos,
    connectAnimatedNodeToShadowNodeFamily: bos,
    disconnectAnimatedNodeFromView: bos,
    restoreDefaultValues: bos,
    dropAnimatedNode: bos,
    addAnimatedEventToView: bos,
    removeAnimatedEventFromView: bos,
    addListener: bos,
    removeListeners: bos,
  };
}
