/*
 * Runs in stages: a spinner until `bilgiUrl` has answered, then the service's text with either its
 * objection or the form, and after a successful submit the sign-out. Closing and deleting share
 * it, and each hands in its own URLs, texts and callback.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { FormV2 } from '../../../forms/columns/FormV2';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { useHesapCikisYap } from '../useHesapCikisYap';

type Props = {
  bilgiUrl: string;
  submitUrl: string;
  sifre: string;
  mesaj: string;
  placeholder: string;
  bilgi: string;
  submitYazi: string;
  /** Called once the service has told what the step means. */
  onBilgi?: () => void;
  /** Called before the member is signed out. */
  onBitti?: () => void;
};

/** Ends the account for now or for good: what the service says of it, then the password. */
export function HesapBitir({ bilgiUrl, submitUrl, submitYazi, onBilgi, onBitti, ...m }: Props) {
  const apiGet = useApiGet();
  const { cik } = useHesapCikisYap();
  const [cevap, setCevap] = useState<Record<string, unknown>>();
  const yukle = useNonReactiveCallback(async () => {
    const gelen = await apiGet(bilgiUrl);
    // An empty object is truthy, so a failed request ends the spinner too. It carries neither a
    // message nor an objection, and `onBilgi` is not called for it.
    setCevap(gelen.hata ? {} : gelen);
    if (!gelen.hata) onBilgi?.();
  });
  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void yukle(), [yukle]);
  if (!cevap) return <Yukleniyor className="pv-25" />;

  const mesaj = metni(cevap.mesaj);
  // An objection takes the place of the whole form, so nothing can be submitted while there is
  // one.
  const engel = metni(cevap.hataMesaji);
  return (
    <Kap className="pv-4">
      {!!mesaj && (
        <Yazi silik className="ph-4 pb-4">
          {mesaj}
        </Yazi>
      )}
      {engel ? (
        <Yazi color="kirmizi" className="ph-4">
          {engel}
        </Yazi>
      ) : (
        <FormV2
          noKapsayici
          submitUrl={submitUrl}
          submitYazi={submitYazi}
          sutunlar={() => [
            formV2Sutun({ sutun: 'sifre', baslik: m.sifre, secureTextEntry: true, required: true }),
            formV2Sutun({
              sutun: 'aciklama',
              baslik: m.mesaj,
              placeholder: m.placeholder,
              bilgi: m.bilgi,
              cokluSatir: true,
            }),
          ]}
          onSubmitBasarili={() => {
            // Nothing is awaited between the two calls, so `onBitti` must not count on
            // asynchronous work being finished when the sign-out begins.
            onBitti?.();
            void cik();
          }}
        />
      )}
    </Kap>
  );
}
