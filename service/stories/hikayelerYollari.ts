/*
 * Answers the requests of story readers: opening a story or chapter, counting views, saving
 * progress and ratings, complaints, browsing and the adult setting. Each handler in `yollar` gets
 * the request, takes raw fields from `alanlar`, and returns a plain object or `bulunamadi`. Single
 * stories and chapters pass through `gorebilirMi`, while lists start from `bulunanHikayeler`,
 * which applies the adult setting. Progress, ratings and that setting are kept per member in the
 * state imported from `hikayelerOkunan`, so what one handler writes changes what the browsing page
 * shows next.
 */
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { dilindekilerOnce } from '../siralama';
import { bolumBul, hikayeYayindaMi, yayindakiHikayeler } from './bolumler';
import { hikayeBul, hikayeKategorileri, type OrnekHikaye } from './hikayeler';
import { bolumProfili, gosterimler, hikayeKaydi, hikayeProfili } from './hikayelerKaydi';
import { okumaDurumu, okunaniYaz, puanlar, yetiskinAcanlar } from './hikayelerOkunan';

/**
 * Accepts a missing story and answers false, so a lookup's result can be passed straight in.
 * Authors also see their own unpublished stories, while a guest, having no id, gets only published
 * ones. The adult setting plays no part here; it shapes lists only.
 */
const gorebilirMi = ({ uye }: Istek, hikaye: OrnekHikaye | undefined) =>
  !!hikaye && (hikayeYayindaMi(hikaye) || hikaye.uyeId === uye?.id);

/** What a reader finds: adult stories only if they want them. */
export const bulunanHikayeler = (istek: Istek) =>
  dilindekilerOnce(yayindakiHikayeler(), istek).filter(
    ({ yetiskinMi }) => !yetiskinMi || yetiskinAcanlar.varMi(istek.uye, 'acik'),
  );

/**
 * Builds one horizontal strip that counts as a single row of the page. Each record is spread into
 * a new object before `yatayOkumaCubugu` is added, so the record from `hikayeKaydi` isn't changed.
 * `cubuklu` is 0 or 1, and only the strip of half-read stories passes 1.
 */
const serit = (istek: Istek, id: string, baslik: string, liste: OrnekHikaye[], cubuklu = 0) => ({
  id,
  renderTuru: 'icerikWidgetV2',
  isYatay: true,
  turu: 'hikayeler',
  baslik,
  liste: liste.map((hikaye) => ({ ...hikayeKaydi(istek, hikaye), yatayOkumaCubugu: cubuklu })),
});

/**
 * Returns one flat list in which strips, the category box, the heading and single stories are all
 * rows, because `sayfala` cuts pages from it. With six stories and none half read that makes 1 + 1
 * + 1 + 6 = 9 rows; a half-read story adds the first strip and makes it 10. The new stories are
 * sorted with `toSorted`, which copies, so the rows at the end keep the order that
 * `bulunanHikayeler` gave.
 */
function kesfet(istek: Istek) {
  const hepsi = bulunanHikayeler(istek);
  // Half read means begun with at least one chapter below `OKUNDU`. With chapters at 100 and 62
  // per cent, the second is still left, so the story stays; once it reaches 90, `kalan` is 0 and
  // the story drops out. A chapter saved at 0 per cent already counts as begun. Guests have no
  // progress, so they never get this strip.
  const yarim = hepsi.filter((hikaye) => {
    const { basladiMi, kalan } = okumaDurumu(istek, hikaye);
    return basladiMi && kalan;
  });
  const m = (tr: string, en: string, az: string) => dilde(istek, tr, en, az);
  return [
    ...(yarim.length
      ? [
          serit(
            istek,
            'yarim',
            m('Okumaya devam et', 'Continue reading', 'Oxumağa davam et'),
            yarim,
            1,
          ),
        ]
      : []),
    serit(
      istek,
      'yeniler',
      m('Yeni hikayeler', 'New stories', 'Yeni hekayələr'),
      hepsi.toSorted((a, b) => b.id - a.id),
    ),
    {
      id: 'kategoriler',
      renderTuru: 'kategoriKutusu',
      liste: hikayeKategorileri.map(([seo_adi, ...adlar]) => ({
        baslik: dilde(istek, ...adlar),
        link: { sayfa: 'hikayeler/[seo_adi]', params: { seo_adi } },
      })),
    },
    {
      id: 'hepsi',
      renderTuru: 'baslik',
      baslik: m('Öne çıkan hikayeler', 'Stories readers love', 'Seçilmiş hekayələr'),
    },
    ...hepsi.map((hikaye) => hikayeKaydi(istek, hikaye)),
  ];
}

/**
 * Handlers wrapped in `girisli` use `uye` without checking it; the others must cope with a guest.
 * Keep that split when adding a path: an unwrapped handler that writes member state needs its own
 * check, as `okumaDurumu` has.
 */
export const yollar: Yollar = {
  'v2/hikayeler/profil': (istek) => {
    const hikaye = hikayeBul(istek.alanlar.id);
    // The first test is there for the type checker, since `gorebilirMi` returns a plain boolean
    // and doesn't narrow `hikaye`. A hidden story gets the same answer as one that doesn't exist,
    // so a reader can't tell them apart.
    if (!hikaye || !gorebilirMi(istek, hikaye)) return bulunamadi;
    return { profilItem: hikayeProfili(istek, hikaye) };
  },
  'v2/hikayeler/bolumler/profil': (istek) => {
    const bolum = bolumBul(istek.alanlar.id);
    const hikaye = hikayeBul(bolum?.hikayeId);
    const benimMi = !!istek.uye && hikaye?.uyeId === istek.uye.id;
    // A published story can hold draft chapters, so seeing the story isn't enough: an unpublished
    // chapter opens only for the story's author.
    if (!bolum || !gorebilirMi(istek, hikaye) || (!bolum.yayinMi && !benimMi)) return bulunamadi;
    return { profilItem: bolumProfili(istek, bolum) };
  },
  'v2/hikayeler/gosterimEkle': ({ alanlar: { id, isBolum } }) => {
    // Stories and chapters are numbered separately, so the letter keeps their counts apart: id 12
    // is counted under `h12` as a story and under `b12` as a chapter. `isBolum` goes through
    // `Number` because the string '0' would be truthy by itself.
    const anahtar = `${Number(isBolum) ? 'b' : 'h'}${Number(id)}`;
    gosterimler().set(anahtar, (gosterimler().get(anahtar) ?? 0) + 1);
    return {};
  },
  'v2/hikayeler/bolumler/okumaDurumu': ({ uye, alanlar }) => {
    // A percentage that isn't a number becomes 0, since NaN would pass through `Math.max` and
    // replace the stored progress. With 0, a chapter at 62 stays at 62. Guests get the same empty
    // answer, but nothing is saved.
    if (uye) okunaniYaz(uye, Number(alanlar.id), Number(alanlar.yuzdelik) || 0);
    return {};
  },
  'v2/hikayeler/bolumler/puanVer': girisli(({ uye, alanlar }) => {
    const puan = Number(alanlar.puan);
    const bolum = bolumBul(alanlar.id);
    // Written as "not within the range" because each comparison with NaN is false, so a missing or
    // unreadable score is refused too. Testing for below 0 or above 10 would let it through.
    if (!bolum || !(puan >= 0 && puan <= 10)) return bulunamadi;
    // A score of 0 withdraws the rating instead of storing it. The key is `bolum.id`, not the raw
    // field, because a Map keeps '5' and 5 apart.
    if (puan) puanlar(uye).set(bolum.id, puan);
    else puanlar(uye).delete(bolum.id);
    return {};
  }),
  'v2/hikayeler/sikayetSebepleri': (istek) => {
    const sebep = (id: number, baslik: string, aciklama: string) => ({ id, baslik, aciklama });
    return {
      sebepler: [
        sebep(
          1,
          dilde(istek, 'Telif hakkı ihlali', 'Copyright', 'Müəllif hüququnun pozulması'),
          dilde(
            istek,
            'Metin ya da kapak başka birine ait.',
            'The text or the cover belongs to somebody else.',
            'Mətn və ya üz qabığı başqasına məxsusdur.',
          ),
        ),
        sebep(
          2,
          dilde(istek, 'Uygunsuz içerik', 'Unfit content', 'Uyğunsuz məzmun'),
          dilde(
            istek,
            'Yetişkin içeriği olarak işaretlenmemiş.',
            'It is not marked as adult content.',
            'Yetkin məzmunu kimi işarələnməyib.',
          ),
        ),
        sebep(
          3,
          dilde(istek, 'Nefret söylemi', 'Hate speech', 'Nifrət nitqi'),
          dilde(
            istek,
            'Bir kişiyi ya da topluluğu aşağılıyor.',
            'It degrades a person or a group.',
            'Bir şəxsi və ya qrupu alçaldır.',
          ),
        ),
        sebep(
          4,
          dilde(istek, 'Reklam ya da spam', 'Advertising or spam', 'Reklam və ya spam'),
          dilde(
            istek,
            'Hikaye değil, bir ürünün tanıtımı.',
            'It is no story but an advertisement.',
            'Hekayə deyil, məhsul reklamıdır.',
          ),
        ),
      ],
    };
  },
  'v2/hikayeler/sikayetEt': girisli((istek) => {
    if (!istek.alanlar.sebepId || !istek.alanlar.aciklama) return bulunamadi;
    return {
      _sonuc: {},
      bilgiMesaji: dilde(
        istek,
        'Şikayetiniz alındı. Teşekkür ederiz.',
        'Thank you, we have received your complaint.',
        'Şikayətiniz qəbul olundu. Təşəkkür edirik.',
      ),
    };
  }),
  'v2/hikayeler/kesfet/genelBakis': (istek) => {
    const { turSeo } = istek.alanlar;
    if (!turSeo) return sayfala(kesfet(istek), istek);
    // `kategoriId` is the place in `hikayeKategorileri` counted from 1, so the third row has
    // `sira` 2 and matches stories with 3. An unknown name gives -1, which asks for category 0,
    // below the first place. The row of empty strings only keeps the destructuring from failing in
    // that case.
    const sira = hikayeKategorileri.findIndex(([seo]) => seo === turSeo);
    const [, ...adlar] = hikayeKategorileri[sira] ?? ['', '', '', ''];
    const satirlar = bulunanHikayeler(istek)
      .filter(({ kategoriId }) => kategoriId === sira + 1)
      .map((hikaye) => hikayeKaydi(istek, hikaye));
    // For an unknown category the spread of `false` adds nothing, so the answer carries the page
    // without `kategori`.
    return {
      ...sayfala(satirlar, istek),
      ...(sira >= 0 && {
        kategori: { baslik: dilde(istek, ...(adlar as [string, string, string])) },
      }),
    };
  },
  'v2/hikayeler/yetiskinCek': girisli(({ uye }) => ({
    isAyarAcik: yetiskinAcanlar.varMi(uye, 'acik'),
  })),
  'v2/hikayeler/yetiskinAyarla': girisli(({ uye, alanlar }) => {
    // The member's set is changed in place, and the answer is read back through `varMi`, the same
    // check that `bulunanHikayeler` uses, so the screen shows the setting that the lists will
    // follow.
    const kume = yetiskinAcanlar.kumesi(uye);
    if (Number(alanlar.isAcik)) kume.add('acik');
    else kume.delete('acik');
    return { isAyarAcik: yetiskinAcanlar.varMi(uye, 'acik') };
  }),
};
