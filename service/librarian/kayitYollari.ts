/*
 * Serves the change log as a filtered stream, as a single entry and as the history of one book,
 * author or reader. The list itself is only read here. ilkKayit is not part of it and is joined on
 * where needed.
 */
import { bulunamadi, girisli, sayfala, type Yollar } from '../istek';
import { degisiklikKaydi, degisiklikler } from './kayitKaydi';

/** Every history begins with it. */
const ilkKayit = {
  id: 100,
  uyeId: 10,
  is: 'kutuphanecilik',
  yazi: 'kaydı oluşturdu',
  tarihsaat: 1_700_000_000,
} as const;

export const yollar: Yollar = {
  'kutuphanecilik/akis': girisli((istek) => {
    const { turu, okurId, sirala } = istek.alanlar;
    const liste = degisiklikler()
      .filter((kayit) => !turu || kayit.is === turu)
      .filter((kayit) => !Number(okurId) || kayit.uyeId === Number(okurId))
      .map((kayit) => degisiklikKaydi(istek, kayit));
    // toReversed makes a copy; without "asc" the newest stay first.
    return sayfala(sirala === 'asc' ? liste.toReversed() : liste, istek, 8);
  }),
  'kutuphanecilik/kayit': girisli((istek) => {
    const kayit = [...degisiklikler(), ilkKayit].find(({ id }) => id === Number(istek.alanlar.id));
    return kayit ? { kayit: degisiklikKaydi(istek, kayit) } : bulunamadi;
  }),
  gonderi_gecmis: girisli((istek) => {
    const { turu, id } = istek.alanlar;
    const icerigin = degisiklikler().filter(
      (kayit) => kayit.turu === turu && kayit.icerikId === Number(id),
    );
    // The creation entry goes last, as the oldest, so a history is never empty.
    return sayfala(
      [...icerigin, ilkKayit].map((kayit) => degisiklikKaydi(istek, kayit)),
      istek,
    );
  }),
};
