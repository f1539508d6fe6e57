/*
 * Describes the settings pages for messages, privacy and notifications as data and makes one
 * handler for each of them. The table holds every text in three languages; on a request satirYap
 * picks the language and uyeAyari adds the member's side of it. A new page or row needs just an
 * entry in the table.
 */
import { uyeAyari } from '../app/uyeAyarlari';
import { dilde, type Istek, type Yollar } from '../istek';

/**
 * The order has to match the arguments of dilde, since the texts are spread into it.
 */
type Metin = [tr: string, en: string, az: string];
/**
 * id is what uyeAyari gets to tell the settings apart, so no two rows may share one, the rows of
 * other files included.
 */
type Satir = { id: number; baslik: Metin; bilgi?: Metin; soru: Metin; degerler: Metin[] };

/**
 * These texts are shared by several rows, so a change here shows in each of them.
 */
const herkes: Metin = ['Herkes', 'Everyone', 'Hamı'];
const takipEttiklerim: Metin = ['Takip ettiklerim', 'Readers I follow', 'İzlədiklərim'];
const hicKimse: Metin = ['Hiç kimse', 'Nobody', 'Heç kim'];
const acik: Metin = ['Açık', 'On', 'Açıq'];
const kapali: Metin = ['Kapalı', 'Off', 'Bağlı'];
const bildirimSorusu: Metin = ['Bildirim gelsin mi?', 'Get notifications?', 'Bildiriş gəlsin?'];

/**
 * Notification rows differ in id and heading alone.
 */
const bildirim = (id: number, baslik: Metin): Satir => ({
  id,
  baslik,
  soru: bildirimSorusu,
  degerler: [acik, kapali],
});

/**
 * The key is the path that is asked for, and anahtar is the field of the answer that holds the
 * rows: mesajAyarlari answers with { mesaj: [...] }.
 */
const sayfalar: Record<string, { anahtar: string; satirlar: Satir[] }> = {
  mesajAyarlari: {
    anahtar: 'mesaj',
    satirlar: [
      {
        id: 32,
        baslik: ['Kimler mesaj gönderebilir?', 'Who can write to you?', 'Sizə kim yaza bilər?'],
        bilgi: [
          'Diğer okurların mesajları "İstekler" bölümüne düşer.',
          'Messages of other readers go to "Requests".',
          'Digər oxucuların mesajları "İstəklər" bölməsinə düşür.',
        ],
        soru: ['Kimler mesaj gönderebilir?', 'Who can write to you?', 'Sizə kim yaza bilər?'],
        degerler: [herkes, takipEttiklerim, hicKimse],
      },
      {
        id: 33,
        baslik: ['Okundu bilgisi', 'Read receipts', 'Oxundu məlumatı'],
        soru: [
          'Mesajları okuduğunuz görünsün mü?',
          'Show that you have read messages?',
          'Mesajları oxuduğunuz görünsün?',
        ],
        degerler: [acik, kapali],
      },
    ],
  },
  gizlilikAyarlari: {
    anahtar: 'gizlilik',
    satirlar: [
      {
        id: 41,
        baslik: ['Beğendiğim gönderiler', 'Posts I like', 'Bəyəndiyim paylaşımlar'],
        soru: ['Kimler görebilsin?', 'Who can see them?', 'Kimlər görə bilsin?'],
        degerler: [herkes, takipEttiklerim, hicKimse],
      },
      {
        id: 42,
        baslik: ['Kitaplığım', 'My library', 'Kitabxanam'],
        bilgi: [
          'Gizlediğiniz kitaplar hiçbir ayarda görünmez.',
          'Books that you hide never show.',
          'Gizlətdiyiniz kitablar heç vaxt görünmür.',
        ],
        soru: ['Kimler görebilsin?', 'Who can see it?', 'Kimlər görə bilsin?'],
        degerler: [herkes, takipEttiklerim, hicKimse],
      },
    ],
  },
  bildirimAyarlari: {
    anahtar: 'bildirim',
    satirlar: [
      bildirim(51, ['Beğeniler', 'Likes', 'Bəyənmələr']),
      bildirim(52, ['Yorumlar', 'Comments', 'Şərhlər']),
      bildirim(53, ['Yeni takipçiler', 'New followers', 'Yeni izləyicilər']),
      bildirim(54, ['Mesajlar', 'Messages', 'Mesajlar']),
    ],
  },
};

/**
 * A row without bilgi keeps it undefined. The values are sent with nothing but their text, so keep
 * their order in the table.
 */
const satirYap = (istek: Istek, { id, baslik, bilgi, soru, degerler }: Satir) => ({
  baslik: dilde(istek, ...baslik),
  bilgi: bilgi && dilde(istek, ...bilgi),
  veri: uyeAyari(istek, {
    id,
    soru: dilde(istek, ...soru),
    degerler: degerler.map((deger) => ({ yazi: dilde(istek, ...deger) })),
  }),
});

/**
 * The handlers are made once on loading, but the language is chosen inside them, for each request.
 */
export const yollar: Yollar = Object.fromEntries(
  Object.entries(sayfalar).map(([yol, { anahtar, satirlar }]) => [
    yol,
    (istek: Istek) => ({ [anahtar]: satirlar.map((satir) => satirYap(istek, satir)) }),
  ]),
);
