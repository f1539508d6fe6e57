/*
 * Picks the button text of a sponsored post by looking up its kind in a table that is built anew
 * on each call. Some texts depend on the member's state, and the three visit kinds show the name
 * of their target.
 */
import { nu } from '../../../base/nu';
import type { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';

type Metinler = ReturnType<typeof useCeviri<'ortak'>>;

/** What the bar of a sponsored post says, by its kind. */
export function reklamButonYazisi(m: Metinler, { reklamButon, buton }: Gonderi, takipte: boolean) {
  const r = m.reklamButon;
  const { tur, kitap, okur, yazar } = reklamButon ?? {};
  const yazilar = {
    izle: r.izle,
    beniTakipEt: takipte ? m.takiptesin : m.takipEt,
    begen: nu(buton?.begeni) ? r.begenildi : r.begen,
    dahaFazlaBilgi: r.dahaFazlaBilgi,
    kitapOkuyacaklarinaEkle: r.okuyacaklarimaEkle,
    kitapSatinAl: r.satinAl,
    otomatikSatinAl: r.satinAl,
    satinAl: r.satinAl,
    mesajGonder: r.mesajGonder,
    uygulamayiIndir: r.simdiYukle,
    tekrarPaylas: m.paylas,
    yorumYap: m.yorumYapLabel,
    kitapZiyaret: kitap?.adi,
    okurZiyaret: okur?.adi,
    yazarZiyaret: yazar?.adi,
  };
  // The own-property check keeps a kind such as `toString` from finding an inherited function. An
  // unknown kind, or a target without a name, gives an empty string.
  return (tur && Object.hasOwn(yazilar, tur) && yazilar[tur]) || '';
}
