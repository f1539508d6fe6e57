/*
 * Shows up to three links of a reader in a wrapping row, followed by a button for the rest when
 * there are more.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { Kap } from '../../../ui/Kap';
import type { ProfilOkuru } from '../profile/profilOkuru';
import { BaglantilarProfilItem } from './BaglantilarProfilItem';
import { BaglantilarProfilModal } from './BaglantilarProfilModal';

const GORUNEN = 3;

/** The first links of a reader, and the way to the others. */
export function BaglantilarProfil({ okur }: { okur: ProfilOkuru }) {
  // Headings go before anything is counted, so they take none of the places: a heading and five
  // links give three items and a button for two.
  const linkler = doluOgeler(okur.baglantilar).filter(({ tur }) => tur !== 'baslik');
  if (!linkler.length) return null;
  return (
    <Kap className="flex-row flex-wrap items-center gap-2">
      {linkler.slice(0, GORUNEN).map((item) => (
        <BaglantilarProfilItem key={item.id} item={item} />
      ))}
      {linkler.length > GORUNEN && (
        <BaglantilarProfilModal okur={okur} toplamBaglantiSayisi={linkler.length - GORUNEN} />
      )}
    </Kap>
  );
}
