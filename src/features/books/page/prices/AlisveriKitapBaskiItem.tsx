/*
 * Draws one edition as a bordered card with cover, title, author and edition facts, followed by a
 * line per store price. The facts come from parsing baskiBilgileriArray during render, and the
 * prices from the item itself, so the card makes no request for them here. When no prices remain
 * after doluOgeler, a single notice takes their place.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { useCeviri } from '../../../../lang/useCeviri';
import { KitapResmi } from '../../../../media/KitapResmi';
import type { Kitap } from '../../../../records/kitap';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import { BaskiBilgisi } from '../../sheet/BaskiBilgisi';
import { useBaskiBilgileriParse } from '../../sheet/useBaskiBilgileriParse';
import { Fiyat } from './Fiyat';
import { FiyatYok } from './FiyatYok';
import type { MagazaFiyati } from './magazaFiyati';

/** An edition, and what each store asks for it. */
export function AlisveriKitapBaskiItem({ item }: { item: Kitap & { fiyatlar?: MagazaFiyati[] } }) {
  const { fiyatBilgisiBulunamadi } = useCeviri('ortak');
  const parse = useBaskiBilgileriParse();
  const { adi, yazarAdi, resim, baskiBilgileriArray } = item;
  const fiyatlar = doluOgeler(item.fiyatlar);
  // An edition without a title gets no card, even if it has prices.
  if (!adi) return null;
  // Facts are keyed by baslik and prices by id, so each has to be unique within the edition.
  return (
    <Kap className="mt-2 mh-4 p-3 flex-row gap-3 rounded-2 border border-cizgi">
      <KitapResmi r={resim} w={60} alt={adi} />
      <Kap className="flex-1 gap-2">
        <Kap>
          <Yazi fm>{adi}</Yazi>
          <Yazi silik fontSize={13}>
            {yazarAdi}
          </Yazi>
        </Kap>
        <Kap className="flex-row flex-wrap gap-1">
          {parse(baskiBilgileriArray).bilgiler.map((bilgi) => (
            <BaskiBilgisi key={bilgi.baslik} {...bilgi} />
          ))}
        </Kap>
        {fiyatlar.length ? (
          fiyatlar.map((fiyat) => <Fiyat key={fiyat.id} item={fiyat} />)
        ) : (
          <FiyatYok fontSize={12}>{fiyatBilgisiBulunamadi}</FiyatYok>
        )}
      </Kap>
    </Kap>
  );
}
