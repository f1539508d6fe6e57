/*
 * Introduces the author of a book: a button with picture, name, genres and number of books, then a
 * short text, then a sideways list of the author's books if there are any. The data sits one level
 * down in oge, and its parts are optional apart from the author's name. The button and the heading
 * of the list both lead to the author, the latter to the section that the list names.
 */
import { noktali } from '../../../../base/noktali';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkYazar } from '../../../../links/useLinkYazar';
import { IcerikWidgetYatay } from '../../../../lists/IcerikWidgetYatay';
import { Widget } from '../../../../lists/Widget';
import type { Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import type { MetinParse } from '../../../../records/metinParse';
import type { Yazar } from '../../../../records/yazar';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { YazarResmi } from '../../../../ui/picture/YazarResmi';
import { Metin } from '../../../../ui/text/Metin';
import { Yazi } from '../../../../ui/Yazi';

type Props = {
  veri: {
    oge?: {
      item?: Yazar & { kitapSayisi?: Sayi };
      sadeBilgiler?: { bilgiParse?: MetinParse };
      /**
       * May be null or have an empty list; the text above it is then the end of the widget.
       */
      kitaplarWidget?: { liste?: Kitap[]; baslik?: string; bolum?: string } | null;
    };
  };
  /**
   * Only its two ids are used, to tell the list of the author's books which book and parent
   * edition the page is about.
   */
  kitap: Partial<Kitap>;
  isOnEkran?: boolean;
};

/** Who wrote a book, and what else. */
export function KitapYazarHakkinda({ veri, kitap, isOnEkran }: Props) {
  const m = useCeviri('ortak');
  const yazarLinki = useLinkYazar();
  // A row without oge gives an empty object here, so the author is undefined and the next check
  // ends the drawing.
  const { item: yazar, sadeBilgiler, kitaplarWidget } = veri.oge ?? {};
  // The name is the visible label and the picture's alternative text. Without it the whole widget
  // is left out, even if the row brings a text or books.
  if (!yazar?.adi) return null;
  return (
    <Widget baslik={m.yazarHakkinda}>
      <Kap className="ph-4 gap-3">
        <Dugme
          className="flex-row items-center gap-3 active:opacity-75"
          onPress={yazarLinki({ yazar })}
        >
          <YazarResmi r={yazar.resim} w={60} alt={yazar.adi} />
          <Kap className="flex-1">
            <Yazi fb>{yazar.adi}</Yazi>
            <Yazi silik fontSize={12}>
              {noktali(yazar.turlerAdi, m.kitapSayisi(nu(yazar.kitapSayisi)))}
            </Yazi>
          </Kap>
        </Dugme>
        <Metin parse={sadeBilgiler?.bilgiParse} fontSize={14} />
        {!!kitaplarWidget?.liste?.length && (
          <IcerikWidgetYatay
            isSmall
            noSpace
            turu="kitaplar"
            liste={kitaplarWidget.liste}
            baslik={kitaplarWidget.baslik}
            baslikOnPress={yazarLinki({ yazar, bolum: kitaplarWidget.bolum })}
            kitaplarSeciliId={kitap.id}
            kitaplarSeciliUstBaskiId={kitap.ustBaskiId}
            isOnEkran={isOnEkran}
          />
        )}
      </Kap>
    </Widget>
  );
}
