import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitaplar, yazarlar } from '../books/kitaplar';
import { bulunamadi, dilde, girisli, type Istek, sayfala, tamAdres, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler } from '../posts/gonderiler';
import { okurKaydi, takipler } from '../readers/okurKaydi';
import { okurlar } from '../readers/okurlar';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { konuKaydi } from './konuKaydi';
import { konular, type OrnekKonu } from './konular';

const turler: Record<string, string> = {
  incelemeler: 'yorumlar',
  alintilar: 'sozler',
  iletiler: 'duvar',
};
/** Each topic gets a share of the books and readers. */
const payi = <T extends { id: number }>(liste: T[], konu: OrnekKonu) =>
  liste.filter(({ id }) => (id + konu.id) % 4 === 0);

function gonderileri(istek: Istek, konu: OrnekKonu) {
  const { bolum = '', s, q = '', uye: kadi } = istek.alanlar;
  const { uye } = istek;
  const yazar = kadi && okurlar().find((okur) => okur.kadi === kadi);
  const aranan = q.toLocaleLowerCase('tr');
  return gonderiler()
    .filter(
      ({ konuId, kitapId }) => konuId === konu.id || (kitapId && (kitapId + konu.id) % 4 === 0),
    )
    .filter(({ turu }) => !Object.hasOwn(turler, bolum) || turu === turler[bolum])
    .filter(({ uyeId }) => !kadi || (yazar && uyeId === yazar.id))
    .filter(({ uyeId }) => s !== 'benimkiler' || uyeId === uye?.id)
    .filter(({ uyeId }) => s !== 'sadece-takip-ettiklerim' || (!!uye && takipler(uye).has(uyeId)))
    .filter(({ yazi }) => yazi.toLocaleLowerCase('tr').includes(aranan))
    .toSorted((a, b) => (s === 'en-eskiler' ? a.id - b.id : b.id - a.id))
    .map((gonderi) => gonderiKaydi(istek, gonderi));
}

const bolumler: Record<string, (istek: Istek, konu: OrnekKonu) => object[]> = {
  kitaplar: (istek, konu) =>
    payi(dilindekilerOnce(kitaplar(), istek), konu).map((kitap) => kitapKaydi(istek, kitap)),
  yazarlar: (istek, konu) =>
    payi(dilindekilerOnce(yazarlar(), istek), konu).map((yazar) => yazarKaydi(istek, yazar)),
  okurlar: (istek, konu) => payi(okurlar(), konu).map((okur) => okurKaydi(istek, okur)),
  hikayeler: () => [],
  videolar: (istek, konu) => gonderileri(istek, konu).filter((kayit) => 'video' in kayit),
};

const kategoriler = (istek: Istek) =>
  dilindekilerOnce(konular(), istek)
    .slice(1, 7)
    .map(({ adi, seo_adi }) => ({
      baslik: adi,
      link: { sayfa: 'konu/[seo_adi]', params: { seo_adi } },
    }));

export const yollar: Yollar = {
  konu: (istek) => {
    const { seo_adi, bolum = '' } = istek.alanlar;
    const konu = konular().find((biri) => biri.seo_adi === seo_adi);
    if (!konu) return bulunamadi;
    const satirlar = (Object.hasOwn(bolumler, bolum) && bolumler[bolum]) || gonderileri;
    return {
      ...sayfala(satirlar(istek, konu), istek),
      konu: {
        ...konuKaydi(istek, konu),
        aciklama: dilde(
          istek,
          `${konu.adi} üzerine okunanlar ve yazılanlar`,
          `What readers read and write about: ${konu.adi}`,
          `${konu.adi} haqqında oxunanlar və yazılanlar`,
        ),
      },
    };
  },
  'v2/konular/menuCek': girisli(() => ({
    menu: { resimEkleme: 1, duzenleme: 1, gecmisiGorme: 1 },
  })),
  'v2/konular/resimKaldir': girisli(({ alanlar }) => {
    const konu = konular().find(({ id }) => id === Number(alanlar.id));
    if (!konu) return bulunamadi;
    konu.resim = '';
    return { tamam: 1 };
  }),
  'v2/genel/loglar/liste': (istek) => {
    const konu = konular().find(({ id }) => id === Number(istek.alanlar.icerikId));
    if (!konu) return bulunamadi;
    const { adi, resim } = konu;
    const degisimler = [{ aciklama: `${adi}!` }, { resim: tamAdres(istek, resim) }, { adi }];
    return sayfala(
      degisimler.map((degisim, sira) => ({
        renderTuru: 'logItem',
        id: sira + 1,
        uye: okurlar()
          .slice(sira + 2, sira + 3)
          .map((okur) => okurKaydi(istek, okur))[0],
        tarihsaat: 1_760_000_000 - sira * 864_000,
        islemTuru: sira < 2 ? 'Düzenleme' : 'Oluşturma',
        degisimler: degisim,
      })),
      istek,
    );
  },
  'v2/konular/liste': (istek) => {
    const satirlar: object[] = suzVeSirala(dilindekilerOnce(konular(), istek), istek).map((konu) =>
      konuKaydi(istek, konu),
    );
    return sayfala(
      satirlar.toSpliced(4, 0, { renderTuru: 'kategoriler', kategoriler: kategoriler(istek) }),
      istek,
    );
  },
};
