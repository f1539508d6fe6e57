/*
 * Lists the kinds of posts with the member's preference for each, and stores a changed preference.
 * The kinds are fixed in turler, while the preferences live in one Map per member, keyed by turId.
 * The list can be read without signing in and then shows 0 everywhere; storing needs a member.
 */
import { uyeParcasi } from '../durumParcasi';
import { dilde, girisli, type Yollar } from '../istek';

const tercihler = uyeParcasi(() => new Map<string, number>());

/**
 * The order has to be that of dilde's arguments after istek, because the tuples are spread into
 * the call.
 */
type Metin = [tr: string, en: string, az: string];
const turler: { turId: string; emojiler: string[]; adi: Metin; bilgi: Metin }[] = [
  {
    turId: '1',
    emojiler: ['💬'],
    adi: ['Alıntılar', 'Quotes', 'Sitatlar'],
    bilgi: [
      'Kitaplardan paylaşılan alıntılar',
      'Passages that readers share from books',
      'Kitablardan paylaşılan sitatlar',
    ],
  },
  {
    turId: '2',
    emojiler: ['⭐', '📖'],
    adi: ['İncelemeler', 'Reviews', 'Rəylər'],
    bilgi: [
      'Okurların kitaplar hakkında yazdıkları',
      'What readers write about books',
      'Oxucuların kitablar haqqında yazdıqları',
    ],
  },
  {
    turId: '3',
    emojiler: ['📷'],
    adi: ['Fotoğraflı gönderiler', 'Posts with photos', 'Şəkilli paylaşımlar'],
    bilgi: ['Fotoğraf içeren paylaşımlar', 'Posts that have photos', 'Şəkli olan paylaşımlar'],
  },
  {
    turId: '4',
    emojiler: ['🎬'],
    adi: ['Videolar', 'Videos', 'Videolar'],
    bilgi: ['Video içeren paylaşımlar', 'Posts that have a video', 'Videosu olan paylaşımlar'],
  },
];

export const yollar: Yollar = {
  'v2/uyeler/ayarlar/icerikTurleriTercihleri/liste': (istek) => ({
    liste: turler.map(({ turId, emojiler, adi, bilgi }) => ({
      turId,
      emojiler,
      baslik: dilde(istek, ...adi),
      aciklama: dilde(istek, ...bilgi),
      mevcutTercih: (istek.uye && tercihler(istek.uye).get(turId)) ?? 0,
    })),
  }),
  'v2/uyeler/ayarlar/icerikTurleriTercihleri/ayarla': girisli(({ uye, alanlar }) => {
    // The field arrives as text and is kept as a number; a second choice for the same kind
    // replaces the first.
    tercihler(uye).set(alanlar.turId ?? '', Number(alanlar.tercih));
    return {};
  }),
};
