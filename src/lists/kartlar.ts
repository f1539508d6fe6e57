import type { ReactNode } from 'react';
import type { ListeSatiri, RenderItemBilgisi } from './listeTurleri';

export type Satir<K = ListeSatiri> = RenderItemBilgisi<K> & { uxYer?: string };

type Oge<K> = { oge: K; sira: number; isOnEkran: boolean };
export type BlokSatiri<K = ListeSatiri> = Oge<K> & { uxYer?: string };
export type SeritKarti<K = ListeSatiri> = Oge<K> & {
  small: boolean;
  kitaplarSeciliId?: string | number;
  kitaplarSeciliUstBaskiId?: string | number;
};

// The type of a method lets a renderer name the record that it draws.
type Ciz<B> = { ciz(bilgi: B): ReactNode }['ciz'];
type Tablo<B> = Record<string, Ciz<B>>;

/** What a feature draws in lists. */
export type Kartlar = {
  /** Rows, by their `renderTuru`. */
  satir?: Tablo<Satir>;
  /** What fills the gap under a row, by the row's `renderTuru`. */
  satirAlti?: Tablo<ListeSatiri>;
  /** Cards of a strip, by the strip's `turu`. */
  serit?: Tablo<SeritKarti>;
  /** Rows of a block under a title, by the block's `turu`. */
  blok?: Tablo<BlokSatiri>;
};

export const kartlar = {
  satir: new Map<string, Ciz<Satir>>(),
  satirAlti: new Map<string, Ciz<ListeSatiri>>(),
  serit: new Map<string, Ciz<SeritKarti>>(),
  blok: new Map<string, Ciz<BlokSatiri>>(),
};

function ekle<B>(tablo: Map<string, Ciz<B>>, yeniler: Tablo<B> = {}) {
  for (const [turu, ciz] of Object.entries(yeniler)) {
    if ((tablo.get(turu) ?? ciz) !== ciz) throw new Error(`Two cards draw "${turu}"`);
    tablo.set(turu, ciz);
  }
}

export function kartlariEkle({ satir, satirAlti, serit, blok }: Kartlar) {
  ekle(kartlar.satir, satir);
  ekle(kartlar.satirAlti, satirAlti);
  ekle(kartlar.serit, serit);
  ekle(kartlar.blok, blok);
}
