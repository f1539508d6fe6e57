/*
 * Keeps the log of changes made by librarians and moderators, and turns its entries into records
 * for the client. The list starts from the samples, with hours of age made into timestamps, and
 * degisiklikEkle puts new entries at the front. degisiklikKaydi looks up the member and the
 * content only when an entry is shown.
 */
import type { DegisiklikKaydi } from '../../src/records/degisiklikKaydi';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, yazarlar } from '../books/kitaplar';
import { durumParcasi } from '../durumParcasi';
import { type Istek, tamAdres } from '../istek';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { type OrnekKayit, ornekKayitlar } from './kayitOrnekleri';

const SAAT = 3600;
const simdi = () => Math.floor(Date.now() / 1000);

type TutulanKayit = Omit<OrnekKayit, 'saat'> & { id: number; tarihsaat: number };

/** The newest first. */
export const degisiklikler = durumParcasi(() =>
  ornekKayitlar.map(
    ({ saat, ...ornek }, sira): TutulanKayit => ({
      ...ornek,
      id: 9040 - sira,
      tarihsaat: simdi() - saat * SAAT,
    }),
  ),
);

/**
 * Callers give no time or id: both are set here, the id as one above the highest so far.
 */
export const degisiklikEkle = (yeni: Omit<OrnekKayit, 'saat'>) =>
  degisiklikler().unshift({
    ...yeni,
    id: 1 + Math.max(0, ...degisiklikler().map(({ id }) => id)),
    tarihsaat: simdi(),
  });

export function degisiklikKaydi(istek: Istek, kayit: TutulanKayit): DegisiklikKaydi {
  const { turu, icerikId = 0 } = kayit;
  const uye = okurBul(kayit.uyeId);
  // The same number can be a book, an author or a reader, so icerikId is looked up only in the
  // list that turu names. Without turu the record has no icerik at all.
  const kitap = turu === 'kitaplar' ? kitapBul(icerikId) : undefined;
  const yazar = turu === 'yazarlar' ? yazarlar().find(({ id }) => id === icerikId) : undefined;
  const okur = turu === 'uyeler' ? okurBul(icerikId) : undefined;
  // Only the "resim" column holds a path that needs tamAdres; a value like "176" goes out
  // unchanged.
  const adresi = (alan: string, deger: string) =>
    alan === 'resim' ? tamAdres(istek, deger) : deger;
  return {
    id: kayit.id,
    uye: uye && okurKaydi(istek, uye),
    tarihsaat: kayit.tarihsaat,
    yazi: kayit.yazi,
    aciklamaParse: metinKaydi(istek, kayit.aciklama ?? '', `kayit-${kayit.id}`)[1],
    duzeltmeler: (kayit.duzeltmeler ?? []).map(([duzeltilen, baslik, once, sonra]) => ({
      duzeltilen,
      duzeltilenBaslik: baslik,
      duzeltilenOnce: adresi(duzeltilen, once),
      duzeltilenSonra: adresi(duzeltilen, sonra),
    })),
    ...(turu && {
      icerik: {
        kitaplar: kitap && kitapKaydi(istek, kitap),
        yazarlar: yazar && yazarKaydi(istek, yazar),
        uyeler: okur && okurKaydi(istek, okur),
      },
    }),
    renderTuru: 'kayit',
  };
}
