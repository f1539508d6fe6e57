/*
 * Lists topics, with the categories as one row among them, and switches a member's following of a
 * topic.
 */
import { dilde, girisli, sayfala, type Yollar } from '../istek';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { konuKategorileri } from './konuKategorileri';
import { izlenenKonular, konuKaydi } from './konuKaydi';
import { konular } from './konular';

const KATEGORILERIN_YERI = 4;

export const yollar: Yollar = {
  'v2/konular/liste': (istek) => {
    const satirlar: object[] = suzVeSirala(dilindekilerOnce(konular(), istek), istek).map((konu) =>
      konuKaydi(istek, konu),
    );
    const kategoriler = konuKategorileri.map(([seo_adi, ...adlar]) => ({
      baslik: dilde(istek, ...adlar),
      link: { sayfa: 'kategori/[seo_adi]', params: { seo_adi } },
    }));
    // A search shows topics only. Otherwise the row goes in fifth, or last when there are fewer
    // than four topics, and before paging, so it appears once.
    if (!istek.alanlar.q) {
      satirlar.splice(KATEGORILERIN_YERI, 0, { renderTuru: 'kategoriler', kategoriler });
    }
    return sayfala(satirlar, istek);
  },
  konuTakipEt: girisli(({ uye, alanlar }) => {
    izlenenKonular.cevir(uye, Number(alanlar.id));
    return {};
  }),
};
