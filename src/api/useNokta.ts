/*
 * Decides whether a dot is shown and remembers that it was seen, in the store, on the phone and,
 * for members' dots, at the service. Each dot's state in the store is shared by the views that
 * show it. The phone's storage fills it first, unless the service or a press was quicker; the
 * service's list overwrites what is there.
 */
import { useEffect } from 'react';
import { dbGetItem, dbSetItem } from '../base/db';
import { nu } from '../base/nu';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { ApiCevabi } from '../records/ApiCevabi';
import { setNoktalar } from '../state/genelSlice';
import { type Nokta, noktalar } from '../state/noktalar';
import { store } from '../state/store';
import { useDurum } from '../state/useDurum';
import { useOturumSuruyorMu } from '../state/useOturumSuruyorMu';
import { useUyeDurum, useUyeId } from '../state/useUyeBilgileri';
import { useApiV2Post } from './useApiPost';

const depoAnahtari = (ad: string) => `nokta_${ad}`;
/**
 * With kontrol set the answer counts as known, which stops later reads from storage.
 */
const durumYaz = (ad: string, gorulduMu: boolean) =>
  void store.dispatch(setNoktalar([ad, { kontrol: true, gorulduMu }]));

/** Whether a dot shows, and the function that marks it as seen. */
export function useNokta(kayit?: Nokta): [boolean, (() => void) | undefined] {
  const ad = kayit?.nokta ?? '';
  const durum = useDurum(({ genelCevap }) => genelCevap.noktalar[ad]);
  const uyeDurum = useUyeDurum();
  const apiPost = useApiV2Post();

  const ilkOkuma = useNonReactiveCallback(async () => {
    if (!ad || durum?.kontrol) return;
    const deger = await dbGetItem(depoAnahtari(ad));
    // The service or the reader may have been quicker.
    if (!store.getState().genelCevap.noktalar[ad]?.kontrol) durumYaz(ad, deger === 1);
  });
  useEffect(() => {
    ilkOkuma();
  }, [ilkOkuma]);

  // Store and phone are written without waiting for the service, so the dot goes at once.
  const goruldu = useNonReactiveCallback(() => {
    if (durum?.gorulduMu) return;
    dbSetItem(depoAnahtari(ad), 1);
    durumYaz(ad, true);
    if (kayit?.turu !== 'cihaz') {
      apiPost({
        url: 'uyeler/noktalar/ekle',
        data: { nokta: ad },
        noMesaj: true,
        noGirisPopup: true,
      });
    }
  });
  // Stands after the hooks, since they must run in the same order on every render.
  if (!kayit) return [false, undefined];
  // Until kontrol is set the dot stays hidden, so one already seen doesn't flash up while storage
  // is read.
  const goster = !!durum?.kontrol && !durum.gorulduMu && (kayit.turu === 'cihaz' || uyeDurum);
  return [goster, goruldu];
}

const uyeNoktalari = Object.values(noktalar)
  .filter(({ turu }) => turu !== 'cihaz')
  .map(({ nokta }) => nokta)
  .join(',');

/** Reads which dots the member has seen on other phones. */
export function useNoktalarInitial() {
  const uyeId = useUyeId();
  const apiPost = useApiV2Post();
  const oturumSuruyorMu = useOturumSuruyorMu();
  useEffect(() => {
    if (!uyeId) return;
    apiPost<ApiCevabi & { dizi?: Record<string, unknown> }>({
      url: 'uyeler/noktalar/cek',
      data: { noktalar: uyeNoktalari },
      noMesaj: true,
      noGirisPopup: true,
    }).then(({ dizi }) => {
      // A reply that outlives its session must not mark dots for whoever comes next.
      if (!oturumSuruyorMu()) return;
      // A 1 becomes seen; "0" becomes not seen, and the dot shows.
      for (const [ad, deger] of Object.entries(dizi ?? {})) durumYaz(ad, nu(deger) > 0);
    });
  }, [uyeId, apiPost, oturumSuruyorMu]);
}
