/*
 * Serves the overview of readers and the actions a member takes on one: follow, block, mute,
 * answer a request. uyeIslemi wraps each action: it finds the reader, lets the action change the
 * stored sets, and then answers with the reader's new record unless the action gave an answer
 * itself.
 */
import { yazarKaydi } from '../books/kitapKaydi';
import { yazarlar } from '../books/kitaplar';
import { konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import { bulunamadi, type Cevap, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import {
  engellenenler,
  okurKaydi,
  susturulanlar,
  takipciler,
  takipciSayisi,
  takipIstekleri,
  takipler,
} from './okurKaydi';
import { type OrnekOkur, okurBul, okurlar } from './okurlar';

/** Finds the reader that a member acts on. */
const uyeIslemi = (
  islem: (okur: OrnekOkur, uye: OrnekOkur, alanlar: Istek['alanlar']) => Cevap | undefined,
  // As "degisenOkur" the reader's open profile loads its rows again.
  alan: 'okur' | 'degisenOkur' = 'okur',
) =>
  girisli((istek) => {
    const okur = okurBul(Number(istek.alanlar.id));
    if (!okur) return bulunamadi;
    // The action must run before the count and the record are built, or the app would get the
    // state from before the tap.
    const cevap = islem(okur, istek.uye, istek.alanlar);
    const takipciSayisiDuz = takipciSayisi(istek.uye, okur.id);
    return cevap ?? { [alan]: { ...okurKaydi(istek, okur), takipciSayisiDuz } };
  });

/** What these readers write about, between their rows. */
const ilgiBloklari = (istek: Istek) => [
  {
    renderTuru: 'icerikWidgetV2',
    turu: 'konular',
    baslik: dilde(istek, 'Konular', 'Topics', 'Mövzular'),
    liste: dilindekilerOnce(konular(), istek)
      .slice(0, 4)
      .map((konu) => konuKaydi(istek, konu)),
  },
  {
    renderTuru: 'icerikWidgetV2',
    turu: 'yazarlar',
    baslik: dilde(istek, 'Yazarlar', 'Authors', 'Müəlliflər'),
    liste: dilindekilerOnce(yazarlar(), istek)
      .slice(0, 4)
      .map((yazar, sira) => ({ ...yazarKaydi(istek, yazar), b: sira + 1 })),
  },
];

export const yollar: Yollar = {
  'v2/okurlar/genel-bakis': (istek) =>
    sayfala(
      suzVeSirala(okurlar(), istek)
        .filter(({ id }) => id !== istek.uye?.id)
        .flatMap((okur, sira): object[] => {
          const satir = okurKaydi(istek, okur);
          // Row 5 gets the topics and row 14 the authors; at row 23 the index is 2, past the end,
          // so no block follows. Blocks are added before paging and take up places on a page.
          const blok = sira % 9 === 5 ? ilgiBloklari(istek)[(sira - 5) / 9] : undefined;
          return blok ? [satir, blok] : [satir];
        }),
      istek,
    ),
  okurTakipEt: uyeIslemi((okur, uye) => {
    const takip = takipler(uye);
    // delete tells whether there was an entry, so a second tap ends a follow or withdraws a
    // request. Following a private reader only asks ("3").
    if (!takip.delete(okur.id)) takip.set(okur.id, okur.isGizli ? '3' : '2');
    return undefined;
  }),
  okurEngelle: uyeIslemi((okur, uye) => {
    engellenenler.cevir(uye, okur.id);
    // Checked after the switch, so this runs on blocking only. It ends the follow in both
    // directions, and lifting the block doesn't restore either.
    if (engellenenler.varMi(uye, okur.id)) {
      takipler(uye).delete(okur.id);
      takipciler.kumesi(uye).delete(okur.id);
    }
    return undefined;
  }, 'degisenOkur'),
  okurSessizeAl: uyeIslemi((okur, uye) => {
    susturulanlar.cevir(uye, okur.id);
    // An empty answer in place of undefined, so no reader record is sent.
    return {};
  }),
  'v2/uyeler/takipler/istekYanitla': uyeIslemi((okur, uye, { isOnay }) => {
    // The request goes away whether it is accepted or refused; only a non-zero isOnay adds the
    // follower.
    takipIstekleri.kumesi(uye).delete(okur.id);
    if (Number(isOnay)) takipciler.kumesi(uye).add(okur.id);
    return undefined;
  }),
  'v2/uyeler/diger/okurGordum': () => ({}),
};
