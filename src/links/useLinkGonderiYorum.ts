/*
 * Builds links to the page of one comment. The id goes into the path params, while the post, first
 * passed through gonderiSadelestir, the comment and the state of the reply box go beside them as
 * the builder's third argument.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Gonderi } from '../records/gonderi';
import { gonderiSadelestir } from '../records/gonderiSadelestir';
import type { Yorum } from '../records/yorum';
import { useLinkDynamic } from './useLinkDynamic';

type YorumLinki = {
  gonderi?: Partial<Gonderi>;
  yorum?: Partial<Yorum>;
  yorumId?: string | number;
  yanitYazText?: string;
  yanitYazFocus?: boolean | number;
};

export function useLinkGonderiYorum() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((istek: YorumLinki) => {
    const { gonderi, yorum, yorumId, yanitYazText, yanitYazFocus } = istek;
    // `yorumId` wins over `yorum.id`, and 0 or '' falls through to the record. One of them must be
    // there, since String would turn a missing id into the text "undefined".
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
