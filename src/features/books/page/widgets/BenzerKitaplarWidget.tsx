/*
 * Shows similar books in a sideways list whose heading opens the benzerKitaplar section of the
 * current book. The book passed in serves only for that link; the books shown come from the row.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import { IcerikWidgetYatay } from '../../../../lists/IcerikWidgetYatay';
import type { Kitap } from '../../../../records/kitap';

type Props = { kitaplar?: Kitap[]; kitap: Partial<Kitap>; isOnEkran?: boolean };

/** Books for readers of this one. */
export function BenzerKitaplarWidget({ kitaplar, kitap, isOnEkran }: Props) {
  const { benzerKitaplar } = useCeviri('bolumler');
  const kitapLinki = useLinkKitap();
  const { id, seo_adi } = kitap;
  return (
    <IcerikWidgetYatay
      turu="kitaplar"
      liste={kitaplar}
      baslik={benzerKitaplar}
      baslikOnPress={kitapLinki({ kitap, id, seo_adi, bolum: 'benzerKitaplar' })}
      isOnEkran={isOnEkran}
    />
  );
}
