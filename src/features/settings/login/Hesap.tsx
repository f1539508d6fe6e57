import { useUyeBilgileri, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { OkurSayfasi } from '../../readers/profile/OkurSayfasi';
import { GirisYap } from './GirisYap';

/** The account tab: the member's own profile, or the way in. */
export function Hesap() {
  const uye = useUyeBilgileri();
  const ziyaretciMi = useZiyaretciMi();
  if (uye.id) {
    return <OkurSayfasi key={uye.id} isHesapSekmesi ustMenuSolYok json={{ okur: uye }} />;
  }
  return ziyaretciMi ? <GirisYap fromHesapTab /> : <SayfaYukleniyor />;
}
