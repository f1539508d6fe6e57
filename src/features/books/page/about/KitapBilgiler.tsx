/*
 * Draws a book's description either in full or as a short card. The card is a button that opens
 * the about page and passes the record and facts along with the link, and that page uses this same
 * component for the full form. Both forms share the first block, with the people and the text, and
 * differ in how far the text is cut and what follows it.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { seoId } from '../../../../links/routes/seoId';
import { useLinkDynamic } from '../../../../links/useLinkDynamic';
import type { Kitap } from '../../../../records/kitap';
import { Dugme } from '../../../../ui/Dugme';
import { IkonSag } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Metin } from '../../../../ui/text/Metin';
import { Yazi } from '../../../../ui/Yazi';
import { KitapSayilar } from '../stats/KitapSayilar';
import { bilgiOzeti, type Hakkinda } from './hakkinda';
import { KitapTamBilgiler } from './KitapTamBilgiler';
import { YazarGruplari } from './YazarGruplari';

type Props = {
  kitap: Partial<Kitap>;
  hakkinda?: Hakkinda | null;
  isOnEkran?: boolean;
  /** Everything at once, in place of a summary that opens. */
  tamGosterInitial?: boolean;
};

const kutu = 'mh-4 mv-2 rounded-2 bg-beyaz-v2 p-4 gap-4';

/** What a book is, who made it and what it is about. */
export function KitapBilgiler({
  kitap,
  hakkinda: gelen,
  isOnEkran,
  tamGosterInitial: tamMi = false,
}: Props) {
  const { basimBilgileri } = useCeviri('kitaplar');
  const link = useLinkDynamic();
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, and the id may be absent at first and present later.
  if (!kitap.id) return null;
  // Covers null as well as undefined; a default in the parameter list would cover only undefined.
  const hakkinda = gelen ?? {};
  // The full form lists the facts in KitapTamBilgiler, so it has no need of the summary. The empty
  // string also keeps the summary's line out of the block.
  const ozet = tamMi ? '' : bilgiOzeti(hakkinda, basimBilgileri);
  const ilkBolum = (
    <Kap className="flex-1 gap-2">
      <YazarGruplari kitap={kitap} />
      <Metin
        parse={hakkinda.bilgiParse}
        fontSize={14}
        disabledShowMore
        variant={tamMi ? 'force-no-kisaltma' : 'daha-kisa'}
      />
      {!!ozet && (
        <Yazi silik fontSize={13} satirSayisi={2}>
          {ozet}
        </Yazi>
      )}
    </Kap>
  );
  return (
    <>
      {!nu(kitap.silinme) && <KitapSayilar kitap={kitap} />}
      {tamMi ? (
        <Kap className={kutu}>
          {ilkBolum}
          <KitapTamBilgiler kitap={kitap} hakkinda={hakkinda} isOnEkran={isOnEkran} />
        </Kap>
      ) : (
        <Dugme
          className={`${kutu} flex-row items-center active:opacity-75`}
          onPress={link(
            'kitap/[idSeo]/hakkinda',
            { idSeo: seoId({ seo_adi: kitap.seo_adi, id: kitap.id }) },
            { kitap, hakkinda },
          )}
        >
          {ilkBolum}
          <IkonSag fontSize={16} silik />
        </Dugme>
      )}
      {tamMi && <Kap className="pb-safe" />}
    </>
  );
}
