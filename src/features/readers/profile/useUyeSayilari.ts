import { useEffect } from 'react';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { uyeKutusu } from '../../../state/uyeKutusu';

// What the member's own record counts, and the name that a profile has for it.
const sayilar = [
  ['okuduDuz', 'okuduDuz'],
  ['takipettigisayisi', 'takipEttigiSayisiDuz'],
  ['takipcisayisi', 'takipciSayisiDuz'],
] as const;

/** The account tab stays open while books are read and readers followed elsewhere: its figures follow the member's. */
export function useUyeSayilari(isHesapSekmesi: boolean) {
  const degisimYayinla = useSetDataDegisim();
  useEffect(() => {
    if (!isHesapSekmesi) return;
    return uyeKutusu.subscribe(({ uye }, { uye: eski }) => {
      const degisenler = sayilar.filter(([ad]) => uye[ad] !== undefined && uye[ad] !== eski[ad]);
      if (uye.id !== eski.id || !degisenler.length) return;
      const yeni = Object.fromEntries(degisenler.map(([ad, alan]) => [alan, uye[ad]]));
      degisimYayinla('okur', { id: uye.id, ...yeni });
    });
  }, [isHesapSekmesi, degisimYayinla]);
}
