/*
 * A white icon button that hands its topic to the link for adding a post when pressed.
 */
import type { Konu } from '../../../api/kayit/konu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkIletiEkle } from '../../../nav/links/useLinkIletiEkle';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtDuzenleBos } from '../../../ui/icon/ikonlar';

/** Writes a post about a topic. */
export function KonuIletiButon({ konu }: { konu: Konu }) {
  // Used only as the accessible title, since the button shows an icon and no text.
  const { iletiPaylas } = useCeviri('ortak').ekranGoruntusu;
  const iletiEkle = useLinkIletiEkle();
  return (
    <ButonIkon
      variant="beyaz"
      Ikon={IkonMtDuzenleBos}
      ikonFontSize={20}
      accessTitle={iletiPaylas}
      onPress={() => iletiEkle({ konu })}
    />
  );
}
