import { useEffect, useState, useSyncExternalStore } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { useAppFocus } from '../../../state/useAppFocus';
import { useOturumSuruyorMu } from '../../../state/useOturumSuruyorMu';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { type BolumCevabi, bolumKaydiYap } from './bolumKaydi';
import { kalanAnahtari } from './bolumMetinleri';
import type { BolumBaslangici } from './useBolumBaslangici';

/** The chapter in the editor. A draft saves itself, also when its page has gone. */
export function useBolumKaydi(hikayeId: string, ilk: BolumBaslangici) {
  const uyeId = useUyeId();
  const apiPost = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const onPlanda = useAppFocus();
  const oturumSuruyorMu = useOturumSuruyorMu();
  const [kayit] = useState(() =>
    bolumKaydiYap({
      hikayeId,
      anahtar: (id) => kalanAnahtari(uyeId, hikayeId, id),
      ilk,
      gonder: async (data, sessiz) => {
        // The words wait on the phone for the member who wrote them.
        if (!oturumSuruyorMu()) return { hata: 1 };
        const cevap = await apiPost<BolumCevabi>({
          url: 'hikayeler/bolumler/ekle',
          data,
          noMesaj: sessiz,
          noGirisPopup: sessiz,
        });
        if (cevap.hikayemItem) degisimYayinla('benimHikayem', cevap.hikayemItem);
        return cevap;
      },
    }),
  );
  const durum = useSyncExternalStore(kayit.gorunen.subscribe, kayit.gorunen.get);
  useEffect(() => {
    // Words that had waited on the phone.
    void kayit.kaydet();
    return kayit.birak;
  }, [kayit]);
  useEffect(() => {
    if (onPlanda) return;
    // A phone may end an app that is out of sight.
    kayit.sakla();
    void kayit.kaydet();
  }, [onPlanda, kayit]);
  return [durum, kayit] as const;
}
