/*
 * Shows a reader's level as a label that leads to the page about levels. Two flags of the record
 * choose among three names, and the rights of the member who is looking decide whose level the
 * link opens.
 */
import { derlemeBilgileri } from '../../../../base/config/derlemeBilgileri';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkOkurluk } from '../../../../links/useLinkOkurluk';
import { useUyeAnaYetki } from '../../../../state/useUyeBilgileri';
import { Dugme } from '../../../../ui/Dugme';
import { Label } from '../../../../ui/page/Label';
import type { ProfilOkuru } from '../profilOkuru';

/** A reader's level. It leads to the member's own level; administrators see the reader's. */
export function OkurUstOkurluk({ okur }: { okur: ProfilOkuru }) {
  const { yeniOkur, sikiOkur, okurBaslik } = useCeviri('okurlar');
  const anaYetki = useUyeAnaYetki();
  // `||` binds tighter than `?:`, so either administrator rights or a beta build is enough to pass
  // the reader's id.
  const link = useLinkOkurluk(anaYetki || derlemeBilgileri.beta ? okur.id : undefined);
  // Used only when `isYeniOkur` is not set, so a reader with both flags is shown as new.
  const digeri = nu(okur.isSikiOkur) ? sikiOkur : okurBaslik;
  return (
    <Dugme className="active:opacity-50__i" hitSlop={10} onPress={link}>
      <Label>{nu(okur.isYeniOkur) ? yeniOkur : digeri}</Label>
    </Dugme>
  );
}
