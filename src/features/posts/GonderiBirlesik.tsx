/*
 * Draws a single line in place of several posts, which a press opens by the id of the group. The
 * sentence depends on the kind of the posts and is filled with the reader's name and the count.
 */
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import type { Sayi } from '../../records/degerler';
import type { Okur } from '../../records/okur';
import { Dugme } from '../../ui/Dugme';
import { Yazi } from '../../ui/Yazi';
import { useGonderiStyle } from './useGonderiStyle';

/** Several posts of one reader, folded into a line. */
export type BirlesikGonderi = {
  id: Sayi;
  turu: 'birlesikGonderi';
  uye?: Partial<Okur>;
  /**
   * Kind of the folded posts; it chooses the sentence.
   */
  altTuru?: string;
  sayi?: Sayi;
  renderTuru?: string;
};

export function GonderiBirlesikHam({ gonderi }: { gonderi?: BirlesikGonderi }) {
  const m = useCeviri('okurlar');
  const link = useLinkDynamic();
  const { ogelerDikeyBosluk } = useGonderiStyle();
  // The sentence is about the reader, so without one nothing is drawn.
  if (!gonderi?.uye) return null;
  const { id, uye, altTuru, sayi } = gonderi;
  // Each entry is a function of name and count. A missing count is passed as empty text, and a
  // kind that isn't listed yields no sentence.
  const yazilar = new Map([
    ['paylasimlar', m.birlesikPaylasimGoster],
    ['sozler', m.birlesikSozlerGoster],
    ['okumalar', m.birlesikOkumalarGoster],
    ['duvar', m.birlesikIletiGoster],
  ]);
  return (
    <Dugme
      className={`w-full ph-4 pv-${ogelerDikeyBosluk} border-b border-cizgi active:bg-button-selected`}
      onPress={link('gonderiler', { id: String(id) })}
    >
      <Yazi textCenter fontSize={14} color="mavi">
        {yazilar.get(altTuru ?? '')?.(uye.adi ?? '', sayi ?? '')}
      </Yazi>
    </Dugme>
  );
}
