/*
 * Builds the profile of a reader as a given visitor sees it. Details about the reader come from a
 * map that starts with made-up values and takes over what members save; much of the rest is
 * derived from ids, so the same reader looks the same on each request. profilKaydi gathers all
 * this with posts, topics, goals and links into one record, and the visitor decides whether the
 * profile is open, which books are being read and what the two have in common.
 */
import type { Baglanti } from '../../src/features/readers/links/baglanti';
import type { OkurBilgisi, ProfilOkuru } from '../../src/features/readers/profile/profilOkuru';
import { azSira } from '../azSira';
import { kitapKaydi } from '../books/kitapKaydi';
import { kitapBul, kitaplar } from '../books/kitaplar';
import { okumalar } from '../books/sheet/okumalar';
import { durumParcasi } from '../durumParcasi';
import { konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import { buSeneHedefi } from '../goals/hedefler';
import { dilde, type Istek } from '../istek';
import { gonderiler } from '../posts/gonderiler';
import { metinKaydi } from '../posts/metinKaydi';
import { yayindakiHikayeler } from '../stories/bolumler';
import { baglantilari } from './baglantilar';
import { okurKaydi, takipciSayisi, takipler } from './okurKaydi';
import { type OrnekOkur, okurlar } from './okurlar';
import { type Gorunus, yeniUyeMi } from './ornekOkurlar';

/** What readers tell about themselves. */
export type Tanitim = {
  cinsiyet: string;
  dogumyeri: string;
  dogumtarihi: string;
  okul: string;
  meslek: string;
  sehir: string;
  bilgi: string;
};

const biyografiler = {
  tr: [
    'Vapurda okur, iskelede *unuturum*. En çok {Kürk Mantolu Madonna} bende kalır.',
    'Kitap kulübümüz her ayın son perşembesi toplanıyor. Bu ay: {Araba Sevdası}.',
    'Altını çizmeden okuyamıyorum.',
    'Polisiye, şiir, bir de eski haritalar.',
  ],
  en: [
    'I read on trains and miss my stop.',
    'Second-hand bookshops, long sentences, short stories.',
    'Rereading the Victorians, one serial part at a time.',
  ],
  az: ['Kitabı qoxusundan tanıyıram.', 'Şeir səhər, roman gecə oxunur.'],
};
const sehirler = {
  tr: ['İzmir', 'Ankara', 'Eskişehir'],
  en: ['York', 'Bath'],
  az: ['Bakı', 'Şəki'],
};
const meslekler = {
  tr: ['Öğretmen', 'Eczacı', 'Mimar'],
  en: ['Librarian', 'Nurse'],
  az: ['Müəllim', 'Həkim'],
};

/**
 * Any other picture, the cat, the cup and the plant included, gives 'Kadın' in the map below.
 */
const erkekler = new Set<Gorunus>(['kisa', 'sakal', 'gozluk']);

/**
 * The number wraps round the list: 5 in a list of three picks index 2. The list must not be empty,
 * or the result is undefined in spite of its type.
 */
const sec = <T>(liste: readonly T[], no: number) => liste[no % liste.length] as T;

/**
 * Members who signed up later have no entry until they save their profile. The remainders keep the
 * day within 1 to 9 and the month within 1 to 7, so the zero in front fits. Reader 8 gets day 09,
 * month 02 and a year ending in 78.
 */
export const tanitimlar = durumParcasi(
  () =>
    new Map<number, Tanitim>(
      okurlar()
        .filter(({ id }) => !yeniUyeMi(id))
        .map(({ id, dil, kadi, gorunus }) => [
          id,
          {
            cinsiyet: erkekler.has(gorunus) ? 'Erkek' : 'Kadın',
            dogumyeri: sec(sehirler[dil], id + 1),
            dogumtarihi: `0${1 + (id % 9)}.0${1 + (id % 7)}.19${70 + (id % 29)}`,
            okul: '',
            meslek: sec(meslekler[dil], id),
            sehir: sec(sehirler[dil], id),
            bilgi: kadi === 'sessiz' ? '' : sec(biyografiler[dil], id),
          },
        ]),
    ),
);
/**
 * One object stands for each reader without an entry. Copy it before changing a field, or the
 * change would show on all of them.
 */
const tanitimsiz: Tanitim = {
  cinsiyet: '',
  dogumyeri: '',
  dogumtarihi: '',
  okul: '',
  meslek: '',
  sehir: '',
  bilgi: '',
};
export const tanitimi = ({ id }: OrnekOkur) => tanitimlar().get(id) ?? tanitimsiz;

/** Members whose topics don't show on their profile. */
export const konulariGizleyenler = durumParcasi(() => new Set<number>());

/**
 * This one sets isSpam alone, which gorunurMu doesn't look at, so the profile stays open.
 */
const GIZLENEN = 25;
/**
 * The profile of this reader is closed to everybody else through gorunurMu.
 */
const ENGELLEYEN = 35;
/** Only with these states can the profile of another reader be tried out. */
export const profilDurumu = ({ id }: OrnekOkur) => ({
  isSpam: id === GIZLENEN ? 1 : 0,
  beniEngelledi: id === ENGELLEYEN ? 1 : 0,
});

/**
 * The order matters: members see their own profile even when it is private or deleted. For others,
 * a deletion or a block closes it outright, and a private one opens just to a signed-in visitor
 * whose follow has state '2'.
 */
export const gorunurMu = ({ uye }: Istek, okur: OrnekOkur) =>
  uye?.id === okur.id ||
  (!okur.silinme &&
    !profilDurumu(okur).beniEngelledi &&
    (!okur.isGizli || (!!uye && takipler(uye).get(okur.id) === '2')));

/**
 * The books are picked by a sum, not stored, so each call gives the same ones. Those whose id and
 * the reader's id add up to a multiple of three are left out: reader 1 lacks books 2, 5 and 8. The
 * result doesn't follow okur.okudu.
 */
export const okuduklari = (okur: OrnekOkur) =>
  yeniUyeMi(okur.id)
    ? []
    : kitaplar().filter(({ id, dil }) => dil === okur.dil && (id * 7 + okur.id) % 3 !== 0);

function bilgileri(istek: Istek, okur: OrnekOkur): OkurBilgisi[] {
  const { dogumtarihi, meslek, sehir, okul, cinsiyet } = tanitimi(okur);
  // Sample readers joined between 2016 and 2024: reader 12 has remainder 3 and gets 2019. Later
  // members get the current year.
  const yil = yeniUyeMi(okur.id) ? new Date().getFullYear() : 2016 + (okur.id % 9);
  // Rows without a value stay in the list with an empty text; the birthday row alone is left out
  // for visitors.
  return [
    { icon: 'harita', yazi: sehir },
    { icon: 'meslek', yazi: meslek },
    { icon: 'egitim', yazi: okul },
    // Seen by the member alone, as the lock says.
    ...(istek.uye?.id === okur.id ? [{ icon: 'dogum-gunu', yazi: dogumtarihi, kilit: 1 }] : []),
    {
      icon: 'cinsiyet',
      yazi: cinsiyet === 'Kadın' ? dilde(istek, 'Kadın', 'Woman', 'Qadın') : '',
    },
    {
      icon: 'gecmis',
      yazi: dilde(
        istek,
        `${yil} yılında katıldı`,
        `Joined in ${yil}`,
        `${azSira(yil)} ildə qoşuldu`,
      ),
    },
  ];
}

/**
 * sayi counts the whole list while at most three entries are sent: seven friends give sayi 7 and
 * three pictures.
 */
const ozet = (istek: Istek, liste: { adi: string; resim: string }[]) => ({
  sayi: liste.length,
  liste: liste.slice(0, 3).map(({ adi, resim }) => ({ adi, resim })),
  dil: istek.alanlar.hl,
});

/** The reader as their own profile shows them. */
export function profilKaydi(istek: Istek, okur: OrnekOkur): ProfilOkuru {
  const { uye } = istek;
  const { id } = okur;
  // Without a visitor this is false, as undefined equals no id.
  const benMiyim = uye?.id === id;
  const yazdiklari = gonderiler().filter(({ uyeId }) => uyeId === id);
  const sayisi = (turu: string) => yazdiklari.filter((gonderi) => gonderi.turu === turu).length;
  const okunanlar = okuduklari(okur);
  // Members see their real reading list here, and other readers get an invented one. Reader 7,
  // having read something, shows up to three books at pages 48, 0 and 228 with 12, 45 and 78
  // percent.
  const okunuyor = benMiyim
    ? [...okumalar(uye)].flatMap(([kitapId, { durum, sayfa, sayfa2 }]) => {
        // Books in another state or no longer found become an empty list, which flatMap drops. The
        // fallback to 0 below catches a book with no pages, where 0 / 0 gives NaN.
        const kitap = durum === 2 && kitapBul(kitapId);
        return kitap
          ? [{ kitap, sayfa: sayfa2, yuzde: Math.round((100 * sayfa2) / sayfa) || 0 }]
          : [];
      })
    : okunanlar.slice(0, okur.okudu ? id % 4 : 0).map((kitap, sira) => ({
        kitap,
        sayfa: sira === 1 ? 0 : 48 + sira * 90,
        yuzde: 12 + sira * 33,
      }));
  // Of the readers that the visitor follows, those with a picture whose id is odd when this one is
  // even, or the reverse, stand for shared acquaintances.
  const tanidiklar = okurlar().filter(
    (biri) => uye && biri.resim && takipler(uye).get(biri.id) === '2' && (biri.id + id) % 2,
  );
  // includes compares objects, not ids, so kitaplar has to hand out the same book objects on both
  // calls.
  const ortaklar = uye ? okunanlar.filter((kitap) => okuduklari(uye).includes(kitap)) : [];
  const konulari = konular().filter((konu) => konu.dil === okur.dil);
  // Fields further down win over those of the same name from okurKaydi. Topics are cut by id: none
  // for later members, six for reader 1, otherwise the remainder by five, so reader 12 shows two.
  // From 20 to 120 books neither isYeniOkur nor isSikiOkur is set.
  return {
    ...okurKaydi(istek, okur),
    ...profilDurumu(okur),
    isGorunur: gorunurMu(istek, okur) ? 1 : 0,
    bilgiParse: metinKaydi(istek, tanitimi(okur).bilgi, `okur-${id}`)[0],
    bilgiler: bilgileri(istek, okur),
    konular: konulariGizleyenler().has(id)
      ? []
      : konulari
          .slice(0, yeniUyeMi(id) ? 0 : id === 1 ? 6 : id % 5)
          .map((konu) => konuKaydi(istek, konu)),
    buSeneHedefi: buSeneHedefi(id),
    baglantilar: baglantilari(istek, okur) as Baglanti[],
    suAndaOkuyor: {
      sayi: okunuyor.length,
      liste: okunuyor.map(({ kitap, ...okuma }) => ({
        kitap: { ...kitapKaydi(istek, kitap), ilkYazar: kitap.yazar?.adi ?? '' },
        ...okuma,
      })),
    },
    okuduDuz: okur.okudu,
    takipEttigiSayisiDuz: benMiyim ? takipler(uye).size : (id * 13) % 400,
    takipciSayisiDuz: takipciSayisi(uye, id),
    incelemeSayisiDuz: sayisi('yorumlar'),
    alintiSayisiDuz: sayisi('sozler'),
    iletiSayisiDuz: sayisi('duvar'),
    hikayeSayisi: yayindakiHikayeler().filter(({ uyeId }) => uyeId === id).length,
    tanidikTakipci: ozet(
      istek,
      tanidiklar.map((biri) => okurKaydi(istek, biri)),
    ),
    ortakKitap: ozet(
      istek,
      ortaklar.map((kitap) => kitapKaydi(istek, kitap)),
    ),
    ...(id === 2 && {
      turAdi: dilde(istek, 'Kütüphaneci', 'Librarian', 'Kitabxanaçı'),
      turKisaAdi: dilde(istek, 'Kütüphaneci', 'Librarian', 'Kitabxanaçı'),
      grupTurId: 4,
    }),
    isYeniOkur: okur.okudu < 20 ? 1 : 0,
    isSikiOkur: okur.okudu > 120 ? 1 : 0,
  };
}
