/*
 * Draws one book with its cover, title, a line for page and first author, a progress bar and a
 * menu at the side. `isProfil` switches between two layouts: as wide as the content in a strip, or
 * filling the row. `okumaCubugu` turns the percentage into the width and colour of the bar.
 */
import { noktali } from '../../../../base/noktali';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkGonderi } from '../../../../links/useLinkGonderi';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import { KitapResmi } from '../../../../media/KitapResmi';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import type { SuAndaOkunan } from '../profilOkuru';
import { OkurSuAndaOkuduklariItemMenu } from './OkurSuAndaOkuduklariItemMenu';
import { okumaCubugu } from './okumaCubugu';

type Props = {
  item: SuAndaOkunan;
  /**
   * Needed only for the line between books: in a strip, index 0 has none before it.
   */
  index: number;
  /** In a strip: parted from the one before, and no wider than its content. */
  isProfil?: boolean;
};

/**
 * Greatest width of the bar. Half of it is the least, so the bar stays between 60 and 120 wide
 * however short the title is.
 */
const CUBUK = 120;

/** A book that is being read, and how far. */
export function OkurSuAndaOkuduklariItem({ item, index, isProfil }: Props) {
  const { okurSuAnda } = useCeviri('ortak');
  const kitapLinki = useLinkKitap();
  const gonderiLinki = useLinkGonderi();
  const { kitap, sayfa, gonderiId } = item;
  // An entry may come without its book, and then there is neither a title nor a link to draw.
  if (!kitap) return null;
  const { adi, resim, ilkYazar } = kitap;
  // Page 0 ends the `&&` early, so no page text is made for a book whose page is not known.
  const bilgi = noktali(nu(sayfa) && okurSuAnda.sayfa(nu(sayfa)), ilkYazar);
  // A book at 10 per cent gets a red bar filled to 30; at 50 it is filled to 50 and turns green.
  const { yuzde, yarisiOkunduMu } = okumaCubugu(item.yuzde);
  // The reader's post about the book goes first; without a `gonderiId` the press leads to the book
  // itself.
  const link = nu(gonderiId)
    ? gonderiLinki({ islemid: gonderiId })
    : kitapLinki({ seo_adi: kitap.seo_adi, id: kitap.id, kitap });
  return (
    <Kap className={`flex-row items-center ${isProfil ? '' : 'flex-1'}`}>
      {isProfil && index > 0 && <Kap className="w-px h-10 bg-gri mr-3" />}
      <Dugme
        className={`flex-row items-center gap-2 active:opacity-50__i ${isProfil ? '' : 'flex-1'}`}
        onPress={link}
      >
        <KitapResmi r={resim} w={32} alt={adi} />
        <Kap className={isProfil ? 'max-w-50' : 'flex-1'}>
          <Yazi tekSatir fontSize={14}>
            {adi}
          </Yazi>
          {!!bilgi && (
            <Yazi silik tekSatir fontSize={12}>
              {bilgi}
            </Yazi>
          )}
          <Kap
            className="bg-gri rounded-full overflow-hidden mt-1 w-full"
            style2={{ height: 2, maxWidth: CUBUK, minWidth: CUBUK / 2 }}
          >
            <Kap
              className={`h-full rounded-full ${yarisiOkunduMu ? 'bg-yesil' : 'bg-kirmizi'}`}
              style2={{ width: `${yuzde}%` }}
            />
          </Kap>
        </Kap>
      </Dugme>
      <OkurSuAndaOkuduklariItemMenu kitap={kitap} />
    </Kap>
  );
}
