import { AramaSonuclari } from '../../features/feed/search/AramaSonuclari';
import { OkurSayfasi } from '../../features/readers/OkurSayfasi';
import { useGetParamsV2 } from '../../links/page/useGetParamsV2';
import { profilPageSimple } from '../../links/routes/profilPageSimple';
import { Hata404 } from '../../ui/page/Hata404';
import { page } from './page';

/** One address serves two pages: a reader by user name and a tag by slug and number. */
export const ProfilPageComponent = page('[id]', undefined, function ProfilSayfasi() {
  const { id } = useGetParamsV2<{ id: string }>('[id]');
  if (!id) return <Hata404 />;
  const { turu, id: anahtar } = profilPageSimple(id);
  if (turu === 'okur') return <OkurSayfasi key={anahtar} />;
  return <AramaSonuclari key={anahtar} />;
});
