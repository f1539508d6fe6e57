import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { useApiPostObj } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { metniBasla } from '../../../forms/metniBasla';
import type { Taslak } from '../../../forms/taslak';
import { useTriger } from '../../../forms/useTriger';
import type { Sayi } from '../../../records/degerler';

export type NotMetni = { not: string };
export type OzelNotProps = {
  kitapId: Sayi;
  taslak: Taslak<NotMetni>;
  /** As the service had it when it was asked. */
  gelen: string;
  soruldu: number;
};

// After the last key, in milliseconds.
const SESSIZLIK = 1000;

/** A private note under the member's hands. It saves itself, also when its sheet has gone. */
export function useOzelNot({ kitapId, taslak, gelen, soruldu }: OzelNotProps) {
  const apiGet = useApiGetObj();
  const apiPost = useApiPostObj();
  const { degerler, giden } = useSyncExternalStore(taslak.dinle, taslak.oku);
  const [sonra] = useTriger(SESSIZLIK);
  useLayoutEffect(
    () => metniBasla(taslak, 'not', { not: gelen }, soruldu),
    [taslak, gelen, soruldu],
  );

  /** Tells the service at once what stands in the field. Only a press (`istendiMi`) may ask for a sign-in. */
  const kaydet = useNonReactiveCallback(async (istendiMi = false): Promise<void> => {
    const { degistiMi, giden: mesgulMu, degerler: gidecek } = taslak.oku();
    if (mesgulMu || !degistiMi) return;
    const noGirisPopup = !istendiMi;
    const istek = () =>
      gidecek.not
        ? apiPost({ url: `kitapNotKaydet?id=${kitapId}`, data: gidecek, noGirisPopup })
        : apiGet({ url: 'kitapNotSil', data: { id: kitapId }, noGirisPopup });
    await taslak.gonder(istek);
    // Typed meanwhile.
    if (taslak.oku().degerler.not !== gidecek.not) await kaydet();
  });
  useEffect(() => {
    void kaydet();
    return () => void kaydet();
  }, [kaydet]);

  return {
    yazi: degerler.not ?? '',
    mesgulMu: !!giden,
    kaydet,
    yaz: (not: string) => {
      taslak.yaz({ not });
      sonra(() => void kaydet());
    },
    /** Whether the note has gone; a refusal brings it back. */
    sil: async () => {
      const { not } = taslak.oku().degerler;
      taslak.yaz({ not: '' });
      await kaydet(true);
      const { degistiMi, giden: mesgulMu, degerler: kalan } = taslak.oku();
      const olmadiMi = degistiMi && !mesgulMu && !kalan.not;
      if (olmadiMi) taslak.yaz({ not });
      return !olmadiMi && !kalan.not;
    },
  };
}
