/*
 * Decides whether a profile's top bar gets the reader menu, and draws the menu's round backing
 * when it does.
 */
import { derlemeBilgileri } from '../../../../base/config/derlemeBilgileri';
import type { ListIslemRef } from '../../../../lists/listeTurleri';
import { useUyeAnaYetki, useUyeId, useUyeSec } from '../../../../state/useUyeBilgileri';
import type { ButonSize, ButonVariant } from '../../../../ui/button/butonBicimleri';
import { Kap } from '../../../../ui/Kap';
import type { ProfilOkuru } from '../profilOkuru';
import { OkurAcilirMenu } from './OkurAcilirMenu';

type Props = {
  okur: ProfilOkuru;
  listIslemRef: ListIslemRef;
  variant?: ButonVariant;
  size?: ButonSize;
  isHesapSekmesi?: boolean;
};

/** The right end of a profile's top bar. */
export function OkurSagMenu({ okur, listIslemRef, variant, size, isHesapSekmesi }: Props) {
  // Also serves as the menu's `key`: when the signed-in member changes, React mounts the menu
  // afresh instead of carrying over hook state from the former member.
  const id = useUyeId();
  const kadi = useUyeSec(({ uye }) => uye.kadi);
  const anaYetki = useUyeAnaYetki();
  if (!okur.adi && !isHesapSekmesi) return null;
  // Ids are compared as strings, so 12 and '12' match. The user name is a second way to match, for
  // a profile that has no id yet. The member's side must be filled in both tests, or two missing
  // names would count as equal.
  const benMiyim = (!!id && String(id) === String(okur.id)) || (!!kadi && kadi === okur.kadi);
  // One's own profile shows the menu only in a beta build or with `anaYetki`. This applies to
  // `isHesapSekmesi` too, which lifts just the need for a name.
  if (benMiyim && !derlemeBilgileri.beta && !anaYetki) return null;
  return (
    <Kap className="rounded-full bg-overflow-color mr-2">
      <OkurAcilirMenu
        key={id}
        okur={okur}
        butonSize={size}
        butonVariant={variant}
        listIslemRef={listIslemRef}
      />
    </Kap>
  );
}
