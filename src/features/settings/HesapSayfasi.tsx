/*
 * Shows the profile once the member's id is known, a login prompt to visitors, and a loading page
 * until either is settled.
 */
import { useUyeBilgileri, useZiyaretciMi } from '../../state/useUyeBilgileri';
import { MesajYazGirisYap } from '../../ui/page/MesajYazGirisYap';
import { SayfaYukleniyor } from '../../ui/page/SayfaYukleniyor';
import { OkurSayfasi } from '../readers/profile/OkurSayfasi';

/** The account tab: the member's own profile, or the way in. */
export function HesapSayfasi() {
  const uye = useUyeBilgileri();
  const ziyaretciMi = useZiyaretciMi();
  // The key mounts a new page for another member, so no component state passes between accounts.
  if (uye.id) {
    return <OkurSayfasi key={uye.id} isHesapSekmesi ustMenuSolYok json={{ okur: uye }} />;
  }
  return ziyaretciMi ? <MesajYazGirisYap /> : <SayfaYukleniyor />;
}
