import { gonderiSadelestir } from '../../api/gonderiSadelestir';
import type { Gonderi } from '../../api/kayit/gonderi';
import type { Yorum } from '../../api/kayit/yorum';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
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
