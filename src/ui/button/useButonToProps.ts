import { useRef, useState } from 'react';
import type { ApiCevabi } from '../../api/ApiCevabi';
import { useApiGet } from '../../api/useApiGet';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { keyler } from '../../base/config/keyler';
import { useDeepEffectOnlyUpdate } from '../../base/etkiler';
import { consoleLog } from '../../base/log/consoleLog';
import { nu } from '../../base/nu';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useDevamEt } from '../../lang/useDevamEt';
import { useMesaj } from '../message/useMesaj';
import { useSetAlertModal } from '../message/useSetAlertModal';
import { titretIos } from '../titret';
import type { DurumButonTarafi, DurumButonu } from './durumButonu';

type Istek = {
  buton: DurumButonu;
  onButonChanged?: (
    kayit: Omit<DurumButonu, 'durum'> & { durum: number; yeniDurum: string; active: boolean },
  ) => void;
  onApiBasarili?: (kayit: { sonuclar: ApiCevabi; yeniDurum: number }) => void;
  onAlertWait?: number;
  debug?: boolean;
};

const bosTaraf: DurumButonTarafi = { baslik: '' };

/** A button whose state lives on the service: a press shows the new one at once and takes it back on a failure. */
export function useButonToProps({
  buton,
  onButonChanged,
  onApiBasarili,
  onAlertWait = 0,
  debug = false,
}: Istek) {
  const { evet, hayir } = useCeviri('ortak');
  const { yeni_eposta_hata_bekleyin: bekleyin } = useCeviri('ayarlar');
  const devamEt = useDevamEt();
  const { mesajBilgi, mesajHata } = useMesaj();
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const degisimYayinla = useSetDataDegisim();
  const [durum, setDurum] = useState(() => nu(buton.durum));
  const [loading, setLoading] = useState(false);
  // The reply may come when the button is long gone.
  const suruyor = useRef(false);

  const goster = (yeni: number) => {
    setDurum(yeni);
    onButonChanged?.({ ...buton, durum: yeni, yeniDurum: String(yeni), active: yeni === 2 });
  };
  useDeepEffectOnlyUpdate(() => goster(nu(buton.durum)), [buton]);

  const { url, ekParams } = buton;
  const taraf = (durum === 1 ? buton.bir : buton.iki) ?? bosTaraf;

  // A question may be answered after the state has changed from outside: the newest one is flipped.
  const cevir = useNonReactiveCallback(async () => {
    if (!url || suruyor.current) return;
    titretIos('bildirim');
    suruyor.current = true;
    setLoading(true);
    const yeniDurum = durum === 1 ? 2 : 1;
    goster(yeniDurum);
    const sonuclar = await apiGet<ApiCevabi & { degisenOkur?: object }>(url, ekParams);
    if (debug) consoleLog('useButonToProps', url, yeniDurum, sonuclar.hata);
    if (sonuclar.hata) goster(durum);
    else {
      if (taraf.onPressMesaj) mesajBilgi(taraf.onPressMesaj);
      if (sonuclar.degisenOkur) {
        degisimYayinla('okur', {
          ...sonuclar.degisenOkur,
          [keyler.okurIcerikYenileKey]: Math.random(),
        });
      }
      onApiBasarili?.({ sonuclar, yeniDurum });
    }
    suruyor.current = false;
    setLoading(false);
  });
  if (!url) return { hataVarMi: true as const };

  const onPress = () => {
    if (suruyor.current) return mesajHata(bekleyin);
    if (durum !== 1 && durum !== 2) return;
    if (!taraf.onPressOnayYazisi) return void cevir();
    const sor = () =>
      setAlertModal({
        baslik: devamEt,
        bilgi: taraf.onPressOnayYazisi,
        tamamYazisi: evet,
        vazgecYazisi: hayir,
        onTamam: cevir,
      });
    setTimeout(sor, onAlertWait);
  };

  return {
    hataVarMi: false as const,
    loading,
    title: taraf.baslik,
    onPress,
    ikonFontSize: taraf.ikonFontSize,
    ikonTop: taraf.ikonTop,
    ikon: taraf.ikon,
    IkonR: taraf.IkonR,
    active: durum === 2,
  };
}
