import { useEffect, useRef } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ListIslemRef } from '../../../lists/listeTurleri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { appStateBox } from '../../../state/appStateBox';
import { sessionManager } from '../../../state/sessionManager';
import { useAppFocus } from '../../../state/useAppFocus';
import { useIsTakiplerFocus } from '../../../state/useIsTakiplerFocus';
import { useSetTakiplerYeniVarMi } from '../../../state/useTakiplerYeniVarMi';

// Seconds between two checks: at the top of the list, further down, and on any other page.
const USTTE = 7;
const ASAGIDA = 15;
const BASKA_SAYFADA = 60;
/** In points: a list that was scrolled further does not change under the reader. */
const UST_SINIRI = 300;

type KontrolCevabi = ApiCevabi & { takiplerYeniVarMi?: boolean; yenile?: boolean };

/** Asks every few seconds whether the channels have changed, and refreshes their list. */
export function useTakiplerListeYenile(listIslemRef: ListIslemRef, kanalMi: boolean) {
  const apiPost = useApiV2Post();
  const setYeniVarMi = useSetTakiplerYeniVarMi();
  const onPlanda = useAppFocus();
  const takiplerdeMi = useIsTakiplerFocus();
  const gosterildiMi = useIsMounted();
  const y = useRef(0);
  const listeKey = useRef('');
  const zamanlayici = useRef<ReturnType<typeof setTimeout>>(undefined);

  const kontrolEt = useNonReactiveCallback(async (sn: number, deb: string) => {
    if (!gosterildiMi.current || !kanalMi || !appStateBox.get()) return;
    const oturum = sessionManager.getOturumKodu();
    const cevap = await apiPost<KontrolCevabi>({
      url: 'takipler/listeKontrol',
      data: { listeKey: listeKey.current },
      getData: derlemeBilgileri.beta ? { sn, deb } : undefined,
      noMesaj: 1,
      noGirisPopup: true,
    });
    if (oturum !== sessionManager.getOturumKodu()) return;
    if (cevap.takiplerYeniVarMi !== undefined) setYeniVarMi(cevap.takiplerYeniVarMi);
    if (!gosterildiMi.current || !kanalMi) return;
    if (cevap.yenile && y.current <= UST_SINIRI) listIslemRef.current?.yenileSade?.();
    if (sn) planla('inListeKontro2l');
  });
  const planla = useNonReactiveCallback((deb: string) => {
    if (!onPlanda) return;
    clearTimeout(zamanlayici.current);
    const ustteMi = y.current <= UST_SINIRI;
    const sn = takiplerdeMi ? (ustteMi ? USTTE : ASAGIDA) : BASKA_SAYFADA;
    zamanlayici.current = setTimeout(() => void kontrolEt(sn, deb), sn * 1000);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes back or moves on starts the wait again
  useEffect(() => {
    if (!kanalMi) return;
    planla('useEffec2t');
    void kontrolEt(0, 'useEffec2t cagi2r degist');
    return () => clearTimeout(zamanlayici.current);
  }, [kanalMi, onPlanda, takiplerdeMi, planla, kontrolEt]);

  return {
    /** Asks at once, when there is a list to compare with. */
    bak: useNonReactiveCallback(() => {
      if (listeKey.current) void kontrolEt(0, 'donunce');
    }),
    onScroll: useNonReactiveCallback((yeni: number) => {
      y.current = yeni;
    }),
    setListeKey: useNonReactiveCallback((yeni: string) => {
      listeKey.current = yeni;
    }),
  };
}
