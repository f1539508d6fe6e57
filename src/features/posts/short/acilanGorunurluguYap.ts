import { createStateBox } from '../../../base/createStateBox';

/** Of its height, how far the page above the list may have gone and still be on the screen. */
const EN_UZAK = 3 / 4;

/**
 * Whether the page above the list is on the screen. A row that the list still counts as seen goes before it: two
 * videos that both think so would leave one stopped for good.
 */
export function acilanGorunurluguYap() {
  const kutu = createStateBox('acilanVideoUstte', true);
  const gorunenSatirlar = new Set<number>();
  let uzaklik = 0;
  const ayarla = () => kutu.set(uzaklik <= EN_UZAK && !gorunenSatirlar.size);
  return {
    subscribe: kutu.subscribe,
    get: kutu.get,
    /** `sayfa`: how far the list has been scrolled, in pages. */
    kaydi: (sayfa: number) => {
      uzaklik = sayfa;
      ayarla();
    },
    satirDegisti: (sira: number, gorunuyor: boolean) => {
      if (gorunuyor) gorunenSatirlar.add(sira);
      else gorunenSatirlar.delete(sira);
      ayarla();
    },
  };
}
export type AcilanGorunurlugu = ReturnType<typeof acilanGorunurluguYap>;
