import { useEffect, useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Sayi } from '../../../api/kayit/degerler';
import { useApiGet } from '../../../api/useApiGet';
import { emptyObject } from '../../../base/emptyObject';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesaj } from '../../../ui/message/useMesaj';
import type { UyeKitapDurumu } from './UyeKitapDurumu';

export type UyeKitapCevabi = ApiCevabi & { modal?: UyeKitapDurumu };

type Istek<C> = {
  url: string;
  kitapId?: Sayi;
  /** There is something to show already. */
  hazirMi?: boolean;
  onGeldi: (cevap: C) => void;
};

/** Reads what the member keeps about a book: when the view is built, and again when asked. */
export function useUyeKitapYukle<C extends UyeKitapCevabi>({
  url,
  kitapId,
  hazirMi = false,
  onGeldi,
}: Istek<C>) {
  const apiGet = useApiGet();
  const { mesajHata } = useMesaj();
  const { bekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const suruyorMu = useRef(false);
  const [yukleniyor, setYukleniyor] = useState(!hazirMi && !!kitapId);

  const yukle = useNonReactiveCallback(async () => {
    if (suruyorMu.current) return mesajHata(bekleyiniz);
    if (!kitapId) return mesajHata(ek('kitapSeciniz'));
    suruyorMu.current = true;
    setYukleniyor(true);
    const soruldu = Date.now();
    const cevap = await apiGet<C>(url, { kitapId });
    suruyorMu.current = false;
    const { modal } = cevap;
    onGeldi({ ...cevap, modal: emptyObject(modal) ? undefined : { ...modal, soruldu } });
    setYukleniyor(false);
  });
  const ilkYukleme = useNonReactiveCallback(() => {
    if (!hazirMi && kitapId && !suruyorMu.current) yukle();
  });
  useEffect(() => ilkYukleme(), [ilkYukleme]);
  return { yukleniyor, yukle };
}
