import { useEffect, useRef, useState } from 'react';
import { arayaGirenler } from '../../../api/arayaGirenler';
import { useApiGetObj } from '../../../api/useApiGet';
import { useSetKitapDegisim } from '../../../api/useSetKitapDegisim';
import { emptyObject } from '../../../base/emptyObject';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useMesaj } from '../../../state/message/useMesaj';
import { kitapIslemleriBitince } from './kitapIslemi';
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
  const apiGet = useApiGetObj();
  const { mesajHata } = useMesaj();
  const ek = useEkMetin();
  const kitapDegisti = useSetKitapDegisim();
  const gosteriliyor = useIsMounted();
  const suruyorMu = useRef(false);
  const yineMi = useRef(false);
  const [yukleniyor, setYukleniyor] = useState(!hazirMi && !!kitapId);

  const oku = useNonReactiveCallback(async (sessiz: boolean) => {
    if (!gosteriliyor.current) return;
    if (!kitapId) return mesajHata(ek('kitapSeciniz'));
    // What is on its way may be older than the change that is asked about now.
    yineMi.current = suruyorMu.current;
    if (yineMi.current) return;
    suruyorMu.current = true;
    setYukleniyor(true);
    const soruldu = Date.now();
    const surenler = kitapIslemleriBitince(kitapId);
    const guncelle = arayaGirenler();
    const cevap = await apiGet<C>({
      url,
      data: { kitapId },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    suruyorMu.current = false;
    if (yineMi.current) return oku(sessiz);
    const { modal } = cevap;
    const { id, okumaDurumuButon } = modal?.kitap ?? {};
    // Another phone may have changed the status: the buttons outside the sheet follow.
    if (okumaDurumuButon) kitapDegisti(guncelle({ kitap: { id, okumaDurumuButon } }).kitap);
    onGeldi({ ...cevap, modal: emptyObject(modal) ? undefined : { ...modal, soruldu, surenler } });
    setYukleniyor(false);
  });
  const yukle = useNonReactiveCallback(() => oku(false));
  /** The member has pressed nothing. */
  const yenile = useNonReactiveCallback(() => oku(true));
  const ilkYukleme = useNonReactiveCallback(() => {
    if (!hazirMi && kitapId && !suruyorMu.current) void yukle();
  });
  useEffect(() => ilkYukleme(), [ilkYukleme]);
  return { yukleniyor, yukle, yenile };
}
