import {
  bulunamadi,
  dilde,
  girisGerekli,
  type Isleyici,
  type Istek,
  sayfala,
  type Yollar,
} from '../istek';
import { konuKaydi, okurKaydi, yazarKaydi } from '../kayitlar';
import { cevir, dilindekilerOnce, suzVeSirala } from '../siralama';

/** Finds the reader that a member acts on. */
const uyeIslemi =
  (islem: (id: number, istek: Required<Istek>) => Record<string, unknown> | undefined): Isleyici =>
  (istek) => {
    if (!istek.durum || !istek.uye) return girisGerekli;
    const okur = istek.depo.okurlar.find(({ id }) => id === Number(istek.alanlar.id));
    if (!okur) return bulunamadi;
    return islem(okur.id, istek as Required<Istek>) ?? { okur: okurKaydi(istek, okur) };
  };

/** What these readers write about, between their rows. */
const ilgiBloklari = (istek: Istek) => [
  {
    renderTuru: 'icerikWidgetV2',
    turu: 'konular',
    baslik: dilde(istek, 'Konular', 'Topics', 'Mövzular'),
    liste: dilindekilerOnce(istek.depo.konular, istek)
      .slice(0, 4)
      .map((konu) => konuKaydi(istek, konu)),
  },
  {
    renderTuru: 'icerikWidgetV2',
    turu: 'yazarlar',
    baslik: dilde(istek, 'Yazarlar', 'Authors', 'Müəlliflər'),
    liste: dilindekilerOnce(istek.depo.yazarlar, istek)
      .slice(0, 4)
      .map((yazar, sira) => ({ ...yazarKaydi(istek, yazar), b: sira + 1 })),
  },
];

export const yollar: Yollar = {
  'v2/okurlar/genel-bakis': (istek) =>
    sayfala(
      suzVeSirala(istek.depo.okurlar, istek)
        .filter(({ id }) => id !== istek.uye?.id)
        .flatMap((okur, sira): object[] => {
          const satir = okurKaydi(istek, okur);
          const blok = sira % 9 === 5 ? ilgiBloklari(istek)[(sira - 5) / 9] : undefined;
          return blok ? [satir, blok] : [satir];
        }),
      istek,
    ),
  okurTakipEt: uyeIslemi((id, { durum, depo }) => {
    if (durum.takip.delete(id)) return;
    const gizliMi = depo.okurlar.find((okur) => okur.id === id)?.isGizli;
    durum.takip.set(id, gizliMi ? '3' : '2');
  }),
  okurEngelle: uyeIslemi((id, { durum }) => {
    cevir(durum.engellenen, id);
    if (durum.engellenen.has(id)) durum.takip.delete(id);
  }),
  okurSessizeAl: uyeIslemi((id, { durum }) => {
    cevir(durum.sessiz, id);
    return {};
  }),
  'v2/uyeler/takipler/takipciCikar': uyeIslemi(() => ({})),
  'v2/uyeler/takipler/istekYanitla': uyeIslemi(() => undefined),
  'v2/uyeler/diger/okurGordum': ({ durum, alanlar }) => {
    durum?.gorulenler.push(Number(alanlar.id));
    return {};
  },
};
