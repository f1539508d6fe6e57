/*
 * Builds four sample posts and renders the same four in every layout on this page: full cards
 * under four uxTuru values, minimal cards and a horizontal row. The posts share one author, one
 * book and one set of counters, so differences between cards come from the post's kind and the
 * layout. The records are built once, when the module loads.
 */
import { siteUrl } from '../base/config/adresler';
import { GonderiYatay } from '../features/posts/card/GonderiYatay';
import { Gonderi } from '../features/posts/Gonderi';
import { GonderiMinimalBase } from '../features/posts/GonderiMinimalBase';
import type { Gonderi as GonderiKaydi } from '../records/gonderi';
import type { Okur } from '../records/okur';
import { Kap } from '../ui/Kap';
import { YatayScroll } from '../ui/YatayScroll';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Posts, in each way that they are shown';

const resimler = `${siteUrl}/resimler`;
/**
 * Wraps a plain string in the parsed-text shape: a one-element parse array plus a key, which
 * differs between the three callers.
 */
const metin = (yazi: string, key: string) => ({ parse: [yazi], dolu: 1, key });

/**
 * The cast lets this record leave out fields of Okur, so the compiler will not report one that a
 * card needs and this lacks.
 */
const uye = {
  id: 2,
  kadi: 'mehmet',
  adi: 'Mehmet Kaya',
  resim: `${resimler}/okurlar/2.svg`,
  onay: 1,
} as Okur;
/**
 * The read count is held twice, as the text '5.961' and as the number 5961; change both together.
 */
const kitap = {
  id: 1,
  adi: 'Kaşağı',
  seo_adi: 'kasagi',
  resim: `${resimler}/kitaplar/1.svg`,
  puan: '7,1',
  okudu: '5.961',
  okuduDuz: 5961,
  ilkYazar: 'Ömer Seyfettin',
  yazarlar: [{ adi: 'Ömer Seyfettin', seo_adi: 'omer-seyfettin' }],
  baskiBilgileriArray: { yayinevi: 'Bilgi', baskiYili: 2012 },
};
/**
 * tarihsaat is in seconds, hence the division by 1000. Subtracting 4000 dates the posts 1 hour, 6
 * minutes and 40 seconds before the module loaded. The value is then fixed, so the posts age while
 * the page stays open.
 */
const ortak = {
  uye,
  tarihsaat: Math.floor(Date.now() / 1000) - 4000,
  begeniSayisi: 41,
  yorumSayisi: 3,
  paylasimSayisi: 2,
  alintiSayisi: 1,
  gosterimSayisi: 1316,
  istatistikButonu: 1,
  buton: { begeni: 0, kaydetDurum: '1' },
};
/**
 * The content sits in alt under the same key as turu, here 'sozler', with the book and its author
 * beside it.
 */
const soz: GonderiKaydi = {
  ...ortak,
  id: 1,
  turu: 'sozler',
  baslikItem: { id: 5, adi: 'Çocukluk', seo_adi: 'cocukluk' },
  alt: {
    sozler: {
      sozParse: metin(
        'Ahırın avlusunda oynarken aşağıda, gümüş söğütler altında görünmeyen derenin hazin şırıltısını işitirdik. Evimiz iç çitin büyük kestane ağaçları arkasında kaybolmuş gibiydi.',
        'soz',
      ),
      sayfa: 5,
      kaynak: 'Bilgi Yayınevi',
    },
    kitaplar: kitap,
    yazarlar: kitap.yazarlar[0],
  },
};
/**
 * A finished book, page 96 of 96, with a rating of 7 out of 10 in govde.
 */
const inceleme: GonderiKaydi = {
  ...ortak,
  id: 2,
  turu: 'yorumlar',
  turualt: 'kitaplar',
  sayfa: { sayfa: 96, toplamSayfa: 96 },
  govde: [{ puan: 7, max: 10, isPuan: 1 }],
  alt: {
    yorumlar: { yorumParse: metin('Kısacık ama insanın içine oturuyor.', 'inceleme') },
    kitaplar: kitap,
  },
};
/**
 * Embeds the whole soz record as the quoted post, so soz must be declared above it.
 */
const alinti: GonderiKaydi = {
  ...ortak,
  id: 3,
  turu: 'gonderi_alintilamalar',
  alt: {
    gonderi_alintilamalar: {
      yorumParse: metin('Aynı cümlenin altını ben de çizmiştim.', 'alinti'),
      gonderi: soz,
    },
  },
};
/**
 * No text of its own, just progress: page 42 of 96, about 44%.
 */
const okuma: GonderiKaydi = {
  ...ortak,
  id: 4,
  turu: 'okumalar',
  sayfa: { sayfa: 42, toplamSayfa: 96 },
  alt: { kitaplar: kitap },
};

const gonderiler = [soz, inceleme, alinti, okuma];
/**
 * Four kinds times four posts gives 16 full cards.
 */
const tamKartlar = ['normal', 'takipler', 'gonderiDetay', 'ekranGoruntusu'];

export default function Gonderiler() {
  return (
    <Kap className="ml-eksi-4 mr-eksi-4 gap-6">
      {tamKartlar.map((uxTuru) => (
        <Kap key={uxTuru}>
          <Yazi className="ph-4">{uxTuru}</Yazi>
          {gonderiler.map((gonderi) => (
            <Gonderi key={gonderi.id} gonderiVeri={gonderi} uxTuru={uxTuru} />
          ))}
        </Kap>
      ))}
      <Kap className="ph-4 gap-3">
        <Yazi>minimal</Yazi>
        {gonderiler.map((gonderi) => (
          <GonderiMinimalBase key={gonderi.id} gonderi={gonderi} disabled />
        ))}
      </Kap>
      <YatayScroll>
        {gonderiler.map((gonderi) => (
          <GonderiYatay key={gonderi.id} gonderi={gonderi} />
        ))}
      </YatayScroll>
    </Kap>
  );
}
