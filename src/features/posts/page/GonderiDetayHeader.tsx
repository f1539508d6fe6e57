/*
 * Draws the post in full, below it the notice if there is one, and then a line with the number of
 * comments and the choice of their order. It is memoised with a shallow comparison, so a render of
 * the page passes it by as long as the post, the order, the titles and the count are the same
 * values as before.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi as GonderiKaydi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { KENDI_SAYFASI } from '../card/useGonderiKok';
import { GonderiYorumlarSirala } from '../comments/GonderiYorumlarSirala';
import { Gonderi } from '../Gonderi';

type Props = {
  gonderi: GonderiKaydi;
  sirala: Sayi;
  /** The comments still stand in the last order. */
  siralaniyor: boolean;
  /**
   * Comes from the last reply; GonderiDetay hands over the same array until the titles differ.
   */
  siralaBasliklar: string[];
  /** A notice between the post and its comments. */
  yorumYapBilgi: string;
  /**
   * 4 gives the title with the count, 0 the plain title.
   */
  yorumSayisi: number;
};

function GonderiDetayHeaderHam(p: Props) {
  // A post with a yorum is drawn in the 'normal' style, the others in that of the detail page.
  const { gonderi, yorumYapBilgi, yorumSayisi } = p;
  const { xYorum, yorumlarBaslik } = useCeviri('gonderiler');
  return (
    <>
      <Gonderi
        gonderiVeri={gonderi}
        uxYer={KENDI_SAYFASI}
        isOnEkran
        isOnEkranaYakin
        metinVariant="force-no-kisaltma"
        uxTuru={gonderi.yorum ? 'normal' : 'gonderiDetay'}
      />
      {!!yorumYapBilgi && (
        <Kap className="bg-mavi-silik rounded-2 mh-4 mv-2 ph-4 pv-3">
          <Yazi fontSize={14}>{yorumYapBilgi}</Yazi>
        </Kap>
      )}
      <Kap className="flex-row items-center justify-between gap-4 ph-4 min-h-11">
        <Yazi fb>{yorumSayisi > 0 ? xYorum(yorumSayisi) : yorumlarBaslik}</Yazi>
        <GonderiYorumlarSirala
          siralaBasliklar={p.siralaBasliklar}
          sirala={p.sirala}
          siralaniyor={p.siralaniyor}
          gonderi={gonderi}
        />
      </Kap>
    </>
  );
}

/** The post itself, above its comments. */
export const GonderiDetayHeader = memo(GonderiDetayHeaderHam);
