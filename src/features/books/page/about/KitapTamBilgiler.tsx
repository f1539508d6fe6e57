/*
 * Lays out a book's facts in a fixed order: rows of label and value, genres, subjects, rankings,
 * then a strip of other editions. The rows come as pairs from bilgiSatirlari, and the rankings and
 * editions go through doluOgeler. Those three blocks are left out when they have no items, while
 * genres and subjects are always handed to their own components.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import { IcerikWidgetYatay } from '../../../../lists/IcerikWidgetYatay';
import type { Kitap } from '../../../../records/kitap';
import { IcerikSiralamalari } from '../../../../ui/IcerikSiralamalari';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import { BilgiSatir } from './BilgiSatir';
import { bilgiSatirlari, type Hakkinda } from './hakkinda';
import { Konular } from './Konular';
import { Turler } from './Turler';

/**
 * Keeps the genres, subjects and rankings at one size. BilgiSatir has its own 14, so changing this
 * value alone would leave the rows of facts at the old size.
 */
const YAZI = 14;

type Props = { kitap: Partial<Kitap>; hakkinda: Hakkinda; isOnEkran?: boolean };

/** Every fact about a book and this edition of it. */
export function KitapTamBilgiler({ kitap, hakkinda, isOnEkran }: Props) {
  const { basimBilgileri } = useCeviri('kitaplar');
  const kitapLinki = useLinkKitap();
  const { id, seo_adi, konular } = kitap;
  // The tests below measure what doluOgeler returns, not the raw field, so the heading appears
  // only with at least one item under it.
  const siralamalar = doluOgeler(hakkinda.siralamalar);
  // The strip gets this book's id as the chosen one, and its heading links to the same book's
  // digerBaskilar section.
  const digerBaskilar = doluOgeler(hakkinda.digerBaskilar);
  // The label of a pair is also its React key, so two rows must not have the same label.
  const satirlar = bilgiSatirlari(hakkinda, basimBilgileri);
  return (
    <Kap className="gap-2">
      {satirlar.length > 0 && (
        <Kap className="md:flex-row md:flex-wrap gap-2">
          {satirlar.map(([baslik, deger]) => (
            <Kap key={baslik} className="md:w-yuzde-48">
              <BilgiSatir baslik={baslik}>{deger}</BilgiSatir>
            </Kap>
          ))}
        </Kap>
      )}
      <Turler hakkinda={hakkinda} fontSize={YAZI} />
      <Konular konular={konular} fontSize={YAZI} />
      {siralamalar.length > 0 && (
        <Kap className="gap-1 pt-2">
          <Yazi fb fontSize={YAZI}>
            {basimBilgileri.siralamalar}
          </Yazi>
          <IcerikSiralamalari siralamalar={siralamalar} fontSize={YAZI} />
        </Kap>
      )}
      {digerBaskilar.length > 0 && (
        <IcerikWidgetYatay
          isSmall
          noSpace
          turu="kitapBaskilari"
          liste={digerBaskilar}
          kitaplarSeciliId={id}
          isOnEkran={isOnEkran}
          baslik={basimBilgileri.digerBaskilar}
          baslikOnPress={kitapLinki({ kitap, id, seo_adi, bolum: 'digerBaskilar' })}
        />
      )}
    </Kap>
  );
}
