/*
 * Links to the page of one comment, `yorum/[id]`. The id goes into the params, while the post, the
 * comment and the reply settings travel as the cache value.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import type { Gonderi } from '../posts/gonderi';
import type { Yorum } from '../posts/yorum';
import { gonderiSadelestir } from './gonderiSadelestir';
import { useLinkDynamic } from './useLinkDynamic';

type YorumLinki = {
  gonderi?: Partial<Gonderi>;
  yorum?: Partial<Yorum>;
  /**
   * Wins over `yorum.id`. One of them must be given, since `String` turns a missing id into the
   * text "undefined".
   */
  yorumId?: string | number;
  yanitYazText?: string;
  /**
   * `true` and 5 both arrive as 1, a missing value as 0.
   */
  yanitYazFocus?: boolean | number;
};

export function useLinkGonderiYorum() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((istek: YorumLinki) => {
    const { gonderi, yorum, yorumId, yanitYazText, yanitYazFocus } = istek;
    return link(
      'yorum/[id]',
      { id: String(yorumId || yorum?.id) },
      {
        gonderi: gonderiSadelestir(gonderi),
        yorum,
        yanitYazText: yanitYazText || '',
        yanitYazFocus: yanitYazFocus ? 1 : 0,
      },
    );
  });
}
