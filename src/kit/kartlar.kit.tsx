/*
 * Shows list cards for books, readers, authors and topics, then passes the same records to
 * horizontal and vertical widgets. Each kind starts from one ordinary record, and its variants
 * spread that record and override a few fields, so a card's difference can be traced to the fields
 * named in its variant. Placeholder rows, an empty widget and a banner come last.
 */
import { siteUrl } from '../base/config/adresler';
import { KitapBaskiListDikey } from '../features/books/KitapBaskiListDikey';
import { KitapList } from '../features/books/KitapList';
import { YazarList } from '../features/books/YazarList';
import { KonuItem } from '../features/feed/KonuItem';
import { OkurList } from '../features/readers/OkurList';
import { Banner } from '../lists/Banner';
import { IcerikWidget } from '../lists/IcerikWidget';
import { IcerikWidgetYatay } from '../lists/IcerikWidgetYatay';
import type { Kitap } from '../records/kitap';
import type { Okur } from '../records/okur';
import { Buton } from '../ui/button/Buton';
import { Kap } from '../ui/Kap';

export const baslik = 'Cards and rows of lists';

const resimler = `${siteUrl}/resimler`;
const islev = () => {};

/**
 * Base of the book variants below. A field changed here reaches each variant that does not
 * override it.
 */
const kitap: Kitap = {
  id: 1,
  adi: 'Kaşağı',
  seo_adi: 'kasagi',
  resim: `${resimler}/kitaplar/1.svg`,
  puan: '7,1',
  okudu: '5.961',
  okuduDuz: 5961,
  yazarlar: [{ adi: 'Ömer Seyfettin', seo_adi: 'omer-seyfettin' }],
  baskiBilgileriArray: { okunmaSayisi: 12345, yayinevi: 'Bilgi', baskiYazi: '3. Baskı' },
};
/**
 * A title long enough to strain narrow layouts; it is reused for a book, a reader, an author, a
 * topic and a video.
 */
const uzunAd = 'Olağanüstü Bir Gecenin ve Ardından Gelen Günlerin Eksiksiz Öyküsü';
/**
 * The variants cover a long title with extra notes, a book with null for its picture and no
 * authors, and one tied to a post. Their b values rise from 7 through 250 to 25000, giving one,
 * three and five digits. The ids must stay distinct, since they are the keys of the list and the
 * target of seciliId.
 */
const kitaplar: Kitap[] = [
  kitap,
  { ...kitap, id: 2, adi: uzunAd, b: 7, silinme: '1', ekBilgi: '3 arkadaşın okudu' },
  { ...kitap, id: 3, adi: 'Kapaksız', resim: null, b: 250, yazarlar: [], okuduDuz: 0 },
  { ...kitap, id: 4, adi: 'Gönderisi olan', b: 25000, gonderiId: 5 },
];

/**
 * The cast allows a partial record, so the compiler does not check that all fields of Okur are
 * present.
 */
const okur = {
  id: 7,
  adi: 'Mehmet Kaya',
  kadi: 'mehmet',
  resim: `${resimler}/okurlar/2.svg`,
  okudu: 17,
  onay: 1,
  premium: 1,
  takipButon: { turu: 'takip', takipDurumu: '1' },
} as Okur;
/**
 * The third reader sets takipButon to undefined on purpose: the spread would otherwise carry over
 * the follow button of okur.
 */
const okurlar: Okur[] = [
  okur,
  { ...okur, id: 8, adi: uzunAd, kadi: 'cok_uzun_bir_kullanici_adi_olan_okur', b: 1500 },
  { ...okur, id: 9, adi: 'Engellenen', engelledimMi: 1, okudu: 0, takipButon: undefined },
];

const yazar = {
  seo_adi: 'omer-seyfettin',
  adi: 'Ömer Seyfettin',
  resim: `${resimler}/yazarlar/1.svg`,
  puan: 8,
  okudu: 12345,
};
const konu = { id: 1, seo_adi: 'siir', adi: 'Şiir', uyeSayisi: 5200, gundemSayisi: 12 };
/**
 * These records have no id, so Kartlar uses adi as the key and the two names must differ.
 */
const yazarlar = [
  yazar,
  { ...yazar, adi: uzunAd, b: 12, turlerAdi: 'Öykücü, şair', ekBilgi: 'Yeni kitabı çıktı' },
];
/**
 * The second topic pairs a long name with a gundemSayisi of 0 and isTakip set.
 */
const konular = [konu, { ...konu, id: 2, adi: uzunAd, gundemSayisi: 0, isTakip: 1 }];
/**
 * The first video has no alt, hence no poster; the second borrows the book's picture as its
 * poster.
 */
const videolar = [
  { id: 1, baslikItem: { adi: uzunAd } },
  { id: 2, baslikItem: { adi: 'Dracula' }, alt: { videolar: { video: { poster: kitap.resim } } } },
];

/**
 * The first book row repeats the four books three times, giving 12 entries to scroll, and id 2
 * occurs three times among them. The widget titled 'Boş' gets a message and no liste. The banner
 * falls back to an empty string because the Kitap type lets resim be null.
 */
export default function Kartlar() {
  return (
    <Kap className="ml-eksi-4 mr-eksi-4">
      {kitaplar.map((veri) => (
        <KitapList key={veri.id} veri={veri} />
      ))}
      {okurlar.map((veri) => (
        <OkurList key={veri.id} veri={veri} />
      ))}
      <OkurList veri={okur} gosterilenYer="sessizeAldiklarim" />
      <OkurList veri={okur} disabled label={{ children: 'Yönetici', turu: 'mavi' }} />
      {yazarlar.map((veri) => (
        <YazarList key={veri.adi} veri={veri} />
      ))}
      {konular.map((veri) => (
        <KonuItem key={veri.id} konu={veri} />
      ))}
      <IcerikWidgetYatay
        baslik="Kitaplar"
        baslikMini="(4)"
        baslikOnPress={islev}
        turu="kitaplar"
        liste={[...kitaplar, ...kitaplar, ...kitaplar]}
        kitaplarSeciliId={2}
      />
      <IcerikWidgetYatay isSmall baslik="Küçük" turu="kitaplar" liste={kitaplar} />
      <Kap className="flex-row ph-4">
        {kitaplar.map((veri) => (
          <KitapBaskiListDikey key={veri.id} veri={veri} seciliId={3} />
        ))}
      </Kap>
      <IcerikWidgetYatay baslik="Okurlar" turu="okurlar" liste={okurlar} />
      <IcerikWidgetYatay baslik="Bekleyen okurlar" turu="okurlar-loading" liste={[{ id: 1 }]} />
      <IcerikWidget turu="okurlar-loading" liste={[{ id: 1 }]} />
      <IcerikWidgetYatay baslik="Yazarlar" turu="yazarlar" liste={yazarlar} />
      <IcerikWidgetYatay baslik="Konular" turu="konular" liste={konular} />
      <IcerikWidgetYatay baslik="Videolar" turu="videolar" liste={videolar} />
      <IcerikWidget baslik="Boş" turu="kitaplar" hataMesaji="Burada henüz bir şey yok." />
      <Banner veri={{ width: 320, height: 50, resim: kitap.resim ?? '', url: '/hakkinda' }} />
      <Buton onPress={islev}>Son</Buton>
    </Kap>
  );
}
