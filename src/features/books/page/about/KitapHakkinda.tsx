/*
 * Shows the full description of a book from the record in the router cache, with no request of its
 * own. If there is no record, or it has no name, the book's main page is drawn instead, and that
 * one does ask the service.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetRouterCache } from '../../../../links/page/useGetRouterCache';
import type { Kitap } from '../../../../records/kitap';
import { Kap } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { Scroll } from '../../../../ui/Scroll';
import { KitapSayfasi } from '../KitapSayfasi';
import type { Hakkinda } from './hakkinda';
import { KitapBilgiler } from './KitapBilgiler';

/** All that is known of a book, over its page. */
export function KitapHakkinda() {
  const baslik = useCeviri('bolumler').hakkinda;
  const verilen = useGetRouterCache<{ kitap: Kitap; hakkinda: Hakkinda }>('kitap/[idSeo]/hakkinda');
  // The empty object keeps the destructuring from throwing when nothing is cached; kitap is then
  // undefined and the test below fails.
  const { kitap, hakkinda } = verilen ?? {};
  // Opened by its address, which brings no record.
  if (!kitap?.adi) return <KitapSayfasi />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={baslik}
        baslikMini={kitap.adi}
        resimTuru="kitap"
        resimAdresi={kitap.resim ?? undefined}
      />
      <Scroll className="flex-1">
        <KitapBilgiler kitap={kitap} hakkinda={hakkinda} isOnEkran tamGosterInitial />
      </Scroll>
    </Kap>
  );
}
