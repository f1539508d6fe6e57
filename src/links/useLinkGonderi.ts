/*
 * Builds links to a post's page. The params say which post and how to show it, while the post
 * record and the comment focus travel as the cache value. An islemid that is set wins over the
 * record's own id.
 */
import { empty2 } from '../base/empty2';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Gonderi } from '../records/gonderi';
import { gonderiSadelestir } from '../records/gonderiSadelestir';
import { useLinkDynamic } from './useLinkDynamic';

type GonderiLinki = {
  islemid?: string | number;
  gonderi?: Partial<Gonderi>;
  sade?: boolean;
  yorumYaz?: boolean;
  tamaminiOku?: number | string | boolean;
  sirala?: string;
  onPressEk?: () => void;
};

export function useLinkGonderi() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((istek: GonderiLinki) => {
    const { islemid, gonderi, sade, yorumYaz, tamaminiOku, sirala, onPressEk } = istek;
    // Naming a sort also sets oku to undefined, and a filled tamaminiOku, spread later, sets it to
    // "1" again. With neither, both keys are absent.
    return link(
      'gonderi/[id]',
      {
        id: String(islemid || gonderi?.id),
        // On the post's own page what isn't named stays as the reader has it.
        ...(sirala !== undefined && { sirala, oku: undefined }),
        ...(!empty2(tamaminiOku, true) && { oku: '1' }),
      },
      { gonderi: sade ? gonderiSadelestir(gonderi) : gonderi, yorumYazFocus: yorumYaz ? 1 : 0 },
      { onPressEk },
    );
  });
}
