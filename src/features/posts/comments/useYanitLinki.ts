import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { useLinkGonderiYorum } from '../../../links/useLinkGonderiYorum';
import type { Gonderi } from '../../../records/gonderi';
import type { Okur } from '../../../records/okur';
import type { Yorum } from '../../../records/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { hitap } from './hitap';

type Istek = {
  /** The comment whose replies open. */
  yorum: Yorum;
  gonderi?: Gonderi;
  menuIci?: (yorum: Yorum) => BasmaEylemi;
  /** The reader whom the reply answers. */
  kime?: Partial<Okur>;
  yanitYazFocus?: boolean;
};

const gonderiYok = {};

/** Opens the replies of a comment: on their own page, or as the sheet that shows the comment wants it. */
export function useYanitLinki({
  yorum,
  gonderi,
  menuIci,
  kime,
  yanitYazFocus,
}: Istek): BasmaEylemi | undefined {
  const { isMenuIci } = useAcilirMenuIsIc();
  const yorumLinki = useLinkGonderiYorum();
  // The page shows at once what is known of the post by then.
  const { guncel } = useKayitDegistir<Partial<Gonderi>>('gonderi', gonderi ?? gonderiYok);
  if (isMenuIci) return menuIci?.(yorum);
  return () =>
    yorumLinki({
      gonderi: guncel(),
      yorum,
      yorumId: yorum.id,
      yanitYazText: kime && hitap(kime),
      yanitYazFocus,
    }).onPress();
}
