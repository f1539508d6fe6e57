import { useMemo } from 'react';
import { objectEsitMi } from '../base/objectEsitMi';
import { store } from '../state/store';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimKayit } from './degisimler';
import { useSetDataDegisim } from './useSetDataDegisim';

type Kayit = Record<string, unknown>;
/** New values; of a record inside the record, only the fields that change. */
type Degisim<K> = { [Alan in keyof K]?: K[Alan] | Partial<K[Alan]> };

const kuyruk = () => store.getState().dataDegisim.degisimler as DegisimKaydi[];
const kayitMi = (deger: unknown): deger is Kayit =>
  !!deger && typeof deger === 'object' && !Array.isArray(deger);

function ustune(kayit: Kayit, degisim: Kayit): Kayit {
  const alanlar = Object.entries(degisim).map(([alan, deger]) => {
    const eski = kayit[alan];
    return [alan, kayitMi(deger) && kayitMi(eski) ? { ...eski, ...deger } : deger];
  });
  return Object.fromEntries(alanlar);
}

/** The old values of what still stands as the change left it: somebody may know better by now. */
function geriye(degisim: Kayit, eski: Kayit, simdi: Kayit): Kayit {
  const sonuc: Kayit = {};
  for (const [alan, deger] of Object.entries(degisim)) {
    const [onceki, simdiki] = [eski[alan], simdi[alan]];
    if (kayitMi(deger) && kayitMi(onceki) && kayitMi(simdiki)) {
      const ic = geriye(deger, onceki, simdiki);
      if (Object.keys(ic).length) sonuc[alan] = ic;
    } else if (objectEsitMi(deger, simdiki)) sonuc[alan] = onceki;
  }
  return sonuc;
}

/**
 * Publishes changed fields of a record, laid over its newest version, whatever the view shows by then.
 * `degistir` returns what takes them back: `const geriAl = degistir({ buton: { begeni: 1 } })`.
 */
export function useKayitDegistir<K extends { id?: unknown }>(turu: string, ilk: K) {
  const yayinla = useSetDataDegisim();
  return useMemo(() => {
    let kayit = ilk as Kayit;
    let islenen = kuyruk().length;
    const guncel = () => {
      for (const degisim of kuyruk().slice(islenen)) {
        islenen++;
        const [oldu, yeni] = degisimKayit(turu, degisim, kayit);
        if (oldu && yeni) kayit = yeni;
      }
      return kayit;
    };
    const yaz = (degisim: Kayit) => {
      const simdi = guncel();
      if (Object.keys(degisim).length) yayinla(turu, { id: simdi.id, ...ustune(simdi, degisim) });
    };
    const degistir = (degisim: Degisim<K>) => {
      const eski = guncel();
      yaz(degisim);
      return () => yaz(geriye(degisim, eski, guncel()));
    };
    return { guncel: guncel as () => K, degistir };
  }, [turu, ilk, yayinla]);
}
