/*
 * Answers with pages of readers: followers, followed, blocked, muted, those who liked or shared
 * something, and suggestions. Each list is a test that sayfasi runs over all readers. The asker's
 * own relations come from the stored sets, while other people's lists are made up by ornekler from
 * ids, so they stay the same between requests.
 */
import { girisli, type Istek, sayfala, type Yollar } from '../istek';
import { begenilenler, paylasilanlar } from '../posts/gonderiKaydi';
import { begenilenYorumlar } from '../posts/yorumlar';
import { dilindekilerOnce } from '../siralama';
import {
  engellenenler,
  okurKaydi,
  susturulanlar,
  takipciler,
  takipciMi,
  takipler,
} from './okurKaydi';
import { type OrnekOkur, okurlar } from './okurlar';

/** The same readers each time, about one in `pay`. */
const ornekler = (id: number, pay: number) => (okur: OrnekOkur) => (okur.id * 7 + id) % pay === 0;

/**
 * The outer call runs once per request and finds whom or what the list is about; the function it
 * returns runs for each reader.
 */
type Secen = (istek: Istek, id: string) => (okur: OrnekOkur) => boolean;

/** The member, when the list is about them. */
const kendisi = ({ uye }: Istek, kadi: string) => (uye?.kadi === kadi ? uye : undefined);
/**
 * An unknown name gives 0, which still yields a sample list.
 */
const sirasi = (kadi: string) => okurlar().find((okur) => okur.kadi === kadi)?.id ?? 0;

const listeler: Record<string, Secen> = {
  // For another reader, such as the one with id 3, the sample is every id where id * 7 + 3 divides
  // by 3: 3, 6, 9 and so on.
  takip: (istek, kadi) => {
    const uye = kendisi(istek, kadi);
    return uye ? ({ id }) => takipler(uye).get(id) === '2' : ornekler(sirasi(kadi), 3);
  },
  takipcileri: (istek, kadi) => {
    const uye = kendisi(istek, kadi);
    // The + 1 shifts the sample, so followers and followed are not picked by the same sum.
    return uye ? ({ id }) => takipciMi(uye, id) : ornekler(sirasi(kadi) + 1, 2);
  },
  engellediklerim:
    ({ uye }) =>
    ({ id }) =>
      !!engellenenler.varMi(uye, id),
  sessizeAldiklarim:
    ({ uye }) =>
    ({ id }) =>
      !!susturulanlar.varMi(uye, id),
  // The asker is never decided by the sample: their row must appear and vanish with their own
  // like. The two lists below do the same.
  gonderiBegenen:
    ({ uye }, id) =>
    (okur) =>
      okur.id === uye?.id ? !!begenilenler.varMi(uye, Number(id)) : ornekler(Number(id), 2)(okur),
  gonderiPaylasan:
    ({ uye }, id) =>
    (okur) =>
      okur.id === uye?.id ? !!paylasilanlar.varMi(uye, Number(id)) : ornekler(Number(id), 5)(okur),
  yorumBegenen:
    ({ uye }, id) =>
    (okur) =>
      okur.id === uye?.id
        ? !!begenilenYorumlar.varMi(uye, Number(id))
        : ornekler(Number(id), 4)(okur),
};

/**
 * Closed accounts are dropped from every list. A limit that is missing, zero or not a number
 * becomes 15.
 */
const sayfasi = (istek: Istek, sec: (okur: OrnekOkur) => boolean) =>
  sayfala(
    dilindekilerOnce(okurlar(), istek)
      .filter((okur) => !okur.silinme && sec(okur))
      .map((okur) => okurKaydi(istek, okur)),
    istek,
    Number(istek.alanlar.limit) || 15,
  );

export const yollar: Yollar = {
  okurListe: (istek) => {
    const { turu = '', id = '' } = istek.alanlar;
    // An unlisted turu gives an empty page instead of an error.
    const secen = Object.hasOwn(listeler, turu) ? listeler[turu] : undefined;
    return sayfasi(istek, secen?.(istek, id) ?? (() => false));
  },
  // `id` is a user name, a member's id, or 0 for whoever asks.
  okurTakipOnerileri: (istek) => {
    const { uye, alanlar } = istek;
    // The id field may be a name or a number, so both are compared as text. has() also finds
    // pending requests, so these readers aren't suggested again.
    return sayfasi(
      istek,
      ({ id, kadi }) =>
        id !== uye?.id &&
        kadi !== alanlar.id &&
        String(id) !== alanlar.id &&
        !(uye && takipler(uye).has(id)),
    );
  },
  'v2/uyeler/takipler/geriTakipEtmeyenler': girisli((istek) =>
    sayfasi(istek, ({ id }) => takipler(istek.uye).get(id) === '2' && !takipciMi(istek.uye, id)),
  ),
  'v2/uyeler/takipler/takipciCikar': girisli(({ uye, alanlar }) => {
    // Removes instead of switching, so a repeated request can't bring the follower back.
    takipciler.kumesi(uye).delete(Number(alanlar.id));
    return {};
  }),
};
