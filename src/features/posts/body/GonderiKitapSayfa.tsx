/*
 * Draws a wrapping row with the reading progress first and then the entries of the post, such as
 * ratings and links. Entries come from two lists, `govde` before `govdeSayfa`. A 'yatay' style
 * drops the progress and keeps only entries marked `isPuan`; if nothing is left, the result is
 * null.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { emptyObject } from '../../../base/emptyObject';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';
import { GonderiKitapSayfaOgesi } from './GonderiKitapSayfaOgesi';
import { incelemeMi } from './gonderiMetni';
import { okumaYuzdesi } from './okumaYuzdesi';

type Props = { veri: Gonderi; styles: GonderiStyle };

function Ilerleme({ sayfa, toplamSayfa }: NonNullable<Gonderi['sayfa']>) {
  const { sayfaKisaltma, sayfaAralik, sayfaYuzdeMetni } = useCeviri('ortak');
  // The percentage is capped at 100, which is why the test for a finished book can be an exact
  // comparison.
  const yuzde = okumaYuzdesi(sayfa, toplamSayfa);
  const aralik = sayfaAralik(sayfa ?? 0, toplamSayfa ?? 0);
  // The first text that applies wins: the total alone at 100, the range alone at 0, and the
  // percentage with the range in between. The bar below follows the same number: no fill at 0, red
  // up to and including 90, green from there on.
  const yazi =
    (yuzde === 100 && `${toplamSayfa} ${sayfaKisaltma}`) ||
    (yuzde === 0 && `${aralik} ${sayfaKisaltma}`) ||
    sayfaYuzdeMetni(yuzde, aralik);
  return (
    <Kap>
      <Yazi silik tekSatir fontSize={13}>
        {yazi}
      </Yazi>
      <Kap className="h-0_5 bg-gri-v2 rounded-full">
        {yuzde > 0 && (
          <Kap
            className={`h-0_5 rounded-full ${yuzde > 90 ? 'bg-yesil' : 'bg-kirmizi'}`}
            style2={{ width: `${yuzde}%` }}
          />
        )}
      </Kap>
    </Kap>
  );
}

function GonderiKitapSayfaHam({ veri, styles }: Props) {
  const { sayfa } = veri;
  const yatayMi = styles.uxTuru === 'yatay';
  const ogeler = [...doluOgeler(veri.govde), ...doluOgeler(veri.govdeSayfa)].filter(
    ({ isPuan }) => !yatayMi || nu(isPuan),
  );
  // `sayfa` is tested first, so a missing record never reaches `emptyObject` or the spread below.
  const ilerlemeVarMi = !!sayfa && !emptyObject(sayfa) && !yatayMi;
  if (!ilerlemeVarMi && !ogeler.length) return null;
  // A review gets none of these classes, because it draws this row inside its own padded block.
  const kutu = `bg-beyaz-v2 pv-1_5 md:rounded-${styles.roundedXl} ${yatayMi ? '' : `ph-${styles.yanBosluk}`}`;
  return (
    <Kap
      className={`flex-row flex-wrap items-center gap-1 mb-${styles.ogelerDikeyBosluk} ${incelemeMi(veri) ? '' : kutu}`}
    >
      {ilerlemeVarMi && <Ilerleme {...sayfa} />}
      {ogeler.map((oge, sira) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the entries have no ids
        <GonderiKitapSayfaOgesi key={sira} oge={oge} yatayMi={yatayMi} />
      ))}
    </Kap>
  );
}

/** How far a reader is in a book, and how it was rated. */
export const GonderiKitapSayfa = memo(GonderiKitapSayfaHam);
