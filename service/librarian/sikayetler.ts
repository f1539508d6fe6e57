/*
 * Handles reports, the bin of removed posts and appeals against removals. Reports, appeals and
 * hidden bin entries are kept per member, while the counter for report ids is shared. A report
 * about a post is only answered with thanks, whereas one about a reader is stored and can be
 * fetched or deleted by its id. The bin is worked out on each request from a fixed list, the
 * member's current posts and the entries they have hidden.
 */
import { durumParcasi, uyeParcasi } from '../durumParcasi';
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler } from '../posts/gonderiler';

/**
 * Seconds in an hour. A bin entry with saatOnce 5 is dated 18000 seconds before the request.
 */
const SAAT = 3600;
const EN_KISA = 5;

/**
 * The order matters as well as the ids: the bin takes its reason from index 2, so a reason
 * inserted before the last one would change what the bin shows.
 */
const nedenler = (istek: Istek) => [
  {
    id: 1,
    baslik: dilde(istek, 'Spam veya reklam', 'Spam or advertising', 'Spam və ya reklam'),
    bilgi: dilde(
      istek,
      'Okurları başka bir yere çekmek için yazılmış.',
      'Written to draw readers to some other place.',
      'Oxucuları başqa yerə çəkmək üçün yazılıb.',
    ),
  },
  {
    id: 2,
    baslik: dilde(istek, 'Hakaret ve nefret', 'Insults and hatred', 'Təhqir və nifrət'),
    bilgi: dilde(
      istek,
      'Bir kişiyi ya da bir topluluğu aşağılıyor.',
      'It humiliates a person or a group.',
      'Bir şəxsi və ya bir qrupu alçaldır.',
    ),
  },
  { id: 3, baslik: dilde(istek, 'Sürprizi bozuyor', 'Gives away the ending', 'Sonunu açıqlayır') },
];

const tesekkur = (istek: Istek) => ({
  bilgiMesaji: dilde(
    istek,
    'Bildiriminiz için teşekkürler.',
    'Thank you for telling us.',
    'Bildirdiyiniz üçün təşəkkürlər.',
  ),
});

type OkurSikayeti = { id: number; aciklama: string; nedenBaslik: string; durum: number };
const okurSikayetleri = uyeParcasi((): OkurSikayeti[] => []);
const sayac = durumParcasi(() => ({ son: 0 }));
/** What a member wrote against the removal of a post, by the report's id. */
const itirazlar = uyeParcasi(() => new Map<string, string>());
const gizlenenler = uyeParcasi(() => new Set<number>());

/**
 * gonderiNo is a position among the member's own posts, not a post id. A sikayetid of 0 stands for
 * no report, and the bin record then carries no reason fields.
 */
type CopKaydi = { id: number; sikayetid: number; gonderiNo: number; saatOnce: number };
const copler: CopKaydi[] = [
  { id: 1, sikayetid: 91, gonderiNo: 0, saatOnce: 5 },
  { id: 2, sikayetid: 0, gonderiNo: 1, saatOnce: 72 },
];

/** What lies in the member's bin: a post after a report, and one that went for another reason. */
export function uyeninCopleri(uye: { id: number }) {
  const kendiGonderileri = gonderiler().filter(({ uyeId }) => uyeId === uye.id);
  // Entries without a matching post drop out: a member with one post has nothing at position 1, so
  // only the entry with gonderiNo 0 can appear.
  return copler.flatMap((cop) => {
    const gonderi = kendiGonderileri[cop.gonderiNo];
    return gonderi && !gizlenenler(uye).has(cop.id) ? [{ ...cop, gonderi }] : [];
  });
}

export const yollar: Yollar = {
  gonderiBildirNedenler: (istek) => ({ nedenler: nedenler(istek) }),
  gonderiBildir: girisli((istek) => tesekkur(istek)),
  okurBildirNedenler: (istek) => ({ nedenler: nedenler(istek) }),
  okurBildir: girisli((istek) => {
    const { aciklama = '', nedenId } = istek.alanlar;
    // An unknown or missing nedenId finds no reason, and the report is stored all the same,
    // without a reason's title.
    const neden = nedenler(istek).find(({ id }) => id === Number(nedenId));
    // Counting up before reading makes the first id 1, and ids of deleted reports are not used
    // again.
    sayac().son++;
    const { son: id } = sayac();
    // The reason's title is saved as text in the language of this request, so okurBildirCek
    // returns it unchanged even if the member switches language.
    okurSikayetleri(istek.uye).push({ id, aciklama, nedenBaslik: neden?.baslik ?? '', durum: 0 });
    return { id, ...tesekkur(istek) };
  }),
  okurBildirCek: girisli(
    ({ uye, alanlar }) =>
      okurSikayetleri(uye).find(({ id }) => id === Number(alanlar.id)) ?? bulunamadi,
  ),
  okurBildirSil: girisli(({ uye, alanlar }) => {
    const liste = okurSikayetleri(uye);
    const sira = liste.findIndex(({ id }) => id === Number(alanlar.id));
    // Without this check, splice would read -1 as the last position and delete a different report.
    if (sira < 0) return bulunamadi;
    liste.splice(sira, 1);
    return {};
  }),
  'cop-kutusu': girisli((istek) =>
    sayfala(
      uyeninCopleri(istek.uye).map(({ id, sikayetid, saatOnce, gonderi }) => ({
        renderTuru: 'cop',
        id,
        sikayetid,
        tarihsaat: Math.floor(Date.now() / 1000) - saatOnce * SAAT,
        ...(sikayetid && {
          nedenBaslik: nedenler(istek)[2]?.baslik,
          nedenAciklama: dilde(
            istek,
            'Kitabın sonunu anlatan gönderiler uyarı taşımalıdır.',
            'Posts that tell the end of a book must carry a warning.',
            'Kitabın sonunu danışan paylaşımlarda xəbərdarlıq olmalıdır.',
          ),
        }),
        gonderiBaslik: dilde(istek, 'Gönderiniz', 'Your post', 'Paylaşımınız'),
        gonderi: gonderiKaydi(istek, gonderi),
      })),
      istek,
    ),
  ),
  copGizle: girisli(({ uye, alanlar }) => {
    // Hiding only records the id for this member. The list of bin entries is shared by all
    // members, so it must not be changed here.
    gizlenenler(uye).add(Number(alanlar.copId));
    return {};
  }),
  gonderiBildirItirazBilgi: girisli(({ uye, alanlar }) => {
    const aciklama = itirazlar(uye).get(String(alanlar.sikayetId));
    return aciklama === undefined ? { itiraz: 0 } : { itiraz: 1, aciklama, sonuc: '' };
  }),
  gonderiBildirItirazEt: girisli((istek) => {
    const { sikayetId = '', aciklama = '' } = istek.alanlar;
    if (aciklama.length < EN_KISA) return bulunamadi;
    // Keys are strings here and in the lookup. A second appeal against the same report replaces
    // the first.
    itirazlar(istek.uye).set(sikayetId, aciklama);
    return {
      bilgiMesaji: dilde(istek, 'İtirazınız alındı.', 'We have your appeal.', 'Etirazınız alındı.'),
    };
  }),
  gonderiBildirItirazSil: girisli(({ uye, alanlar }) => {
    itirazlar(uye).delete(String(alanlar.id));
    return {};
  }),
  'gonderi/analiz-sonuclari': girisli(({ uye, alanlar }) =>
    uye.kadi === 'mehmet'
      ? {
          debuglar: [{ baslik: 'Akış', json: { sira: 12, taze: 0.81 } }],
          puanHesap: { begeni: 12, yorum: 8, toplam: 20 },
          sikayetGecerlilikPuani: { puan: 0.2 },
          gonderi: gonderiler().find(({ id }) => id === Number(alanlar.islemId)) ?? {},
          gonderiDebug: {},
        }
      : bulunamadi,
  ),
};
