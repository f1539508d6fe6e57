/*
 * Tells the menu of a book or an author which actions to offer, and carries out two of them:
 * switching ads off and removing the picture. The menu reads the same set of choices that the ads
 * route flips.
 */
import { girisli, type Yollar } from '../istek';
import { kaldirildiMi } from '../librarian/yayindanKalkanlar';
import { kaydedilenler } from '../posts/gonderiKaydi';
import { uyeSecimleri } from '../uyeSecimleri';
import { kitapBul, yazarlar } from './kitaplar';

const reklamsizlar = uyeSecimleri<string>();

export const yollar: Yollar = {
  'kutuphanecilik/:turu/menuYetkiler': ({ uye, alanlar }) => {
    // The kind is part of the key, as in "kitaplar:12", because a book and an author may share an
    // id. The ads route must build the key in the same form, or the menu would miss its choice.
    const anahtar = `${alanlar.turu}:${alanlar.id}`;
    // Members other than mehmet are told only whether the item is saved. For him sil and
    // silmeGeriAl are opposites: with kaldirildiMi at 1 they are 0 and 1.
    const yetkili = uye?.kadi === 'mehmet';
    return {
      yetkiler: {
        isKaydedildi: uye && kaydedilenler.varMi(uye, anahtar) ? 1 : 0,
        ...(yetkili && {
          duzenleme: 1,
          gecmis: 1,
          sil: 1 - kaldirildiMi(alanlar.turu, alanlar.id),
          silmeGeriAl: kaldirildiMi(alanlar.turu, alanlar.id),
          resimKaldir: 1,
          resim: 1,
          duzLinkler: [{ baslik: 'Kapakları ara', link: 'https://kapaklar.example' }],
          isReklamlarKapatildi: reklamsizlar.varMi(uye, anahtar) ? 1 : 0,
        }),
      },
    };
  },
  'kutuphanecilik/:turu/reklamlari-kapat': girisli(({ uye, alanlar }) => {
    // This flips the choice, so a second call for the same item takes the first one back.
    reklamsizlar.cevir(uye, `${alanlar.turu}:${alanlar.id}`);
    return {};
  }),
  'kutuphanecilik/:turu/resim-kaldir': girisli(({ alanlar }) => {
    const id = Number(alanlar.id);
    const kayit =
      alanlar.turu === 'kitaplar' ? kitapBul(id) : yazarlar().find((yazar) => yazar.id === id);
    // An unknown id changes nothing and gets the same answer.
    if (kayit) kayit.resim = '';
    return { tamam: 1 };
  }),
};
