/*
 * Serves the promotion of posts: the panel's settings, a member's balance, the check before an ad
 * is made and the making itself. Ads live in one list held through durumParcasi, which starts with
 * two samples. A new ad goes to the front of that list, and the statistics of a post are read from
 * the same list, so the ad shows up there without further work. Both the check and the creation
 * look the post up and compare its owner with the signed-in member.
 */
import { durumParcasi, uyeParcasi } from '../durumParcasi';
import { bulunamadi, dilde, girisli, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiBul } from '../posts/gonderiler';

type OrnekReklam = {
  id: number;
  gonderiId: number;
  baslik: string;
  toplamButce: number;
  /** Views, interactions and lira: since the start, and today. */
  toplam: [number, number, number];
  bugun: [number, number, number];
};

/**
 * The client receives these limits as they are, and the creation of an ad tests minToplamButce
 * from the same object, so the form and the service cannot disagree on the lowest total.
 */
const panel = { cpm: 10, videoCpm: 20, minToplamButce: 50, minGunlukButce: 20 };

/** A post of Ayşe has been promoted before. */
const reklamlar = durumParcasi((): OrnekReklam[] => {
  const gonderiId = 3013;
  return [
    {
      id: 71,
      gonderiId,
      baslik: 'Hafta sonu',
      toplamButce: 250,
      toplam: [18_420, 612, 184.2],
      bugun: [1250, 38, 12.5],
    },
    {
      id: 64,
      gonderiId,
      baslik: 'Kitap fuarı haftası',
      toplamButce: 100,
      toplam: [10_000, 341, 100],
      bugun: [0, 0, 0],
    },
  ];
});
const bakiyeler = uyeParcasi((uyeId) => ({ bakiye: uyeId === 1 ? 312.5 : 0 }));

/** What the ads of a post have brought, as its statistics tell it. */
export const gonderininReklamlari = (gonderiId: number) =>
  reklamlar()
    .filter((reklam) => reklam.gonderiId === gonderiId)
    .map(({ id, baslik, toplam, bugun }) => ({
      id,
      baslik,
      toplamGosterim: toplam[0],
      toplamEtkilesim: toplam[1],
      toplamHarcama: toplam[2],
      bugunkuGosterim: bugun[0],
      bugunkuEtkilesim: bugun[1],
      bugunkuHarcama: bugun[2],
    }));

export const yollar: Yollar = {
  // Only Nigar sees a banner over the tabs, so that the others have the whole screen.
  'v2/rlm/config': ({ uye }) => ({
    config: {
      disReklamlar: true,
      isPanelActive: true,
      yonetimYetki: uye?.kadi === 'mehmet',
      altSabitReklam: uye?.kadi === 'nigar' ? { native: { id: '', kucuk: true } } : {},
    },
  }),
  'v2/rlm/panelConfig': girisli(() => ({ config: panel })),
  'v2/rlm/hesaplar/getBakiye': girisli(({ uye }) => bakiyeler(uye)),
  'v2/reklamlar/gonderiler/kontrol': girisli((istek) => {
    // The pattern takes the last run of digits, so both a bare id and a link can be given:
    // "gonderi/3013?" yields "3013". Without any digit the lookup receives undefined.
    const gonderi = gonderiBul(istek.alanlar.gonderiId?.match(/(\d+)\D*$/)?.[1]);
    if (gonderi?.uyeId === istek.uye.id) return { gonderi: gonderiKaydi(istek, gonderi) };
    const mesaj = gonderi
      ? dilde(
          istek,
          'Sadece kendi gönderileriniz için reklam oluşturabilirsiniz.',
          'You can only promote posts of your own.',
          'Yalnız öz paylaşımlarınız üçün reklam yarada bilərsiniz.',
        )
      : dilde(istek, 'Gönderi bulunamadı.', 'There is no such post.', 'Paylaşım tapılmadı.');
    return { mesaj };
  }),
  'v2/reklamlar/reklamlar/ekle': girisli((istek) => {
    const { uye, alanlar } = istek;
    const gonderi = gonderiBul(alanlar.gonderiId);
    // A post that was not found has no uyeId, and undefined differs from the member's id, so a
    // missing post and somebody else's post end in the same answer.
    if (gonderi?.uyeId !== uye.id) return bulunamadi;
    const toplamButce = Number(alanlar.toplamButce);
    // The negated comparison also refuses NaN, which a missing or non-numeric budget turns into; a
    // plain "less than" would let it through. With the minimum at 50, 50 passes and 49.9 does not.
    if (!(toplamButce >= panel.minToplamButce)) {
      const hataMesaji = dilde(
        istek,
        `Toplam bütçe en az ₺${panel.minToplamButce} olmalıdır.`,
        `The total budget must be at least ₺${panel.minToplamButce}.`,
        `Ümumi büdcə ən az ₺${panel.minToplamButce} olmalıdır.`,
      );
      return { hata: 1, hataMesaji };
    }
    // The new id is one above the highest: 71 and 64 give 72. The leading 0 makes an empty list
    // start at 1 instead of -Infinity.
    const id = Math.max(0, ...reklamlar().map((reklam) => reklam.id)) + 1;
    const yeni: OrnekReklam = {
      id,
      gonderiId: gonderi.id,
      baslik: `#${id}`,
      toplamButce,
      toplam: [0, 0, 0],
      bugun: [0, 0, 0],
    };
    reklamlar().unshift(yeni);
    return { reklamId: id };
  }),
};
