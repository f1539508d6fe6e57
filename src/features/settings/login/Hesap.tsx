import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useUyeId, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { OkurSayfasi } from '../../readers/OkurSayfasi';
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
  const { profil } = useCeviri('ortak');
  if (id) return <Profilim key={id} />;
  if (ziyaretciMi) return <GirisYap fromHesapTab />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={profil} geriYok />
      <UyeBekleniyor />
    </Kap>
  );
}
