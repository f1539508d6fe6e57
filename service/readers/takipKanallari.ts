/*
 * Turns what a member follows into channels, each with its newest post and a count of unseen ones.
 * A channel is known by one number that holds both type and id, and kanalKaydi unpacks it, finds
 * the posts and compares them with the last one seen. The list, its check for changes and the
 * detail page all go through kanalKaydi; opening the detail page moves the mark. Posts are taken
 * to come newest first.
 */
import type { TakiplerListeItem } from '../../src/records/takiplerListeItem';
import { kitapBul } from '../books/kitaplar';
import { uyeParcasi } from '../durumParcasi';
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler, type OrnekGonderi } from '../posts/gonderiler';
import { icerikKaydi, takipEdilenler } from './izlenenIcerikler';
import { okurKaydi, takipler } from './okurKaydi';
import { type OrnekOkur, okurBul } from './okurlar';

type UyeIstegi = Istek & { uye: OrnekOkur };

/** How each member wants to see their follows: some have yet to choose. */
export const takipAyari = (uye: { id: number }) => ayarlar(uye);
/**
 * setAyar writes into the object returned here. Members 2 and 4 start with a different value so
 * that each state can be seen.
 */
const ayarlar = uyeParcasi((id) => ({ ayar: { 2: 'kanal', 4: 'belirsiz' }[id] ?? 'liste' }));

/** The newest post that a member has seen in each channel. */
const sonGorulenler = uyeParcasi(() => new Map<number, number>());

/**
 * The position in this list is part of each channel number, so a new type belongs at the end;
 * reordering would make old numbers point elsewhere.
 */
const turler = ['okurlar', 'kitaplar', 'yazarlar', 'konular'];
/**
 * Ids have to stay below this, or they run into the next type: reader 100000 would be read as book
 * 0.
 */
const TUR_ARASI = 100_000;

/** A channel is numbered after what it follows: 100012 is book 12. */
const kanalId = (turu: string, id: number) => turler.indexOf(turu) * TUR_ARASI + id;
/**
 * A number beyond the last type, or no number, gives an empty type, for which no posts match.
 */
const kanalCoz = (kanal: number) => ({
  turu: turler[Math.floor(kanal / TUR_ARASI)] ?? '',
  id: kanal % TUR_ARASI,
});

const ilgiliMi: Record<string, (gonderi: OrnekGonderi, id: number) => boolean> = {
  okurlar: ({ uyeId }, id) => uyeId === id,
  kitaplar: ({ kitapId }, id) => kitapId === id,
  yazarlar: ({ kitapId }, id) => !!kitapId && kitapBul(kitapId)?.yazar?.id === id,
  konular: ({ konuId }, id) => konuId === id,
};
const kanalGonderileri = (turu: string, id: number) =>
  gonderiler().filter((gonderi) => ilgiliMi[turu]?.(gonderi, id));

/** A channel that was never opened has two new posts, every third none. */
function sonGorulen(uye: OrnekOkur, kanal: number, liste: OrnekGonderi[]) {
  // Channel 100012 leaves remainder 2 and starts at index 2, so two posts are new; channel 9
  // starts at the newest, so none is. A single post counts as seen, and an empty list gives 0.
  const ilk = liste[kanal % 3 ? Math.min(2, liste.length - 1) : 0]?.id ?? 0;
  return sonGorulenler(uye).get(kanal) ?? ilk;
}

/**
 * Written from large to small units and in UTC, so the dates sort correctly as text. The zero date
 * of an empty channel comes last.
 */
const tarihYazisi = (saniye: number) =>
  new Date(saniye * 1000).toISOString().slice(0, 19).replace('T', ' ');

function kanalKaydi(istek: UyeIstegi, kanal: number): TakiplerListeItem | undefined {
  const { turu, id } = kanalCoz(kanal);
  const okur = turu === 'okurlar' ? okurBul(id) : undefined;
  const icerik = okur ? okurKaydi(istek, okur) : icerikKaydi(istek, turu, id);
  if (!icerik) return undefined;
  const liste = kanalGonderileri(turu, id);
  const uyeSonId = sonGorulen(istek.uye, kanal, liste);
  // The position of the last seen post is the number of newer ones. When it isn't in the list,
  // findIndex gives -1, which is raised to 0.
  const sayi = Math.max(
    0,
    liste.findIndex((gonderi) => gonderi.id === uyeSonId),
  );
  const [son] = liste;
  return {
    id: kanal,
    renderTuru: 'takiplerListeItem',
    turu,
    icerik,
    bilgi: son
      ? son.yazi.replace(/\s+/g, ' ').slice(0, 90) ||
        dilde(istek, 'Yeni bir paylaşım', 'A new post', 'Yeni paylaşım')
      : dilde(istek, 'Henüz paylaşım yok', 'Nothing shared yet', 'Hələ paylaşım yoxdur'),
    sayi,
    sonPaylasimZaman: son ? tarihYazisi(son.tarihsaat) : '0000-00-00 00:00:00',
    sonPaylasimId: son?.id ?? 0,
    uyeSonId,
    yeni: sayi > 0,
    puan: 0,
  };
}

/**
 * An empty tur means all types. Readers have to be followed with state '2' to count, and channels
 * whose subject isn't found drop out.
 */
function kanallar(istek: UyeIstegi, tur = '') {
  const okurlari = [...takipler(istek.uye)].flatMap(([id, durum]) => (durum === '2' ? [id] : []));
  return turler
    .filter((turu) => !tur || turu === tur)
    .flatMap((turu) =>
      [...(takipEdilenler[turu]?.kumesi(istek.uye) ?? okurlari)].map((id) => kanalId(turu, id)),
    )
    .flatMap((kanal) => kanalKaydi(istek, kanal) ?? [])
    .toSorted((a, b) => (b.sonPaylasimZaman ?? '').localeCompare(a.sonPaylasimZaman ?? ''));
}

/**
 * The key changes with a new post, a new count or a new order, so comparing two keys tells whether
 * the list must be loaded again.
 */
const listeKey = (liste: TakiplerListeItem[]) =>
  liste.map(({ id, sonPaylasimId, sayi }) => `${id}.${sonPaylasimId}.${sayi}`).join('-');

export const takiplerYeniVarMi = (istek: Istek) =>
  !!istek.uye && kanallar({ ...istek, uye: istek.uye }).some(({ yeni }) => yeni);

/**
 * The key is made from the whole list, not from the chosen type or page, because listeKontrol
 * compares it with the whole list.
 */
export const yollar: Yollar = {
  'v2/takipler/liste': girisli((istek) => ({
    ...sayfala(kanallar(istek, istek.alanlar.tur), istek, 20),
    listeKey: listeKey(kanallar(istek)),
  })),
  'v2/takipler/listeKontrol': girisli((istek) => {
    const liste = kanallar(istek);
    const { listeKey: eski } = istek.alanlar;
    return {
      takiplerYeniVarMi: liste.some(({ yeni }) => yeni),
      yenile: !!eski && eski !== listeKey(liste),
    };
  }),
  'v2/takipler/setAyar': girisli(({ uye, alanlar }) => {
    takipAyari(uye).ayar = alanlar.ayar ?? '';
    return {};
  }),
  'v2/takipler/detay': girisli((istek) => {
    const kanal = Number(istek.alanlar.id);
    // The record is made before the mark moves; afterwards uyeSonId would already be the newest
    // post.
    const kayit = kanalKaydi(istek, kanal);
    if (!kayit) return bulunamadi;
    const { turu, id } = kanalCoz(kanal);
    const liste = kanalGonderileri(turu, id);
    if (liste[0]) sonGorulenler(istek.uye).set(kanal, liste[0].id);
    return {
      ...sayfala(
        liste.map((gonderi) => gonderiKaydi(istek, gonderi)),
        istek,
        10,
      ),
      // The mark stays where the member left off, so that they see what is new.
      takipItem: { ...kayit, sayi: 0, yeni: false },
    };
  }),
};
