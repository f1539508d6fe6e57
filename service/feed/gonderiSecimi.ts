/*
 * Picks the posts for a section, sorts them, puts them in language order and turns them into
 * records for the reader. sirala does two jobs: some values name a sort measure, while two others
 * restrict whose posts are kept and skip the sort. A caller can narrow the choice further with its
 * own test.
 */
import type { Istek } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler, type OrnekGonderi } from '../posts/gonderiler';
import { takipler } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { dilindekilerOnce } from '../siralama';

const turler: Record<string, string> = {
  incelemeler: 'yorumlar',
  alintilar: 'sozler',
  iletiler: 'duvar',
  videolar: 'videolar',
};
type Olcu = (a: OrnekGonderi, b: OrnekGonderi) => number;
const enBegenilen: Olcu = (a, b) => b.begeniSayisi - a.begeniSayisi;
const olculer: Record<string, Olcu> = {
  'en-yeniler': (a, b) => b.tarihsaat - a.tarihsaat,
  'en-eskiler': (a, b) => a.tarihsaat - b.tarihsaat,
  'en-begenilenler': enBegenilen,
  'one-cikanlar': enBegenilen,
  'ilgi-gorenler': (a, b) => (b.begeniSayisi % 50) - (a.begeniSayisi % 50),
  yukselenler: (a, b) => b.begeniSayisi / b.id - a.begeniSayisi / a.id,
};

/** Posts of a kind in an order, those in the reader's language first. */
export function gonderiSecimi(
  istek: Istek,
  bolum: string,
  sirala: string,
  uygunMu: (gonderi: OrnekGonderi) => boolean = () => true,
) {
  const { uye } = istek;
  // hasOwn keeps inherited names such as toString from passing as a measure; an unknown name means
  // no sort.
  const olcu = Object.hasOwn(olculer, sirala) ? olculer[sirala] : undefined;
  const secilenler = gonderiler().filter((gonderi) => {
    if (Object.hasOwn(turler, bolum) && gonderi.turu !== turler[bolum]) return false;
    if (sirala === 'benimkiler' && gonderi.uyeId !== uye?.id) return false;
    if (sirala === 'sadece-takip-ettiklerim' && !(uye && takipler(uye).has(gonderi.uyeId))) {
      return false;
    }
    return uygunMu(gonderi);
  });
  // A post takes its author's language, or tr when the author is not found.
  const dilliler = (olcu ? secilenler.toSorted(olcu) : secilenler).map((gonderi) => ({
    gonderi,
    dil: okurBul(gonderi.uyeId)?.dil ?? 'tr',
  }));
  return dilindekilerOnce(dilliler, istek).map(({ gonderi }) => gonderiKaydi(istek, gonderi));
}
