/*
 * Shows administrators a red strip with the reason why a profile is closed to others, or nothing
 * when there is none. `durumYazisi` picks one reason and `YonetimSeridi` draws it.
 */
import { nu } from '../../../../base/nu';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import type { ProfilOkuru } from '../profilOkuru';

/**
 * Text, because `takipDurumu` is compared after `String()`, which makes 2 and '2' equal.
 */
const TAKIP_EDIYOR = '2';

/**
 * The first match wins: a closed account that is also private reads 'Kapalı hesap'. Private is
 * reported only to those who do not follow the reader.
 */
function durumYazisi(okur: ProfilOkuru) {
  if (nu(okur.silinme)) return 'Kapalı hesap';
  if (nu(okur.beniEngelledi)) return 'Beni engelledi';
  if (nu(okur.engelledimMi)) return 'Engelledim';
  const takipEdiyorMu = String(okur.takipButon?.takipDurumu) === TAKIP_EDIYOR;
  return nu(okur.isGizli) && !takipEdiyorMu ? 'Gizli hesap' : '';
}

/** Tells an administrator why others may not see this profile. */
export function YonetimSeridi({ okur }: { okur: ProfilOkuru }) {
  const yazi = durumYazisi(okur);
  if (!yazi) return null;
  return (
    <Kap className="w-full bg-kirmizi ph-4 pv-2 items-center">
      <Yazi fb fontSize={14} color="beyaz-gunduz">
        {yazi}
      </Yazi>
    </Kap>
  );
}
