import { useAcilincaCek } from '../../../../api/useAcilincaCek';
import { useApiGet } from '../../../../api/useApiGet';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import type { ProfilOkuru } from '../profilOkuru';
import type { OkurMenuBilgisi } from './okurMenusu';

type MenuCevabi = ApiCevabi & { menu?: OkurMenuBilgisi | null };

/** The rights for a reader's menu. */
export function useOkurMenuBilgisi({ id }: ProfilOkuru) {
  const uyeDurum = useUyeDurum();
  const apiGet = useApiGet();
  const { veri, loading, acildi, yenile, degistir } = useAcilincaCek<OkurMenuBilgisi>(
    async (eski) => {
      // Nobody asks for it a second time: the app does, after a press without an answer.
      const { hata, menu } = await apiGet<MenuCevabi>('okurlar/menu', { id }, undefined, !!eski);
      return hata ? undefined : (menu ?? {});
    },
  );
  return {
    menu: veri,
    loading,
    /** Both toggles flip what the service holds: pressed before it is known, they undo it. */
    bilinmiyorMu: uyeDurum && (!veri || loading),
    acildi: uyeDurum ? acildi : undefined,
    yenile: () => void yenile(),
    degistir,
  };
}
