/*
 * Supplies the prices and limits of ads, from the store once the service has filled it and from
 * the defaults until then. A caller that finds the store empty sends the request; the reply is
 * dispatched, and useDurum brings it back to the components that read it.
 */
import { useMemo } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { emptyObject } from '../../../base/emptyObject';
import { useIlkEffect } from '../../../base/etkiler';
import { useDilSafe } from '../../../lang/useDilSafe';
import type { Sayi } from '../../../records/degerler';
import { reklamPanelConfig } from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { useDurum } from '../../../state/useDurum';
import { useUyeId } from '../../../state/useUyeBilgileri';

/** Prices and limits in lira. The payment settings among them serve the advertiser pages of the site. */
const varsayilan = {
  /** The price of 1000 views; of a video below. */
  cpm: 10 as Sayi,
  videoCpm: 20 as Sayi,
  minToplamButce: 50 as Sayi,
  minGunlukButce: 20 as Sayi,
  minYeniOdeme: 50,
  whatsappMinOdeme: 1000,
  odemeYontemi_payTrLink: true,
  defaultOdemeYontemi: 'payTrLink',
  bankaHesabi: { bankaAdi: '', hesapAdi: '', iban: '', sube: '' },
  sirketBilgileri: [],
  isWhatsapp: false,
  whatsappBilgileri: {},
  isLoaded: false,
};
type Ayarlar = typeof varsayilan;

/** What promoting a post costs. */
export function useReklamPanelConfig(): Ayarlar {
  const kayitli = useDurum(({ genelCevap }) => genelCevap.reklamPanelConfig);
  const uyeId = useUyeId();
  const dil = useDilSafe();
  const apiGet = useApiV2Get();
  useIlkEffect(() => {
    // Saved settings are reused, so components mounted later send no request of their own.
    if (!emptyObject(kayitli)) return;
    const istek = apiGet({
      url: 'rlm/panelConfig',
      data: { uyeId },
      noMesaj: 1,
      noGirisPopup: true,
    });
    // A reply without config leaves the store as it is, and the defaults stay in use with isLoaded
    // false.
    void istek.then(({ config }) => {
      if (config) store.dispatch(reklamPanelConfig({ ...config, isLoaded: true }));
    });
  }, [uyeId, dil]);
  // Saved values come last and win one by one: a config with only cpm 12 gives 12 and keeps
  // videoCpm at 20. The memo returns the same object while the saved one is unchanged.
  return useMemo(() => ({ ...varsayilan, ...(kayitli as Partial<Ayarlar>) }), [kayitli]);
}
