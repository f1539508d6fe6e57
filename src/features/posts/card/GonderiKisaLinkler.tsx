/*
 * Lays two empty buttons over a compact card. The small one has the higher z-index, so a press on
 * the picture reaches it and not the one that fills the card.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useLinkOkurV2Dynamic } from '../../../links/useLinkOkurV2Dynamic';
import type { Okur } from '../../../records/okur';
import { Dugme } from '../../../ui/Dugme';
import { replaceDotForClassName } from '../../../ui/icon/ikonProps';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = {
  /**
   * When left out it becomes an empty object: the small button still stands, but without a title.
   */
  uye?: Partial<Okur>;
  linkGonderi: LinkNesnesi;
  disabled: boolean;
  styles: GonderiStyle;
};

/** Over a compact post: its author's picture leads to the author, all the rest to the post. */
export function GonderiKisaLinkler({ uye = {}, linkGonderi, disabled, styles }: Props) {
  const ek = useEkMetin();
  const okurLinki = useLinkOkurV2Dynamic();
  // A quarter of the picture's size plus one: 40 gives 11, and 30 gives 8.5, whose dot has to be
  // replaced before it can stand in a class name.
  const kenar = replaceDotForClassName(styles.profilResimMinimal / 4 + 1);
  return (
    <>
      <Dugme
        className={`absolute left-2_5 top-2_5 wh-${kenar} z-index-3`}
        disabled={disabled}
        accessTitle={uye.adi}
        onPress={() => okurLinki(uye).onPress()}
      />
      <Dugme
        className="absolute left top wh-full z-index-2 active:bg-button-hover"
        disabled={disabled}
        accessTitle={ek('baglantiGonderi')}
        onPress={linkGonderi}
      />
    </>
  );
}
