/*
 * Draws counts as a wrapping row of buttons, each with an icon, a number and a label. The records
 * decide what appears: bolum makes a count pressable and gives it the stronger look, and without
 * it the same box is drawn muted and inert. The label is also the key, so two counts in a list
 * should not share one.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import type { Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import { Dugme } from '../../../../ui/Dugme';
import {
  IkonMtBegenDolu,
  IkonMtGozBos,
  IkonOkuyorDolu,
  IkonV3AlintiDolu,
  IkonV3IncelemeDolu,
} from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';

export type SayiOgesi = {
  baslik?: string;
  /**
   * A count that is absent is shown as zero.
   */
  sayi?: Sayi;
  /** The section of the book's page that lists what is counted. */
  bolum?: string;
  /**
   * Goes into the link as s, next to the section, and has no effect without bolum.
   */
  sirala?: string;
  ikon?: string;
};

/**
 * The keys are the values that a record's ikon may have. A new kind of icon needs an entry here
 * before it is drawn.
 */
const ikonlar = {
  okudu: IkonOkuyorDolu,
  gosterim: IkonMtGozBos,
  inceleme: IkonV3IncelemeDolu,
  alinti: IkonV3AlintiDolu,
  kalp: IkonMtBegenDolu,
};

/** Counts of a book, each leading to what it counts. */
export function SayilarButon({ kitap, sayilar }: { kitap: Partial<Kitap>; sayilar?: SayiOgesi[] }) {
  const { numberToWords } = useCeviri('ortak');
  const kitapLinki = useLinkKitap();
  const { id, seo_adi } = kitap;
  return (
    <Kap className="flex-row flex-wrap gap-2 ph-4">
      {doluOgeler(sayilar).map(({ baslik, sayi, bolum, sirala, ikon = '' }) => {
        // The name comes from data, so only own keys count: a plain lookup of toString would find
        // the inherited function and try to draw it. An unknown name, or the empty default, gives
        // false and the count appears without an icon.
        const Ikon = Object.hasOwn(ikonlar, ikon) && ikonlar[ikon as keyof typeof ikonlar];
        return (
          <Dugme
            key={baslik}
            className="flex-row items-center gap-2 rounded-2 border border-cizgi ph-3 pv-2 active:bg-button-selected"
            noPress={!bolum}
            onPress={bolum ? kitapLinki({ kitap, id, seo_adi, bolum, s: sirala }) : undefined}
          >
            {Ikon && <Ikon fontSize={18} silik={!bolum} />}
            <Kap>
              <Yazi fontSize={15} fm={!!bolum} silik={!bolum}>
                {numberToWords(sayi ?? 0)}
              </Yazi>
              <Yazi tekSatir fontSize={12} color={bolum ? 'silik' : 'silik-v2'}>
                {baslik}
              </Yazi>
            </Kap>
          </Dugme>
        );
      })}
    </Kap>
  );
}
