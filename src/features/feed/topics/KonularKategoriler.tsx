import { doluOgeler } from '../../../base/doluOgeler';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkFromApi } from '../../../nav/links/useLinkFromApi';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { KategoriDugmesi } from '../KategoriKutusu';

/** The categories of topics, among the topics. */
export function KonularKategoriler({ items }: { items?: KategoriDugmesi[] | null }) {
  const { kategoriler } = useCeviri('ortak');
  const apiLinki = useLinkFromApi();
  const dugmeler = doluOgeler(items);
  if (!dugmeler.length) return null;
  return (
    <Kap className="ph-4 pv-4 gap-3">
      <Yazi fb>{kategoriler}</Yazi>
      <Kap className="flex-row flex-wrap gap-2">
        {dugmeler.map(({ baslik, link }) => (
          <Buton key={baslik} variant="gri" onPress={link && apiLinki(link)}>
            {baslik}
          </Buton>
        ))}
      </Kap>
    </Kap>
  );
}
