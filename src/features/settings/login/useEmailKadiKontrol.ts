import { useRef, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useTriger } from '../../../forms/useTriger';
import { useCeviri } from '../../../lang/useCeviri';

const ilk = { hata: true, istek: false, not: '' };

/** Tells while the reader types whether an address or a user name is free. */
export function useEmailKadiKontrol({ kadi = false } = {}) {
  const { emailUygun, emailUygunDegil } = useCeviri('okurlar');
  const apiGet = useApiGetObj();
  const [bekle] = useTriger();
  const [durum, setDurum] = useState(ilk);
  const alandaki = useRef('');

  const sor = useNonReactiveCallback(async () => {
    const deger = alandaki.current;
    if (!deger) return setDurum({ hata: false, istek: false, not: '' });
    setDurum((eski) => ({ ...eski, istek: true }));
    const cevap = await apiGet({
      url: kadi ? 'kadiKontrolEt' : 'emailKontrolEt',
      data: kadi ? { kadi: deger } : { email: deger },
      noMesaj: 1,
    });
    // The field has changed: its own check follows.
    if (deger !== alandaki.current) return;
    const hata = !!cevap.hata;
    const metin = hata
      ? cevap.hataMesaji || emailUygunDegil(deger)
      : cevap.bilgiMesaji || emailUygun(deger);
    setDurum({ hata, istek: false, not: metin });
  });
  const degisti = useNonReactiveCallback((deger: string) => {
    alandaki.current = deger;
    bekle(() => void sor());
  });
  /** For a form that was held back: a check that has failed does not block it until the field is edited. */
  const tekrarDene = useNonReactiveCallback(() => {
    if (alandaki.current) void sor();
  });
  return [durum.hata, degisti, durum.istek, durum.not, tekrarDene] as const;
}
