/*
 * Creates and manages group conversations, and also answers the details of a conversation of
 * either kind. Groups are ordinary conversations with a grup part, so membership lives in uyeler
 * and administrator rights in yoneticiler. The routes for an existing group go through grupla,
 * which finds the group and refuses people outside it; the handlers then check for administrator
 * rights where needed. Changes are made directly on the stored conversation.
 */
import { dosyaSakla } from '../dosyalar';
import { dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { type OrnekOkur, okurBul } from '../readers/okurlar';
import { konusmaAc, konusmaBul, type OrnekKonusma } from './konusmalar';
import { konusmaKaydi } from './mesajKaydi';

type Grup = OrnekKonusma & { grup: NonNullable<OrnekKonusma['grup']> };
type UyeIstegi = Istek & { uye: OrnekOkur };

const yetkisiz = (istek: Istek) => ({
  hata: 1,
  hataMesaji: dilde(
    istek,
    'Bunun için yönetici olmalısınız.',
    'Only administrators can do that.',
    'Bunun üçün idarəçi olmalısınız.',
  ),
});
/**
 * alan names the request field that holds the group's id, since the routes differ: uyeler sends
 * id, the others grupId.
 */
const grupla = (alan: string, yap: (istek: UyeIstegi, konusma: Grup) => object) =>
  girisli((istek) => {
    const konusma = konusmaBul(istek.alanlar[alan], istek.uye);
    // The check on grup is what makes the cast valid, because narrowing a property doesn't narrow
    // the whole object. Unknown conversations, those without the member and those that are not
    // groups get the same answer.
    return konusma?.grup ? { ...yap(istek, konusma as Grup) } : { hata: 1 };
  });

export const yollar: Yollar = {
  'v2/mesajlar/bilgiler': girisli((istek) => {
    const konusma = konusmaBul(istek.alanlar.id, istek.uye);
    return konusma ? { konusma: konusmaKaydi(istek, konusma) } : { hata: 1 };
  }),
  'v2/mesajlar/gruplar/yeni': girisli((istek) => {
    const { baslik = '', uyeler = '' } = istek.alanlar;
    // Takes ids separated by commas, such as 2,4. Ids without a reader drop out, and if none is
    // left no group is made.
    const idler = uyeler.split(',').flatMap((id) => okurBul(Number(id))?.id ?? []);
    if (!baslik || !idler.length) return { hata: 1, hataTuru: 'eksik' };
    // The creator is put in front as a member and is the only administrator at first.
    const konusma = konusmaAc([istek.uye.id, ...idler], {
      baslik,
      resim: '',
      aciklama: '',
      yoneticiler: new Set([istek.uye.id]),
    });
    return { konusma: konusmaKaydi(istek, konusma) };
  }),
  'v2/mesajlar/gruplar/duzenle': grupla('grupId', (istek, konusma) => {
    const { grup } = konusma;
    if (!grup.yoneticiler.has(istek.uye.id)) return yetkisiz(istek);
    const [dosya] = istek.dosyalar;
    // A missing title keeps the old one, but a missing description clears it, and herkesDavetEtsin
    // is turned off unless it arrives as 1. Callers therefore have to send the last two on each
    // edit.
    const { baslik = grup.baslik, aciklama = '', herkesDavetEtsin } = istek.alanlar;
    Object.assign(grup, { baslik, aciklama, herkesDavetEtsin: herkesDavetEtsin === '1' });
    if (dosya) grup.resim = dosyaSakla(dosya).yol;
    return { konusma: konusmaKaydi(istek, konusma) };
  }),
  'v2/mesajlar/gruplar/uyeler': grupla('id', (istek, konusma) => ({
    ...sayfala(
      konusma.uyeler.flatMap((id) => {
        const okur = okurBul(id);
        const isYonetici = konusma.grup.yoneticiler.has(id) ? 1 : 0;
        return okur ? [{ ...okurKaydi(istek, okur), isYonetici }] : [];
      }),
      istek,
    ),
    konusma: konusmaKaydi(istek, konusma),
  })),
  'v2/mesajlar/gruplar/uyeIslemleri': grupla('grupId', (istek, konusma) => {
    const { islem } = istek.alanlar;
    const uyeId = Number(istek.alanlar.uyeId);
    // A new group has no herkesDavetEtsin yet, and that counts as allowed until duzenle sets it.
    const { yoneticiler, herkesDavetEtsin = true } = konusma.grup;
    const yoneticiMi = yoneticiler.has(istek.uye.id);
    // The one thing ordinary members may do is add somebody, and only while invitations are open.
    // Removing is for administrators, even when members want to remove themselves.
    if (!yoneticiMi && !(islem === 'ekle' && herkesDavetEtsin)) return yetkisiz(istek);
    if (islem === 'ekle' && okurBul(uyeId) && !konusma.uyeler.includes(uyeId)) {
      konusma.uyeler.push(uyeId);
    }
    if (islem === 'yoneticiYap') yoneticiler.add(uyeId);
    // Removing a member also takes away the administrator right; otherwise they would have it
    // again on being added back.
    if (islem === 'yoneticiCikar' || islem === 'cikar') yoneticiler.delete(uyeId);
    // Once out of this list the person is no longer found by konusmaBul, which closes the
    // conversation to them.
    if (islem === 'cikar') konusma.uyeler = konusma.uyeler.filter((id) => id !== uyeId);
    return { konusma: konusmaKaydi(istek, konusma) };
  }),
};
