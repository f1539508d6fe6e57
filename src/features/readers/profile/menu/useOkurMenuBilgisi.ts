import { useRef, useState } from 'react';
import { useApiGet } from '../../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import type { ProfilOkuru } from '../profilOkuru';
import type { OkurMenuBilgisi } from './okurMenusu';

/** The rights for a reader's menu, asked for at its first opening. */
export function useOkurMenuBilgisi({ id }: ProfilOkuru) {
  const uyeDurum = useUyeDurum();
  const apiGet = useApiGet();
  const [menu, setMenu] = useState<OkurMenuBilgisi>();
  const [loading, setLoading] = useState(false);
  const soruldu = useRef(false);

  const cek = useNonReactiveCallback(async () => {
    soruldu.current = true;
    setLoading(true);
    const cevap = await apiGet<ApiCevabi & { menu?: OkurMenuBilgisi | null }>('okurlar/menu', {
      id,
    });
    if (cevap.menu) setMenu(cevap.menu);
    setLoading(false);
  });
  return {
    menu,
    loading,
    /** Both toggles flip what the service holds: pressed before it is known, they undo it. */
    bilinmiyorMu: uyeDurum && (!menu || loading),
    acildi: () => {
      if (uyeDurum && !soruldu.current) void cek();
    },
    yenile: () => void cek(),
    degistir: (yeni: OkurMenuBilgisi) => setMenu((eski) => ({ ...eski, ...yeni })),
  };
}
