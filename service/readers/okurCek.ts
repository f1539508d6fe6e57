import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { yazarlar } from '../books/kitaplar';
import { bulunamadi, dilde, type Istek, sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler } from '../posts/gonderiler';
import { yorumSatiri } from '../posts/yorumKaydi';
import { yorumlar } from '../posts/yorumlar';
import { type OrnekOkur, okurBul, okurlar } from './okurlar';
import { gorunurMu, okuduklari, profilKaydi } from './profilKaydi';

const turler: Record<string, string> = {
  incelemeler: 'yorumlar',
  alintilar: 'sozler',
  iletiler: 'duvar',
};

const grupla = <T>(liste: T[], anahtar: (oge: T) => string) => {
  const gruplar = new Map<string, number>();
  for (const oge of liste) gruplar.set(anahtar(oge), (gruplar.get(anahtar(oge)) ?? 0) + 1);
  return [...gruplar].toSorted(([, a], [, b]) => b - a);
};

/** A reader's library at a glance. */
function kitaplikGenelBakis(istek: Istek, okur: OrnekOkur) {
  const okudu = okuduklari(okur);
  const bolum = (bas: number, son: number) => ({
    sayi: okudu.slice(bas, son).length,
    liste: okudu.slice(bas, Math.min(son, bas + 12)).map((kitap) => kitapKaydi(istek, kitap)),
  });
  const yazari = (adi: string) => yazarlar().find((yazar) => yazar.adi === adi);
  const begenilenler = yazarlar().filter(({ id }) => (id + okur.id) % 4 === 0);
  const yil = new Date().getFullYear();
  return {
    siralamalar: [
      {
        baslik: dilde(istek, 'En çok okuyanlar 48.', 'No. 48 most read', 'Ən çox oxuyanlar 48.'),
        link: { sayfa: 'okurlar', params: {} },
      },
    ],
    okuyor: bolum(0, okur.id % 4),
    okudu: { ...bolum(0, 60), sayi: okur.okudu },
    okuduYazar: grupla(okudu, ({ yazar }) => yazar?.adi ?? '').flatMap(([yazi, sayi]) => {
      const yazar = yazari(yazi);
      return yazar ? [{ id: yazar.id, yazi, sayi, yazar: yazarKaydi(istek, yazar) }] : [];
    }),
    okuduTur: grupla(okudu, ({ tur }) => tur).map(([yazi, sayi], id) => ({
      id: id + 1,
      yazi,
      sayi,
    })),
    okuduSene: [0, 1, 2, 3].map((once) => ({
      id: yil - once,
      yazi: yil - once,
      sayi: 9 + ((okur.id + once * 5) % 20),
      sayfaSayisi: 2400 + ((okur.id + once) % 7) * 310,
    })),
    incelemeSayisi: gonderiler().filter(
      (biri) => biri.uyeId === okur.id && biri.turu === 'yorumlar',
    ).length,
    puanSayisi: Math.round(okur.okudu / 2),
    okuyacak: bolum(6, 20),
    yarimBirakti: bolum(20, 23),
    begeniYazar: {
      sayi: begenilenler.length,
      liste: begenilenler.slice(0, 10).map((yazar) => yazarKaydi(istek, yazar)),
    },
    kutuphane: bolum(3, 14),
    begeni: bolum(9, 18),
    raflar: [
      {
        raf: {
          id: 71,
          baslik: dilde(istek, 'Vapurda okunacaklar', 'For the ferry', 'Yolda oxumaq üçün'),
        },
        ...bolum(4, 9),
      },
      {
        raf: { id: 72, baslik: dilde(istek, 'Yeniden', 'Once more', 'Yenidən') },
        ...bolum(11, 13),
      },
    ],
  };
}

function satirlari(istek: Istek, okur: OrnekOkur): object[] {
  const { bolum = '', q = '' } = istek.alanlar;
  if (bolum === 'kitaplari') {
    return okur.okudu
      ? [{ id: okur.id, renderTuru: 'kitaplikGenelBakis', veri: kitaplikGenelBakis(istek, okur) }]
      : [];
  }
  if (bolum === 'yorumlar') {
    return yorumlar()
      .filter(({ uyeId }) => uyeId === okur.id)
      .map((yorum) => yorumSatiri(istek, yorum));
  }
  if (bolum && !Object.hasOwn(turler, bolum)) return [];
  const aranan = q.toLocaleLowerCase('tr');
  const liste = gonderiler()
    .filter(({ uyeId, turu }) => uyeId === okur.id && (!bolum || turu === turler[bolum]))
    .filter(({ yazi }) => yazi.toLocaleLowerCase('tr').includes(aranan))
    .map((gonderi): object => gonderiKaydi(istek, gonderi));
  if (!bolum && !q && istek.uye?.id !== okur.id) {
    const oneriler = { id: `oneri-${okur.id}`, renderTuru: 'takipOnerileriLazy' };
    liste.splice(2, 0, { ...oneriler, okur: { id: okur.id, kadi: okur.kadi, adi: okur.adi } });
  }
  return liste;
}

export const yollar: Yollar = {
  // A user name, or the id of a member on their own profile.
  okurCekV2: (istek) => {
    const { id } = istek.alanlar;
    const okur = okurlar().find(({ kadi }) => kadi === id) ?? okurBul(Number(id));
    if (!okur) {
      return {
        ...bulunamadi,
        hataMetni: dilde(istek, 'Okur bulunamadı.', 'Reader not found.', 'Oxucu tapılmadı.'),
      };
    }
    return {
      ...sayfala(gorunurMu(istek, okur) ? satirlari(istek, okur) : [], istek),
      okur: profilKaydi(istek, okur),
    };
  },
};
