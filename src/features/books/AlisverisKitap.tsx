/*
 * Shows a book with its prices, or the prices alone with onlyAlt. fiyatBolumu picks one of four
 * forms, tested in this order: a note that there is no price, the offer of a single store, the
 * cheapest price, or the list of offers. The book may come from the row or from its first offer;
 * with neither, nothing is rendered.
 */
import { doluOgeler } from '../../base/doluOgeler';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDis } from '../../links/useLinkDis';
import { useLinkKitap } from '../../links/useLinkKitap';
import type { Isaret } from '../../records/degerler';
import type { Kitap } from '../../records/kitap';
import { Dugme } from '../../ui/Dugme';
import { IkonDisLink, IkonMtAlisverisBos } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { KitapList } from './KitapList';
import { Fiyat } from './page/prices/Fiyat';
import { FiyatYok } from './page/prices/FiyatYok';
import { enUcuz, type MagazaFiyati } from './page/prices/magazaFiyati';

/** A row that holds a book and its prices. */
export type FiyatliKitap = {
  kitap?: Kitap | null;
  fiyatlar?: MagazaFiyati[];
  /** The list shows the offers of one store. */
  magazaMi?: Isaret;
};
type Props = {
  item: FiyatliKitap;
  /** The cheapest price alone. */
  onlyGenel?: boolean;
  /** Without the book. */
  onlyAlt?: boolean;
};

const satir = 'flex-row items-center gap-2 pv-1 active:opacity-75';

/** A book with what stores ask for it. */
export function AlisverisKitap({ item, onlyGenel, onlyAlt }: Props) {
  const { fiyatBulunamadi, satinAl, fiyatlariGor } = useCeviri('ortak');
  const kitapLinki = useLinkKitap();
  const dis = useLinkDis();
  const fiyatlar = doluOgeler(item.fiyatlar);
  const [ilk] = fiyatlar;
  // The first offer's book is preferred for display, the row's own for the link: a row of book 5
  // whose first offer carries book 8 shows 8 and links to 5.
  const gosterilen = (ilk?.kitap ?? item.kitap) as Kitap | undefined;
  if (!gosterilen) return null;
  // The prices may come without the book that they are for.
  const kitap = item.kitap ?? gosterilen;
  // The store's id goes along only in a store's list; otherwise it is undefined.
  const link = kitapLinki({
    kitap,
    id: kitap.id,
    seo_adi: kitap.seo_adi,
    bolum: 'fiyatlar',
    magazaId: (item.magazaMi && ilk?.magaza?.id) || undefined,
  });

  const fiyatBolumu = () => {
    // A store's list shows the first offer alone, so a missing price there means no price at all.
    // Elsewhere another offer may still have one.
    if (!ilk || (item.magazaMi && !ilk.fiyat)) {
      return <FiyatYok fontSize={14}>{fiyatBulunamadi}</FiyatYok>;
    }
    if (item.magazaMi) {
      // An offer without a link still shows its price, but pressing it does nothing.
      return (
        <Dugme className={satir} onPress={ilk.link ? dis(ilk.link) : undefined} hitSlop={8}>
          <Yazi fm tekSatir fontSize={14}>
            {ilk.fiyat}
          </Yazi>
          <Yazi fb color="mavi" fontSize={14}>
            {satinAl}
          </Yazi>
          <IkonDisLink fontSize={14} color="mavi" />
        </Dugme>
      );
    }
    if (onlyGenel) {
      // This press leads to the prices section of the book, not out to a store.
      return (
        <Dugme className={satir} onPress={link} hitSlop={8}>
          <Yazi fm fontSize={14}>
            {enUcuz(fiyatlar)?.fiyat}
          </Yazi>
          <IkonMtAlisverisBos fontSize={14} color="mavi" />
          <Yazi fb color="mavi" fontSize={14}>
            {fiyatlariGor(fiyatlar.length)}
          </Yazi>
        </Dugme>
      );
    }
    return (
      <Kap className="gap-2 pt-2">
        {fiyatlar.map((fiyat) => fiyat.fiyat && <Fiyat key={fiyat.id} item={fiyat} />)}
      </Kap>
    );
  };
  return onlyAlt ? (
    fiyatBolumu()
  ) : (
    <KitapList veri={gosterilen} buton link={link} alt={fiyatBolumu()} />
  );
}
