/*
 * Tells the app about the account in use: the member's record, the counts in the menu and the
 * values it refreshes. Nothing is stored here; the numbers are gathered from the feed, message,
 * post, reader and settings modules on each request, beside some fixed sample values. Visitors are
 * answered too, with blank or empty values in place of a member's.
 */
import { akisAyarlari } from '../feed/akisAyarlari';
import { yeniBildirimSayisi } from '../feed/bildirimler';
import { raporButonu } from '../goals/raporButonu';
import type { Istek, Yollar } from '../istek';
import { uyeninCopleri } from '../librarian/sikayetler';
import { okunmamislar } from '../messages/listeler';
import { kaydedilenler } from '../posts/gonderiKaydi';
import { klasordekiler } from '../posts/listeler';
import { uyeninTaslaklari } from '../posts/taslaklar';
import { okurKaydi, takipciSayisi, takipler } from '../readers/okurKaydi';
import { yeniUyeMi } from '../readers/ornekOkurlar';
import { takipAyari, takiplerYeniVarMi } from '../readers/takipKanallari';
import { cokluHesapListe } from '../settings/giris';
import { hesapBilgileri } from '../settings/hesapBilgileri';

const uyeKaydi = (istek: Istek) => {
  const { uye } = istek;
  // A visitor gets blank names rather than an error, so the caller can read kadi and adi without a
  // check of its own.
  if (!uye) return { kadi: '', adi: '' };
  const { email, onayli, gizli } = hesapBilgileri(uye);
  // The reader's record is spread first, so a field below wins over one of the same name. Flags
  // such as isGizli go out as 0 or 1, hence the Number calls. The conditional spread at the end
  // adds no keys at all when its condition is false.
  return {
    ...okurKaydi(istek, uye),
    bBSayisi: yeniBildirimSayisi(uye),
    bMSayisi: okunmamislar(uye, false),
    digerMesajSayisi: okunmamislar(uye, true),
    email,
    isGizli: Number(gizli),
    emailOnayGerekli: 0,
    epostaOnayi: Number(onayli),
    akisKitapAyari: akisAyarlari(uye).kitap,
    fotografSiniri: 9,
    grupid: '1',
    isSiki: false,
    isYeni: false,
    okuduDuz: uye.okudu,
    okuyacak: yeniUyeMi(uye.id) ? 0 : 12,
    sayiHikaye: yeniUyeMi(uye.id) ? 0 : 1,
    takipcisayisi: takipciSayisi(uye, uye.id),
    takipettigisayisi: takipler(uye).size,
    takiplerAyar: takipAyari(uye).ayar,
    // The first sample reader looks after the place.
    ...(uye.kadi === 'mehmet' && { anaYetki: 1, yetkiler: { min: 1, kutuphanecilik: 1 } }),
  };
};

/**
 * In the menu, raporButon is absent, not empty, for mehmet and for new members, because spreading
 * false adds nothing. The request is put together again with uye there, since raporButonu is
 * handed one in which the member is known to exist.
 */
export const yollar: Yollar = {
  saglik: () => ({ version: 'lirevo-service/1' }),
  'v2/hesap/uye-bilgileri': (istek) => ({ uye: uyeKaydi(istek) }),
  'v2/hesap/menu': ({ uye, ...istek }) => ({
    menu: uye
      ? {
          // Who looks after the place has a long menu already.
          ...(uye.kadi !== 'mehmet' &&
            !yeniUyeMi(uye.id) && { raporButon: raporButonu({ ...istek, uye }, uye) }),
          kaydedilenlerSayisi: kaydedilenler.kumesi(uye).size,
          taslaklar: String(uyeninTaslaklari(uye.id).length),
          taslaklarGormediklerim: '1',
          isteklerim: 2,
          isteklerimGormediklerim: 1,
          copKutusu: uyeninCopleri(uye).length,
          copKutusuGormediklerim: uyeninCopleri(uye).length,
          arsivSayisi: klasordekiler(uye.id, 'arsiv').length,
          konuyaOzguSayisi: klasordekiler(uye.id, 'konuyaOzguler').length,
        }
      : {},
  }),
  // Checking istek.uye does not narrow the type of istek itself, so a copy with the checked member
  // is passed on to cokluHesapListe. A visitor gets an empty object.
  sayilariYenile: (istek) => ({
    yonetimAcilSayilar: {},
    kutuphaneciButonBilgi: '',
    takiplerYeniVarMi: takiplerYeniVarMi(istek),
    cokluHesapListe: istek.uye ? cokluHesapListe({ ...istek, uye: istek.uye }) : {},
    akisYeniVarMi: false,
  }),
  'v2/uyeler/diger/gunlukKullanimEkle': () => ({ tamam: 1 }),
  cikisYap: () => ({}),
};
