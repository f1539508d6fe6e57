import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';

const CIZIM_BEKLEMESI = 500;

/**
 * What a form must know before it is drawn. Without a path there is nothing to wait for; a failure leaves it empty, and
 * can be asked for again.
 */
export function useFormOncesi<C extends object>(url: string | undefined, data: object) {
  const apiGet = useApiGet();
  const [deneme, setDeneme] = useState(0);
  const anahtar = url && JSON.stringify([url, data, deneme]);
  const [gelen, setGelen] = useState<{ anahtar: string; cevap: Partial<C>; hataliMi: boolean }>();
  useEffect(() => {
    if (!anahtar) return;
    let gectiMi = false;
    const [yol, alanlar] = JSON.parse(anahtar) as [string, object];
    let zamanlayici: ReturnType<typeof setTimeout> | undefined;
    void apiGet(yol, alanlar).then((cevap) => {
      if (gectiMi) return;
      const hataliMi = !!cevap.hata;
      const sonuc = { anahtar, cevap: hataliMi ? {} : (cevap as Partial<C>), hataliMi };
      zamanlayici = setTimeout(() => setGelen(sonuc), CIZIM_BEKLEMESI);
    });
    return () => {
      gectiMi = true;
      clearTimeout(zamanlayici);
    };
  }, [anahtar, apiGet]);
  const hazirMi = !anahtar || gelen?.anahtar === anahtar;
  return {
    hazirMi,
    hataliMi: hazirMi && !!gelen?.hataliMi,
    cevap: (hazirMi && gelen?.cevap) || ({} as Partial<C>),
    yenidenDene: () => setDeneme(deneme + 1),
  };
}
