/*
 * Turns a list of titled rankings into a wrapping row of faint texts. The list may be null, passes
 * through doluOgeler first, and draws nothing when that leaves it empty. An entry without a link
 * is still shown, but gets no press handler.
 */
import { doluOgeler } from '../base/doluOgeler';
import type { ApiLinki } from '../links/LinkNesnesi';
import { useLinkFromApi } from '../links/useLinkFromApi';
import { Kap } from './Kap';
import { YaziLink } from './YaziLink';

export type IcerikSiralamasi = { baslik?: string; link?: ApiLinki };

type Props = { siralamalar?: IcerikSiralamasi[] | null; fontSize?: number; className?: string };

/** The rankings that a book, an author or a reader stands in. */
export function IcerikSiralamalari({ siralamalar: gelen, fontSize, className = '' }: Props) {
  // Stands before the early return because hooks must run in the same order on every render.
  const apiLinki = useLinkFromApi();
  const siralamalar = doluOgeler(gelen);
  if (!siralamalar.length) return null;
  return (
    <Kap className={`w-full flex-row flex-wrap gap-2 ${className}`}>
      {siralamalar.map(({ baslik, link }) => (
        <YaziLink
          key={baslik}
          silik
          fontSize={fontSize}
          onPress={link ? apiLinki(link) : undefined}
        >
          {baslik}
        </YaziLink>
      ))}
    </Kap>
  );
}
