/*
 * Draws a headed box of topic categories as one row of a list.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { type KategoriDugmesi, KategoriKutusu } from '../KategoriKutusu';

/** The kinds of topics, among the rows of topics. */
export function KonularKategoriler({ items }: { items?: KategoriDugmesi[] | null }) {
  const { kategoriler } = useCeviri('ortak');
  const liste = doluOgeler(items ?? []);
  // A null list is treated as an empty one, and the heading disappears together with the box, so
  // no title stands over nothing.
  if (!liste.length) return null;
  return (
    <Kap className="mv-2">
      <Yazi fb fontSize={18} className="ph-4">
        {kategoriler}
      </Yazi>
      <KategoriKutusu liste={liste} />
    </Kap>
  );
}
