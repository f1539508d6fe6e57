import { useState } from 'react';
import { useUyeId, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { OkurSayfasi } from '../../readers/profile/OkurSayfasi';
import { GirisYap } from './GirisYap';

function Profilim() {
  // The profile follows its own record from here on, not every poll of the member's.
  const [json] = useState(() => ({ okur: uyeKutusu.get().uye }));
  return <OkurSayfasi isHesapSekmesi ustMenuSolYok json={json} />;
}

/** The account tab: the member's own profile, or the way in. */
export function Hesap() {
  const id = useUyeId();
  const ziyaretciMi = useZiyaretciMi();
  if (id) return <Profilim key={id} />;
  return ziyaretciMi ? <GirisYap fromHesapTab /> : <SayfaYukleniyor />;
}
