import type { Sayi } from '../api/kayit/degerler';
import { sessionManager } from './sessionManager';
import { type UyeDurumu, uyeKutusu } from './uyeKutusu';

const EN_COK_BEKLEME = 3000;

const taninan = ({ uye, ziyaretciMi }: UyeDurumu) => (uye.id || ziyaretciMi ? uye.id : undefined);

/** Who holds the phone, once that is known: '' for a visitor, undefined when the service leaves it open for long. */
export async function taninanUyeId(): Promise<Sayi | undefined> {
  await sessionManager.ready();
  const simdiki = taninan(uyeKutusu.get());
  if (simdiki !== undefined) return simdiki;
  return new Promise<Sayi | undefined>((coz) => {
    const bitir = (id?: Sayi) => {
      clearTimeout(sure);
      birak();
      coz(id);
    };
    const sure = setTimeout(bitir, EN_COK_BEKLEME);
    const birak = uyeKutusu.subscribe((durum) => {
      const id = taninan(durum);
      if (id !== undefined) bitir(id);
    });
  });
}
