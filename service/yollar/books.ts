import { type Istek, sayfala, type Yollar } from '../istek';
import { kitapKaydi, konuKaydi, okurKaydi, yazarKaydi } from '../kayitlar';

const link = (sayfa: string, params: Record<string, string> = {}) => ({ sayfa, params });

/** Blocks of every kind between the rows, as discovery pages have them. */
function kesfetBloklari(istek: Istek) {
  const { depo } = istek;
  const kitaplar = depo.kitaplar.map((k) => kitapKaydi(istek, k));
  const yazarlar = depo.yazarlar.map((y) => yazarKaydi(istek, y));
  const okurlar = depo.okurlar
    .filter((o) => o.id !== istek.uye?.id)
    .map((o) => okurKaydi(istek, o));
  const konular = depo.konular.map((k) => konuKaydi(istek, k));
  const blok = (turu: string, baslik: string, liste: object[], ek: object = {}) => ({
    renderTuru: 'icerikWidgetV2',
    turu,
    baslik,
    liste,
    isYatay: true,
    ...ek,
  });
  return [
    blok('kitaplar', 'Çok okunanlar', kitaplar.slice(0, 12), { link: link('kitaplar') }),
    blok('okurlar', 'Takip edebileceğiniz okurlar', okurlar.slice(0, 10)),
    blok('yazarlar', 'Yazarlar', yazarlar.slice(0, 10), { link: link('yazarlar') }),
    blok('konular', 'Konular', konular),
    {
      renderTuru: 'kategoriKutusu',
      liste: ['Roman', 'Şiir', 'Öykü', 'Tarih', 'Felsefe'].map((baslik) => ({
        baslik,
        link: link('kitap-turu/[seo_adi]', { seo_adi: baslik.toLowerCase() }),
      })),
    },
    blok('kitapBaskilari', 'Diğer baskılar', kitaplar.slice(14, 22)),
    blok('videolar', 'Kısa videolar', [
      { id: 900, turu: 'video', baslikItem: { adi: 'Kürk Mantolu Madonna' } },
      {
        id: 901,
        turu: 'video',
        baslikItem: { adi: 'Dracula' },
        alt: { videolar: { video: { poster: `${istek.adres}/resimler/konular/4.svg` } } },
      },
    ]),
  ];
}

export const yollar: Yollar = {
  'v2/kitaplar/genel-bakis': (istek) => {
    const bloklar = kesfetBloklari(istek);
    const satirlar = istek.depo.kitaplar.flatMap((kitap, sira): object[] => {
      const satir = kitapKaydi(istek, kitap);
      const blok = sira % 7 === 4 ? bloklar[Math.floor(sira / 7)] : undefined;
      return blok ? [satir, blok] : [satir];
    });
    return sayfala(satirlar, istek);
  },
  'v2/yazarlar/genel-bakis': (istek) =>
    sayfala(
      istek.depo.yazarlar.map((yazar, sira) => ({ ...yazarKaydi(istek, yazar), b: sira + 1 })),
      istek,
    ),
};
