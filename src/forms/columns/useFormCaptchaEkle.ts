/*
 * Returns two things to hand to a form: its column function and its onSubmitHata. A reply whose
 * hataTuru is "bot" flips the state, and from the next drawing on the captcha stands as the last
 * column, required.
 */
import { useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import type { SubmitSonucu } from './formV2Props';
import { type FormV2Sutun, formCaptcha } from './formV2Sutun';

/** Adds a captcha to a form once the service has taken its reader for a robot. */
export function useFormCaptchaEkle({ sutunlar }: { sutunlar: () => FormV2Sutun[] }) {
  const { robotOlmadiginizOnaylayin } = useCeviri('ortak');
  const [istendiMi, setIstendiMi] = useState(false);
  const captchaliSutunlar = () =>
    istendiMi ? [...sutunlar(), formCaptcha(robotOlmadiginizOnaylayin)] : sutunlar();
  const onSubmitHata = useNonReactiveCallback(({ sonuclar }: Pick<SubmitSonucu, 'sonuclar'>) => {
    // Nothing sets it back, so the captcha stays while the hook is mounted.
    if (sonuclar.hataTuru === 'bot') setIstendiMi(true);
  });
  return [captchaliSutunlar, onSubmitHata] as const;
}
