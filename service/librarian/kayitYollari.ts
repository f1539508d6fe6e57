import { bulunamadi, girisli, sayfala, type Yollar } from '../istek';
import { degisiklikKaydi, degisiklikler } from './kayitKaydi';

export const yollar: Yollar = {
  'kutuphanecilik/akis': girisli((istek) => {
    const { turu, okurId, sirala } = istek.alanlar;
    const liste = degisiklikler()
      .filter((kayit) => !turu || kayit.is === turu)
      .filter((kayit) => !Number(okurId) || kayit.uyeId === Number(okurId))
      .map((kayit) => degisiklikKaydi(istek, kayit));
    return sayfala(sirala === 'asc' ? liste.toReversed() : liste, istek, 8);
  }),
  'kutuphanecilik/kayit': girisli((istek) => {
    const kayit = degisiklikler().find(({ id }) => id === Number(istek.alanlar.id));
    return kayit ? { kayit: degisiklikKaydi(istek, kayit) } : bulunamadi;
  }),
  gonderi_gecmis: girisli((istek) => {
    const { turu, id } = istek.alanlar;
    const icerigin = degisiklikler().filter(
      (kayit) => kayit.turu === turu && kayit.icerikId === Number(id),
    );
    const ilk = { id: 100, uyeId: 10, is: 'kutuphanecilik', yazi: 'kaydı oluşturdu' } as const;
    return sayfala(
      [...icerigin, { ...ilk, tarihsaat: 1_700_000_000 }].map((kayit) =>
        degisiklikKaydi(istek, kayit),
      ),
      istek,
    );
  }),
};
