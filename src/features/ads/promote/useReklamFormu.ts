/*
 * Holds the amounts of an ad's budget and sends the ad. kaydet checks the total and runs gonder
 * through gidenIslem under a key made from the post's id; kaydediliyor follows that same key, so a
 * reopened form for the post still shows the sending. gonder then reports the outcome in a toast.
 */
import { useRef, useState } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { focusHooksInput } from '../../../base/odak';
import { useIsMounted } from '../../../base/useIsMounted';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkReklamlar } from '../../../links/useLinkReklamlar';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajBilgi_eski } from '../../../state/message/useMesaj';

type Cevap = ApiCevabi & { reklamId?: string | number };

/** The budget of an ad, and its sending. */
export function useReklamFormu(gonderi: Gonderi | undefined, kapat: () => void) {
  const apiPost = useApiV2Post();
  const mesajBilgi = useMesajBilgi_eski();
  const reklamlarLinki = useLinkReklamlar();
  const { lutfenBekleyin, birHataOlustu } = useCeviri('ortak');
  const ek = useEkMetin();
  const acikMi = useIsMounted();
  const [toplam, setToplam] = useState('');
  const [gunluk, setGunluk] = useState('');
  const [gunlukVarMi, setGunlukVarMi] = useState(false);
  // Of the post, not of the sheet: opened again meanwhile, it must not have the member pay twice.
  const anahtar = `reklamEkle ${gonderi?.id}`;
  const kaydediliyor = !!useGiden(anahtar);
  const toplamRef = useRef<unknown>(null);
  const gunlukRef = useRef<unknown>(null);

  // Ends in one of three ways: no answer, a refusal or a new ad. The daily amount goes out as 0
  // until gunlukEkle has been called, whatever gunluk holds.
  const gonder = async () => {
    // The toast below tells of a failure.
    const { reklamId, hataMesaji, cevapsiz } = await apiPost<Cevap>({
      url: 'reklamlar/reklamlar/ekle',
      data: {
        gonderiId: gonderi?.id,
        toplamButce: toplam,
        gunlukButce: gunlukVarMi ? gunluk : 0,
      },
      noMesaj: 1,
    });
    // Whoever presses again might pay twice.
    if (cevapsiz) return mesajBilgi(ek('reklamCevapsiz'));
    // An answer without an id counts as a refusal; the service's own words are preferred to the
    // general text.
    if (!reklamId) return mesajBilgi(hataMesaji || `${birHataOlustu}.`);
    mesajBilgi(ek('reklamOlusturuldu'));
    // The toast comes first, so a member who has closed the form still hears of the ad but is not
    // taken to another page.
    if (!acikMi.current) return;
    reklamlarLinki('reklamlar', { id: reklamId }).onPress();
    kapat();
  };
  // gidenVarMi is asked at the moment of the press, since kaydediliyor is only as fresh as the
  // last render and two quick presses could both find it false.
  const kaydet = async () => {
    // An empty or zero total sends nothing and puts the focus back on its field.
    if (!nu(toplam)) {
      mesajBilgi(ek('toplamTutariGirin'));
      focusHooksInput(toplamRef);
    } else if (gidenVarMi(anahtar)) mesajBilgi(lutfenBekleyin);
    else await gidenIslem(anahtar, true, gonder);
  };

  return {
    toplam,
    setToplam,
    toplamRef,
    gunluk,
    setGunluk,
    gunlukRef,
    gunlukVarMi,
    gunlukEkle: () => setGunlukVarMi(true),
    kaydediliyor,
    kaydet,
  };
}
export type ReklamFormu = ReturnType<typeof useReklamFormu>;
