import type { Ceviriler } from '../../../lang/ceviriler';
import type { Tanidik } from '../../../records/gonderi';

type Metinler = Ceviriler['ortak'];

/** "Ayşe and 4 readers liked it", or the plain count when the member knows none of them. */
export function begeniYazisi(m: Metinler, begeniSayisi: number, tanidiklar: Tanidik[]) {
  const [ilk, ikinci] = tanidiklar;
  if (!ilk?.adi) return m.begeniSayisiYazi(begeniSayisi);
  if (begeniSayisi === 1) return m.tekBegeni(ilk.adi);
  if (begeniSayisi === 2 && tanidiklar.length === 2) {
    return m.ikiBegeni(ilk.adi, ikinci?.adi ?? '');
  }
  return m.birVeSayi(ilk.adi, begeniSayisi);
}

/** The same for the readers who follow the author. */
export function takipciYazisi(m: Metinler, sayi: number, tanidiklar: Tanidik[]) {
  const [ilk, ikinci] = tanidiklar;
  const ad = ilk?.adi ?? '';
  if (sayi === 1) return m.tekTakipci(ad);
  if (sayi === 2 && tanidiklar.length === 2) return m.ikiTakipci(ad, ikinci?.adi ?? '');
  return m.birVeSayiTakipci(ad, sayi);
}
