import { useRef, useState } from 'react';
import type { ApiCevabi } from '../../api/ApiCevabi';
import { useApiGet } from '../../api/useApiGet';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { keyler } from '../../base/config/keyler';
import { useLog } from '../../base/log/useLog';
import { useCeviri } from '../../lang/useCeviri';
import { useDevamEt } from '../../lang/useDevamEt';
import { modalDelayAlert } from '../message/modalDelayAlert';
import { useMesaj } from '../message/useMesaj';
import { useSetAlertModal } from '../message/useSetAlertModal';
import { titretIos } from '../titret';
import type { ApiButonConfig } from './apiButonConfig';

type Cevap = ApiCevabi & Record<string, unknown>;

/** Shows a press at once, asks first where the side asks for it, and takes the press back on a failure. */
export function useApiButon({
  config,
  debug = false,
}: {
  config: ApiButonConfig;
  debug?: boolean;
}) {
  const { lutfenBekleyiniz, evet, hayir } = useCeviri('ortak');
  const devamEt = useDevamEt();
  const { mesajBilgi, mesajHata } = useMesaj();
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const degisimYayinla = useSetDataDegisim();
  const log = useLog('useApiButo2n', debug);

  const verilen = !!config.isActive;
  const [taraf, setTaraf] = useState({ verilen, isActive: verilen });
  const guncel = taraf.verilen === verilen ? taraf : { verilen, isActive: verilen };
  if (guncel !== taraf) setTaraf(guncel);
  const { isActive } = guncel;
  const [loading, setLoading] = useState(false);
  const suruyor = useRef(false);

  const { normalProps, activeProps } = config;
  if (!config.url) {
    return { disabled: true, isActive: false, seciliProps: normalProps, hataVarMi: true };
  }
  const seciliProps = isActive ? activeProps : normalProps;

  const goster = (yeni: boolean) => {
    setTaraf((eski) => ({ ...eski, isActive: yeni }));
    config.onButonChanged?.(yeni);
  };
  const degistir = async () => {
    if (config.disabled) return;
    titretIos('dokunma');
    suruyor.current = true;
    setLoading(true);
    goster(!isActive);
    const sonuclar = await apiGet<Cevap>(config.url, config.ekApiProps);
    log(config.url, sonuclar);
    if (sonuclar.hata) goster(isActive);
    else {
      if (seciliProps.onPressMesaj) mesajBilgi(seciliProps.onPressMesaj);
      if (sonuclar.degisenOkur) {
        degisimYayinla('okur', {
          ...(sonuclar.degisenOkur as object),
          [keyler.okurIcerikYenileKey]: Math.random(),
        });
      }
      config.onApiBasarili?.({ sonuclar, yeniIsActive: !isActive });
    }
    suruyor.current = false;
    setLoading(false);
  };

  const onPress = () => {
    if (config.disabled) return;
    if (suruyor.current) return mesajHata(lutfenBekleyiniz);
    const { onPressOnayYazisi } = seciliProps;
    if (!onPressOnayYazisi) return void degistir();
    const sor = () =>
      setAlertModal({
        baslik: devamEt,
        bilgi: onPressOnayYazisi,
        tamamYazisi: evet,
        vazgecYazisi: hayir,
        onTamam: degistir,
      });
    setTimeout(sor, modalDelayAlert);
  };
  return { isActive, seciliProps, loading, onPress, hataVarMi: false, disabled: config.disabled };
}
export type ApiButonDurumu = ReturnType<typeof useApiButon>;
