/*
 * Holds the text of the link field and has the service check it, once typing pauses or almost at
 * once on request. Both ways go through planla, which replaces the pending timer, so at most one
 * check is waiting. A new text also voids a check that is already on its way.
 */
import { useRef, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useIlkEffect } from '../../../base/etkiler';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';

type Cevap = ApiCevabi & { gonderi?: Gonderi; mesaj?: string };
type Durum = { gonderi?: Gonderi; mesaj: string; kontrolEdiliyor: boolean };

const YAZINCA = 400;
const HEMEN = 1;
const bos: Durum = { mesaj: '', kontrolEdiliyor: false };

/** The link field of an ad, and the post that the service finds behind it. */
export function useGonderiKontrol(ilkYazi: string) {
  const apiGet = useApiV2Get();
  const { lutfenBekleyin } = useCeviri('ortak');
  const uygunDegil = useEkMetin()('gonderiUygunDegil');
  const [yazi, setYazi] = useState(ilkYazi);
  const [durum, setDurum] = useState(bos);
  // The same text as yazi, but readable at once: planla and the check need the newest value before
  // the next render.
  const yaziRef = useRef(ilkYazi);
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Marks the check whose reply still counts. A check puts a fresh object here and yaz clears it,
  // so a reply that finds anything else is dropped.
  const sonKontrol = useRef<object>(undefined);

  const kontrolEt = useNonReactiveCallback(async () => {
    const bu = {};
    sonKontrol.current = bu;
    setDurum({ mesaj: lutfenBekleyin, kontrolEdiliyor: true });
    const { gonderi, mesaj, hataMesaji } = await apiGet<Cevap>({
      url: 'reklamlar/gonderiler/kontrol',
      data: { gonderiId: yaziRef.current },
    });
    // The field holds another text by now: the member would pay for another post.
    if (sonKontrol.current !== bu) return;
    // A post counts only with a usable member id. Without a post the service's message is
    // preferred, then the client's error, then the general text.
    if (nu(gonderi?.uye?.id)) setDurum({ ...bos, gonderi });
    else setDurum({ ...bos, mesaj: gonderi ? '' : mesaj || hataMesaji || uygunDegil });
  });
  const planla = (gecikme: number) => {
    clearTimeout(bekleyen.current);
    // An empty text sends nothing and clears the message and the post.
    if (yaziRef.current) bekleyen.current = setTimeout(kontrolEt, gecikme);
    else setDurum(bos);
  };
  useIlkEffect(() => {
    planla(YAZINCA);
    return () => clearTimeout(bekleyen.current);
  });

  return {
    ...durum,
    yazi,
    yaz: (yeni: string) => {
      // Must come before planla, which reads the ref to decide whether there is anything to check.
      yaziRef.current = yeni;
      sonKontrol.current = undefined;
      setYazi(yeni);
      planla(YAZINCA);
    },
    // Replaces a timer still waiting from the typing, so a quick press sends one request instead
    // of two.
    hemenKontrolEt: () => planla(HEMEN),
    gonderiyiBirak: () => setDurum(bos),
  };
}
