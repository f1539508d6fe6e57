/*
 * Shows the score of a book beside bars that tell how the ratings are spread over the stars. The
 * raw rows pass through yildizDagilimi, which folds them into star groups, and each group becomes
 * one row of icons with a bar. The line below the bars counts the readers and the reviews. Nothing
 * is drawn for a book without ratings.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { Widget } from '../../../../lists/Widget';
import type { Sayi } from '../../../../records/degerler';
import { useDarMi } from '../../../../style/useWindowSizes';
import { IkonYildiz } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import type { YuzdeSatiri } from '../stats/OkurProfili';
import { YuzdeCubugu } from '../stats/YuzdeCubugu';
import { yildizDagilimi } from './yildizDagilimi';

type Props = {
  veri: {
    /**
     * Ready-made text: "10.0" and "10,0" are drawn as 10, while "9,0" stays as it is.
     */
    puan?: string;
    puan_kisiDuz?: Sayi;
    puanDizisi?: YuzdeSatiri[];
    incelemeSayisiDuz?: Sayi;
  };
};

/**
 * Cut to the length of a row: slice(0, 3) draws three stars.
 */
const yildizlar = [1, 2, 3, 4, 5];

/** How readers rated a book. */
export function PuanKutusu({ veri }: Props) {
  const m = useCeviri('ortak');
  // Long bars would reach into the score beside them.
  const darMi = useDarMi();
  const { puan, puan_kisiDuz, puanDizisi, incelemeSayisiDuz } = veri;
  // A count of zero, an empty score or a missing list hides the whole box. An empty list passes,
  // and the score then stands without bars.
  if (nu(puan_kisiDuz) < 1 || !puan || !puanDizisi) return null;
  return (
    <Widget baslik={m.puan}>
      <Kap className="flex-row items-center gap-4 ph-4">
        <Kap>
          <Yazi fb fontSize={55} className="letter-tight">
            {/^10[.,]0$/.test(puan) ? '10' : puan}
          </Yazi>
          <Yazi silik fm textCenter fontSize={14}>
            {m.onUzerinden}
          </Yazi>
        </Kap>
        <Kap className="flex-1 items-end gap-1">
          {yildizDagilimi(puanDizisi).map(([yildiz, yuzde]) => (
            <Kap key={yildiz} className="flex-row items-center gap-2">
              <Kap className="flex-row">
                {yildizlar.slice(0, yildiz).map((no) => (
                  <IkonYildiz key={no} silik fontSize={8} />
                ))}
              </Kap>
              <YuzdeCubugu yuzde={yuzde} className={`${darMi ? 'w-30' : 'w-40'} h-1_5`} />
            </Kap>
          ))}
          <Yazi silik fm fontSize={12}>
            {`${m.numberToWords(nu(puan_kisiDuz))} ${m.kisi}${m.incelemeSayisi(incelemeSayisiDuz ?? 0)}`}
          </Yazi>
        </Kap>
      </Kap>
    </Widget>
  );
}
