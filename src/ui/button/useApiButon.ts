/*
 * Adapts an ApiButonConfig to useServisDurumu, which holds the state and sends the request, and
 * shapes the result for a button. Changes and successes are logged and passed on to the config's
 * callbacks.
 */
import { useLog } from '../../base/log/useLog';
import { modalDelayAlert } from '../message/modalDelayAlert';
import type { ApiButonConfig } from './apiButonConfig';
import { useServisDurumu } from './useServisDurumu';

/** Shows a press at once, asks first where the side asks for it, and takes the press back on a failure. */
export function useApiButon({
  config,
  debug = false,
}: {
  config: ApiButonConfig;
  debug?: boolean;
}) {
  const log = useLog('useApiButo2n', debug);
  const { url, normalProps, activeProps, disabled } = config;
  // Called before the check for an empty url, because hooks must run in the same order on each
  // render. isActive is made a boolean, so a missing value counts as the inactive side.
  const { durum, loading, cevir } = useServisDurumu({
    url,
    params: config.ekApiProps,
    durum: !!config.isActive,
    soruldu: config.soruldu,
    disabled,
    normal: normalProps,
    aktif: activeProps,
    titresim: 'dokunma',
    soruBekleme: modalDelayAlert,
    cevaptakiTaraf: config.cevaptakiTaraf,
    onCevapsiz: config.onCevapsiz,
    onDegisti: (yeniIsActive) => {
      log(url, yeniIsActive);
      config.onButonChanged?.(yeniIsActive);
    },
    onBasarili: (sonuclar, yeniIsActive) => {
      log(url, sonuclar);
      config.onApiBasarili?.({ sonuclar, yeniIsActive });
    },
  });
  // This result has no onPress and no loading; callers have to look at hataVarMi.
  if (!url) return { disabled: true, isActive: false, seciliProps: normalProps, hataVarMi: true };

  const isActive = !!durum;
  const seciliProps = isActive ? activeProps : normalProps;
  // Drops the result of cevir, so the handler returns nothing to the press.
  const onPress = (): void => void cevir();
  return { isActive, seciliProps, loading, onPress, hataVarMi: false, disabled };
}
export type ApiButonDurumu = ReturnType<typeof useApiButon>;
