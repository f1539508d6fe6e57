import type { RefObject } from 'react';
import { gidenVarMi } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { Sayi } from '../../../records/degerler';
import type { Yorum } from '../../../records/yorum';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { hitap } from './hitap';

/** What "reply" does among the replies of a comment: the field takes the focus, and the name of whom it answers. */
export function useYanitHitabi(yorumId: Sayi, yorumYazRef: RefObject<unknown>) {
  const anahtar = `yorumYanitYazTaslak${useUyeId()}-${yorumId}`;
  const hitapEt = useNonReactiveCallback(({ ustYorumId, uye }: Yorum) => () => {
    focusHooksInput(yorumYazRef);
    // A text on its way to the service stays as it is.
    if (nu(ustYorumId) && uye && !gidenVarMi(anahtar)) yaziTaslagi(anahtar).oneKoy(hitap(uye));
  });
  return { anahtar, hitapEt };
}
