import { useEffect, useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useLog } from '../../base/log/useLog';
import { tarihsaatToSayi, type ZamanDegeri } from './tarihsaatToSayi';
import { useZamanHesapla } from './useZamanHesapla';
import { type ZamanIstegi, zamanHatasi } from './zamanHesapla';

type Istek = Omit<ZamanIstegi, 'input' | 'debug'> & { tarihSaat?: ZamanDegeri; debug?: boolean };

const SIK = derlemeBilgileri.beta ? 15_000 : 25_000;
const bekleme = (fark: number) => {
  if (fark < 60) return SIK;
  return fark < 3600 ? 300_000 : 3_600_000;
};

/** The text of a time, which stays true while it is on screen. */
export function useZaman({
  tarihSaat,
  mini,
  onceEkle = false,
  istenen = 'normal',
  debug = false,
}: Istek) {
  // The clock is an input that the compiler can't see: a remembered text would never change.
  'use no memo';
  const hesapla = useZamanHesapla();
  const log = useLog('Zama2n', debug);
  const sayi = tarihsaatToSayi({ tarihSaat });
  const [, tazele] = useState(0);
  const sonuc = sayi
    ? hesapla({ input: sayi, mini, onceEkle, istenen })
    : zamanHatasi(tarihSaat, `${sayi} - ${tarihSaat}`);
  log(sonuc);

  const { zamanFarki, isHata } = sonuc;
  useEffect(() => {
    if (isHata || istenen !== 'normal') return;
    const zamanlayici = setTimeout(() => tazele((n) => n + 1), bekleme(zamanFarki));
    return () => clearTimeout(zamanlayici);
  }, [zamanFarki, isHata, istenen]);
  return sonuc;
}
