/*
 * Draws a table from rows and column descriptions. hucreler lays out one line of cells and takes
 * the function that fills them, so the head and the rows share widths, padding and borders. A cell
 * shows the column's component if there is one, else its converted value, else the raw field.
 */
import { type ReactNode, useEffect } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useDarMi } from '../../style/useWindowSizes';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

export type MiniTabloSutunu<S> = {
  baslik: string;
  /**
   * Also serves as the React key of the cell, so two columns of one table may not name the same
   * field.
   */
  sutun: keyof S & string;
  /** Per cent of the table. */
  genislik: number;
  /**
   * The result is placed inside a Yazi, so it should be something that can stand in a text.
   */
  valueConvert?: (satir: S) => ReactNode;
  /**
   * Fills the cell without a Yazi around it, and wins over valueConvert when both are given.
   */
  component?: (satir: S) => ReactNode;
};

type Props<S> = {
  veri: S[];
  sutunlar: MiniTabloSutunu<S>[];
  className?: string;
  /**
   * Turns off the grey background, which otherwise falls on the first, third and fifth rows and so
   * on.
   */
  noCiftRenk?: boolean;
};

/** A small table for phones. */
export function MiniTablo<S extends object>(props: Props<S>) {
  const { veri, sutunlar, className = '', noCiftRenk = false } = props;
  // A word that is too long for its column breaks anywhere.
  const baslikBoyutu = useDarMi() ? 10 : 13;
  // Reports in beta builds only; the table is drawn all the same. The sum must be exactly 100:
  // five columns of 20 pass, three of 33 give 99 and are reported. A caller that builds sutunlar
  // anew on each render makes this run each time.
  useEffect(() => {
    const toplam = sutunlar.reduce((ara, { genislik }) => ara + genislik, 0);
    if (derlemeBilgileri.beta && toplam !== 100) {
      console.error('Tablo sutun genişlikleri toplamı 100 olmalıdır.');
    }
  }, [sutunlar]);
  // The last column gets no right border: of five columns, those at 0 to 3 have one.
  const hucreler = (ciz: (sutun: MiniTabloSutunu<S>) => ReactNode) =>
    sutunlar.map((sutun, sira) => (
      <Kap
        key={sutun.sutun}
        className={`justify-center ph-1 pv-2 border-cizgi ${sira < sutunlar.length - 1 ? 'border-r' : ''}`}
        style2={{ width: `${sutun.genislik}%` }}
      >
        {ciz(sutun)}
      </Kap>
    ));
  return (
    <Kap className={`w-full ${className}`}>
      <Kap className="flex-row">
        {hucreler(({ baslik }) => (
          <Yazi fb fontSize={baslikBoyutu}>
            {baslik}
          </Yazi>
        ))}
      </Kap>
      {veri.map((satir, sira) => (
        <Kap
          // biome-ignore lint/suspicious/noArrayIndexKey: rows of any kind, which may have no id
          key={sira}
          className={`flex-row border-t border-cizgi ${sira % 2 === 0 && !noCiftRenk ? 'bg-gri' : ''}`}
        >
          {hucreler(({ component, valueConvert, sutun }) =>
            component ? (
              component(satir)
            ) : (
              <Yazi fontSize={14}>
                {valueConvert ? valueConvert(satir) : (satir[sutun] as ReactNode)}
              </Yazi>
            ),
          )}
        </Kap>
      ))}
    </Kap>
  );
}
