import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useBilinenUye, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { OkurSayfasi } from '../../readers/OkurSayfasi';
import { GirisYap } from './GirisYap';

function Profilim() {
  // The profile follows its own record from here on, not every poll of the member's.
  const [json] = useState(() => {
    const { uye, hatirlanan } = uyeKutusu.get();
    return { okur: hatirlanan ?? uye };
  });
  return <OkurSayfasi isHesapSekmesi ustMenuSolYok json={json} />;
}

/** The account tab: the member's own profile, or the way in. */
export function Hesap() {
  const id = useBilinenUye((uye) => uye.id);
  const ziyaretciMi = useZiyaretciMi();
  const { profil } = useCeviri('ortak');
  if (ziyaretciMi) return <GirisYap fromHesapTab />;
  if (id) return <Profilim key={id} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={profil} geriYok />
      <Yukleniyor />
    </Kap>
  );
}
