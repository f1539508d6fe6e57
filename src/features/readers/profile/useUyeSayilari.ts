import { useEffect } from 'react';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { uyeKutusu } from '../../../state/uyeKutusu';

// What the member's own record tells, and the name that a profile has for it.
const alanlar = [
  ['kadi', 'kadi'],
  ['okuduDuz', 'okuduDuz'],
  ['takipettigisayisi', 'takipEttigiSayisiDuz'],
  ['takipcisayisi', 'takipciSayisiDuz'],
] as const;

/** The account tab stays open while its member reads, follows or takes another user name elsewhere: it follows their record. */
export function useUyeSayilari(isHesapSekmesi: boolean) {
  const degisimYayinla = useSetDataDegisim();
  useEffect(() => {
    if (!isHesapSekmesi) return;
    return uyeKutusu.subscribe(({ uye }, { uye: eski }) => {
      const degisenler = alanlar.filter(([ad]) => uye[ad] !== undefined && uye[ad] !== eski[ad]);
      if (uye.id !== eski.id || !degisenler.length) return;
      const yeni = Object.fromEntries(degisenler.map(([ad, alan]) => [alan, uye[ad]]));
      degisimYayinla('okur', { id: uye.id, ...yeni });
    });
  }, [isHesapSekmesi, degisimYayinla]);
}
