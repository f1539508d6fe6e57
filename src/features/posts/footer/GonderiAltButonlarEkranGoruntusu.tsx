/*
 * Sums up a post's reactions in one static line, and adds the views when there are some. The line
 * depends on the reactions: a post without them shows nothing here, even if it was viewed.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtBegenBos, IkonMtGozBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = { style: GonderiStyle; gonderi: Gonderi };

const FONT = 14;

function GonderiAltButonlarEkranGoruntusuHam({ style, gonderi }: Props) {
  const { etkilesim, gosterim, numberToWords } = useCeviri('ortak');
  const { id, buton, begeniSayisi, yorumSayisi, paylasimSayisi, alintiSayisi } = gonderi;
  if (!buton || !id) return null;
  // The four counts become one total, and a missing one adds 0. With 3 likes, no comment count, 4
  // reposts and 3 quotes, the sum runs 3, 3, 7, 10.
  const toplam = [begeniSayisi, yorumSayisi, paylasimSayisi, alintiSayisi].reduce<number>(
    (ara, sayi) => ara + (nu(sayi) || 0),
    0,
  );
  // Leaves before the views are looked at, so they never stand alone.
  if (toplam < 1) return null;
  const gosterimSayisi = nu(gonderi.gosterimSayisi);
  return (
    <Kap
      className={`flex-row items-center gap-1 ph-${style.yanBosluk} mb-${style.ogelerDikeyBosluk}`}
    >
      <IkonMtBegenBos fontSize={20} fontSizeForHeight={FONT} silik />
      <Yazi silik fontSize={FONT}>{`${numberToWords(toplam)} ${etkilesim}`}</Yazi>
      {gosterimSayisi > 0 && (
        <>
          <Kap className="ml-2">
            <IkonMtGozBos fontSize={20} fontSizeForHeight={FONT} silik />
          </Kap>
          <Yazi silik fontSize={FONT}>{`${numberToWords(gosterimSayisi)} ${gosterim}`}</Yazi>
        </>
      )}
    </Kap>
  );
}

/** How much a post was liked and seen, in one line, where nothing can be pressed. */
export const GonderiAltButonlarEkranGoruntusu = memo(GonderiAltButonlarEkranGoruntusuHam);
