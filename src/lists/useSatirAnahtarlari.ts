import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useState } from 'react';
import type { ListeSatiri } from './listeTurleri';

type Anahtar = (satir: ListeSatiri, sira: number) => string;

/** The service may send a row twice: on two pages, or in two places. */
function ayriAnahtarlar(satirlar: ListeSatiri[], anahtar: Anahtar) {
  const sayilar = new Map<string, number>();
  return satirlar.map((satir, sira) => {
    const ad = anahtar(satir, sira);
    const kacinci = sayilar.get(ad) ?? 0;
    sayilar.set(ad, kacinci + 1);
    return kacinci ? `${ad} ${kacinci}` : ad;
  });
}

/**
 * Keys by which a row keeps its view, and what is open in it, when it moves. The list must not follow it, as it does
 * with the first row in sight: the reader stays where the new order has other rows.
 */
export function useSatirAnahtarlari(
  listRef: RefObject<unknown>,
  satirlar: ListeSatiri[] | undefined,
  anahtar: Anahtar,
): Anahtar {
  // The list has to know before it draws the new rows.
  'use no memo';
  const [son] = useState(() => ({
    satirlar: undefined as ListeSatiri[] | undefined,
    anahtarlar: [] as string[],
    bul: anahtar,
  }));
  // An empty list only stands between two readings.
  if (satirlar?.length && satirlar !== son.satirlar) {
    const yeniler = ayriAnahtarlar(satirlar, anahtar);
    if (son.anahtarlar.some((eski, sira) => sira < yeniler.length && eski !== yeniler[sira])) {
      const liste = listRef.current as Partial<FlashListRef<ListeSatiri>> | null;
      liste?.prepareForLayoutAnimationRender?.();
    }
    son.satirlar = satirlar;
    son.anahtarlar = yeniler;
    son.bul = (_satir, sira) => yeniler[sira] ?? String(sira);
  }
  return son.bul;
}
