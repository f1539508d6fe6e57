/*
 * Lets members edit what their profile says about them. One handler fills the form, one saves it,
 * and one lists who may see the birthday and the city. The saved fields go into the map of
 * tanitimlar, from which the profile is built, while the name is written on the member itself.
 */
import { uyeAyari } from '../app/uyeAyarlari';
import { dilde, girisli, hatali, type Yollar } from '../istek';
import { okurKaydi } from './okurKaydi';
import { profilKaydi, tanitimi, tanitimlar } from './profilKaydi';

const alanlari = [
  'cinsiyet',
  'dogumyeri',
  'dogumtarihi',
  'okul',
  'meslek',
  'sehir',
  'bilgi',
] as const;

export const yollar: Yollar = {
  'v2/okurlar/profil/duzenleBilgiler': girisli((istek) => ({
    okur: { ...okurKaydi(istek, istek.uye), ...tanitimi(istek.uye) },
  })),
  profilDuzenle: girisli((istek) => {
    const { uye, alanlar } = istek;
    // This check stands before the first write, so a refused form changes nothing. An empty name
    // is refused like a missing one.
    if (!alanlar.adi)
      return hatali(
        istek,
        'Lütfen adınızı girin.',
        'Please enter your name.',
        'Zəhmət olmasa adınızı yazın.',
      );
    uye.adi = alanlar.adi;
    // A field that the request leaves out is saved as an empty text, so the form has to send all
    // of them each time.
    const yeni = Object.fromEntries(alanlari.map((ad) => [ad, alanlar[ad] ?? '']));
    // A new object is stored because tanitimi may hand out the blank record that readers share.
    tanitimlar().set(uye.id, { ...tanitimi(uye), ...yeni });
    return {
      okur: profilKaydi(istek, uye),
      bilgiMesaji: dilde(
        istek,
        'Profiliniz güncellendi.',
        'Profile updated.',
        'Profiliniz yeniləndi.',
      ),
    };
  }),
  gizlilikAyarlariProfil: girisli((istek) => {
    const degerler = [
      { yazi: dilde(istek, 'Herkes', 'Everyone', 'Hamı') },
      { yazi: dilde(istek, 'Takip ettiklerim', 'Readers I follow', 'İzlədiklərim') },
      { yazi: dilde(istek, 'Sadece ben', 'Only me', 'Yalnız mən') },
    ];
    const satir = (id: number, baslik: string, bilgi = '') => ({
      baslik,
      bilgi,
      veri: uyeAyari(istek, { id, soru: baslik, degerler }),
    });
    return {
      gizlilik: [
        satir(
          61,
          dilde(
            istek,
            'Doğum tarihimi kimler görsün?',
            'Who can see my birthday?',
            'Doğum tarixini kim görsün?',
          ),
        ),
        satir(
          62,
          dilde(
            istek,
            'Şehrimi kimler görsün?',
            'Who can see where I live?',
            'Şəhərimi kim görsün?',
          ),
        ),
      ],
    };
  }),
};
