/*
 * Keeps the members' yearly reading goals and answers the paths that list, save and delete them. A
 * goal and the post that announces it share one id, so they are added and deleted as a pair, and
 * the goal's text lives on the post. Handlers find a goal by member and year, then take its post
 * by the goal's id. The post in turn gets the goal's details through its ek callback. The sample
 * goals are built from the readers, so okurlar() has to be filled before baslangic runs.
 */
import { azSira } from '../azSira';
import { okumalar } from '../books/sheet/okumalar';
import { durumParcasi } from '../durumParcasi';
import { bulunamadi, dilde, girisli, type Istek, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiBul, gonderiEkle, gonderiler } from '../posts/gonderiler';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul, okurlar } from '../readers/okurlar';

/**
 * The id is that of the post. For the current year okudu is a base that finished books are added
 * to; for other years it is the whole count.
 */
type Hedef = { id: number; uyeId: number; sene: number; hedef: number; okudu: number };

/**
 * Sample goals count up from here by position, and the two past ones sit at +50 and +51, so the
 * first group has room for 50 readers.
 */
const ILK_ID = 5101;
const buSene = () => new Date().getFullYear();

const mesajlar = {
  tr: [
    'Bu yıl kalın kitaplardan korkmak yok. İlk sırada Anna Karenina var, söz verdim.',
    'Ayda iki roman, iki ayda bir şiir. Yetişmezse öyküler kurtarır.',
    '',
  ],
  en: [
    'Fewer books than last year, and slower. I want to remember them this time.',
    'One classic for every new book. Middlemarch counts as two.',
    '',
  ],
  az: ['Bu il ayda iki kitab: biri bizdən, biri dünyadan.', 'Yatmazdan əvvəl iyirmi səhifə.', ''],
};

/** The goals by the id of their post. */
const hedefler = durumParcasi(() => new Map<number, Hedef>());

/**
 * The year may come straight from a form, so it is turned into a number first. A missing field
 * becomes NaN, which equals no year, and the result is undefined.
 */
export const hedefBul = (uyeId: number, sene: unknown) =>
  [...hedefler().values()].find((h) => h.uyeId === uyeId && h.sene === Number(sene));

/** What is read this year counts on from the sample. */
function okuduSayisi({ uyeId, sene, okudu }: Hedef) {
  if (sene !== buSene()) return okudu;
  // Dates are texts that end in the year, so for 2025 only those ending in ".2025" count.
  const bitenler = [...okumalar({ id: uyeId }).values()].filter(
    ({ durum, okuduTarihsaat }) => durum === 1 && okuduTarihsaat.endsWith(`.${sene}`),
  );
  return okudu + bitenler.length;
}

function kalanGun(istek: Istek, sene: number) {
  if (sene !== buSene()) return '';
  // Rounded up, so noon on 31 December still gives 1 day. The year ends at local midnight.
  const gun = Math.ceil((new Date(sene + 1, 0, 1).getTime() - Date.now()) / 86_400_000);
  return dilde(istek, `${gun} gün kaldı`, `${gun} days left`, `${gun} gün qaldı`);
}

function hedefKaydi(istek: Istek, kayit: Hedef) {
  const { id, uyeId, sene, hedef } = kayit;
  const okudu = okuduSayisi(kayit);
  const uye = okurBul(uyeId);
  const metin = gonderiBul(id)?.yazi ?? '';
  const [metinParse, metinUzunParse] = metinKaydi(istek, metin, `hedef-${id}`);
  // A made-up rank that stays the same for a member and year, between 40 and 5039. Member 1 in
  // 2025 gets 40 + (613 + 2025) % 5000 = 2678.
  const sira = 40 + ((uyeId * 613 + sene) % 5000);
  return {
    id,
    sene,
    hedef,
    okudu,
    sayfa: okudu * 243,
    incelemeSayisi: Math.floor(okudu / 3),
    alintiSayisi: okudu * 2 + (uyeId % 7),
    kalanGun: kalanGun(istek, sene),
    ...(okudu > 0 && {
      okuduSirasi: dilde(
        istek,
        `${sene} yılının en çok okuyan ${sira}. okuru`,
        `Number ${sira} among the readers of ${sene}`,
        `${azSira(sene)} ilin ən çox oxuyan ${azSira(sira)} oxucusu`,
      ),
    }),
    ...(istek.uye?.id === uyeId && { edit: 1 }),
    uye: uye && okurKaydi(istek, uye),
    metinOrj: metin,
    ...(metin && { metinParse, metinUzunParse }),
  };
}

/**
 * The post is added first because its id becomes the goal's key. Without an id the one that
 * gonderiEkle gives is used. A gun of 0 means a post made now, with no likes yet.
 */
function hedefEkle({ yazi, ...hedef }: Omit<Hedef, 'id'> & { yazi: string }, id?: number, gun = 0) {
  const gonderi = gonderiEkle({
    ...(id && { id }),
    turu: 'okuma_hedefleri',
    uyeId: hedef.uyeId,
    yazi,
    tarihsaat: Math.floor(Date.now() / 1000) - Math.round(gun * 86_400),
    begeniSayisi: gun ? 8 + ((hedef.uyeId * 29) % 70) : 0,
    // Looks the goal up on each call, so a later edit shows. It must not run before gonderiEkle
    // has returned, as gonderi has no value until then.
    ek: (istek) => {
      const kayit = hedefler().get(gonderi.id);
      return { alt: { okuma_hedefleri: kayit && hedefKaydi(istek, kayit) } };
    },
  });
  hedefler().set(gonderi.id, { ...hedef, id: gonderi.id });
  return gonderi;
}

export const baslangic = () => {
  hedefler().clear();
  const sene = buSene();
  const hedefliler = okurlar().filter(({ id, kadi }) => id % 3 === 1 && kadi !== 'kapali');
  hedefliler.forEach(({ id: uyeId, dil }, sira) => {
    const yazi = mesajlar[dil][sira % 3] ?? '';
    // Each further reader's post is 1.1 days older. Reader 4 at position 1 gets 41 books read and
    // a post from 1.4 days ago.
    hedefEkle({ uyeId, sene, hedef: 50, okudu: 45 - uyeId, yazi }, ILK_ID + sira, 0.3 + sira * 1.1);
  });
  // The member of the preview has reached one goal and missed another.
  const gecmis = { uyeId: 1, yazi: '' };
  hedefEkle({ ...gecmis, sene: sene - 1, hedef: 30, okudu: 44 }, ILK_ID + 50, 360);
  hedefEkle({ ...gecmis, sene: sene - 2, hedef: 50, okudu: 0 }, ILK_ID + 51, 720);
};

/** What a profile says of this year's goal. */
export function buSeneHedefi(uyeId: number) {
  const hedef = hedefBul(uyeId, buSene());
  return (
    hedef && { sene: hedef.sene, okudu: okuduSayisi(hedef), hedef: hedef.hedef, islemid: hedef.id }
  );
}

export const yollar: Yollar = {
  'okuma-hedefleri/seneler': girisli(() => {
    const sene = buSene();
    return { liste: [sene + 1, sene, sene - 1, sene - 2, sene - 3].map(String), sene };
  }),
  'okuma-hedefleri/sene-detay': girisli((istek) => {
    // A year without a goal is an ordinary case here and gets an empty reply, not a failure.
    const gonderi = gonderiBul(hedefBul(istek.uye.id, istek.alanlar.sene)?.id);
    return gonderi ? { gonderi: gonderiKaydi(istek, gonderi) } : {};
  }),
  okumaHedefiKaydet: girisli((istek) => {
    const { metin: yazi = '' } = istek.alanlar;
    const sene = Number(istek.alanlar.sene);
    const hedef = Math.floor(Number(istek.alanlar.hedef));
    // Written as !(hedef > 0) so that NaN is refused along with zero and negatives. The goal is
    // floored first: "12.9" is kept as 12, and "0.5" becomes 0 and is refused.
    if (!sene || !(hedef > 0)) {
      const hataMesaji = dilde(
        istek,
        'Lütfen hedefinizi yazınız.',
        'Please write your goal.',
        'Zəhmət olmasa hədəfinizi yazın.',
      );
      return { hata: 1, hataMesaji };
    }
    const eski = hedefBul(istek.uye.id, sene);
    const eskiGonderi = gonderiBul(eski?.id);
    // Saving again for the same year changes the goal in place, so its id and its okudu count
    // stay.
    if (eski && eskiGonderi) {
      eski.hedef = hedef;
      eskiGonderi.yazi = yazi;
      return { gonderi: gonderiKaydi(istek, eskiGonderi) };
    }
    const gonderi = hedefEkle({ uyeId: istek.uye.id, sene, hedef, okudu: 0, yazi });
    return { gonderi: gonderiKaydi(istek, gonderi) };
  }),
  okumaHedefiSil: girisli(({ uye, alanlar }) => {
    const hedef = hedefBul(uye.id, alanlar.sene);
    const gonderi = gonderiBul(hedef?.id);
    if (!hedef || !gonderi) return bulunamadi;
    hedefler().delete(hedef.id);
    // The post is found by identity, so gonderiBul has to hand back the listed object itself; an
    // index of -1 would remove the last post.
    gonderiler().splice(gonderiler().indexOf(gonderi), 1);
    return { gonderi: hedef.id };
  }),
};
