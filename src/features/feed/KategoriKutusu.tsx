/*
 * Draws a wrapping row of buttons from a list the service sends, or nothing at all when no usable
 * entry remains.
 */
import { doluOgeler } from '../../base/doluOgeler';
import { metni } from '../../base/metni';
import type { ApiLinki } from '../../links/LinkNesnesi';
import { useLinkFromApi } from '../../links/useLinkFromApi';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';

export type KategoriDugmesi = { baslik: string; link?: ApiLinki };

/** Buttons that lead to pages of the service's choice. */
export function KategoriKutusu({ liste }: { liste?: KategoriDugmesi[] }) {
  const apiLinki = useLinkFromApi();
  // Entries without a title are dropped before the emptiness check, so a list of only untitled
  // ones leaves no empty padded box.
  const dugmeler = doluOgeler(liste).filter(({ baslik }) => metni(baslik));
  if (!dugmeler.length) return null;
  return (
    <Kap className="mv-4 ph-4 flex-row flex-wrap gap-2">
      {dugmeler.map(({ baslik, link }, sira) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the buttons have no ids
        <Buton key={sira} size="normal" variant="gri" onPress={link && apiLinki(link)}>
          {baslik}
        </Buton>
      ))}
    </Kap>
  );
}
