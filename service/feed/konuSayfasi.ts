/*
 * Serves a topic's page with its tabs, and the creation, editing and history of topics. Topics are
 * found in the shared list from konular and changed in place, so an edit shows wherever that list
 * is read. An edit through konuOlustur also adds an entry to the log kept here, from which the
 * history is built, ending with a made-up creation entry.
 */
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitaplar, yazarlar } from '../books/kitaplar';
import { durumParcasi } from '../durumParcasi';
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul, okurlar } from '../readers/okurlar';
import { seoAdi } from '../seoAdi';
import { hikayeKaydi } from '../stories/hikayelerKaydi';
import { bulunanHikayeler } from '../stories/hikayelerYollari';
import { gonderiSecimi } from './gonderiSecimi';
import { konuKategorileri } from './konuKategorileri';
import { konuKaydi } from './konuKaydi';
import { konular, type OrnekKonu } from './konular';

type Degisim = {
  konuId: number;
  uyeId: number;
  tarihsaat: number;
  aciklama?: string;
  degisimler: Record<string, string>;
};
const degisimler = durumParcasi((): Degisim[] => []);

const simdi = () => Math.floor(Date.now() / 1000);
/**
 * The slug or the id is enough; a missing id becomes NaN, which equals nothing.
 */
const konuBul = ({ alanlar }: Istek) =>
  konular().find(({ id, seo_adi }) => seo_adi === alanlar.seo_adi || id === Number(alanlar.id));
/**
 * Besides the topic's maker, one fixed member name passes for every topic.
 */
const degistirebilirMi = (uye: { id: number; kadi: string }, konu: OrnekKonu) =>
  uye.kadi === 'ayse' || konu.uyeId === uye.id;

type Kayit = { id: number; dil?: string };

/** One in four of the records in its language belongs to a sample topic; a member's own begins empty. */
const payindaMi = ({ id, dil }: Kayit, konu: OrnekKonu) =>
  !konu.uyeId && dil === konu.dil && id % 4 === konu.id % 4;
/**
 * For topic 5, which is in en, this keeps the en records with ids 1, 5, 9 and so on.
 */
const payi = <T extends Kayit>(liste: T[], konu: OrnekKonu) =>
  liste.filter((kayit) => payindaMi(kayit, konu));

function satirlari(istek: Istek, konu: OrnekKonu): object[] {
  const { bolum = '', s = '', q = '', uye = '' } = istek.alanlar;
  const aranan = q.toLocaleLowerCase('tr');
  switch (bolum) {
    case 'kitaplar':
      return payi(kitaplar(), konu).map((kitap) => kitapKaydi(istek, kitap));
    case 'yazarlar':
      return payi(yazarlar(), konu).map((yazar) => yazarKaydi(istek, yazar));
    case 'okurlar':
      return payi(okurlar(), konu)
        .filter(({ silinme }) => !silinme)
        .map((okur) => okurKaydi(istek, okur));
    case 'hikayeler':
      return payi(bulunanHikayeler(istek), konu).map((hikaye) => hikayeKaydi(istek, hikaye));
    default:
      return gonderiSecimi(istek, bolum, s, ({ id, konuId, turu, uyeId, yazi }) => {
        const yazan = okurBul(uyeId);
        // A post filed under the topic counts whatever its kind or language. Others can join
        // through the one in four share, except those of kind duvar.
        const konudaMi =
          konuId === konu.id || (turu !== 'duvar' && payindaMi({ id, dil: yazan?.dil }, konu));
        if (!konudaMi || (uye && yazan?.kadi !== uye)) return false;
        return yazi.toLocaleLowerCase('tr').includes(aranan);
      });
  }
}

function gecmisi(istek: Istek) {
  // Only the id is handed on, so a seo_adi in the request cannot match another topic. An empty
  // icerikId becomes 0, while topic ids start at 1.
  const konu = konuBul({ ...istek, alanlar: { id: istek.alanlar.icerikId ?? '' } });
  if (!konu) return [];
  // Sample topics have uyeId 0, so their creation is credited to reader 2. Topic 1 is dated one
  // day after 1700000000.
  const ilk = {
    konuId: konu.id,
    uyeId: konu.uyeId || 2,
    tarihsaat: 1_700_000_000 + konu.id * 86_400,
    aciklama: '',
    degisimler: { adi: konu.adi, resim: konu.resim },
  };
  // The log is newest first and the creation entry goes last, so the last position is what marks
  // an entry as the creation.
  return [...degisimler().filter(({ konuId }) => konuId === konu.id), ilk].map(
    ({ uyeId, degisimler: yeniler, ...kayit }, sira, hepsi) => {
      const okur = okurBul(uyeId);
      const { resim, ...digerleri } = yeniler;
      return {
        ...kayit,
        id: sira + 1,
        renderTuru: 'logItem',
        uye: okur && okurKaydi(istek, okur),
        islemTuru:
          sira === hepsi.length - 1
            ? dilde(istek, 'Oluşturma', 'Created', 'Yaradılma')
            : dilde(istek, 'Düzenleme', 'Edited', 'Redaktə'),
        degisimler: { ...digerleri, ...(resim && { resim: `${istek.adres}${resim}` }) },
      };
    },
  );
}

const konuOlustur = girisli((istek) => {
  const { uye, alanlar } = istek;
  const { id, adi = '', aciklama = '', kategorilerId = '' } = alanlar;
  const yeni = { adi, aciklama, kategoriler: kategorilerId.split(',').map(Number) };
  const eski = id ? konuBul({ ...istek, alanlar: { id } }) : undefined;
  // An id that finds nothing must stop here, or the request would go on and create a new topic.
  if (id && !eski) return bulunamadi;
  if (eski && !degistirebilirMi(uye, eski)) {
    const hataMesaji = dilde(
      istek,
      'Bu konuyu düzenleyemezsin.',
      'You may not edit this topic.',
      'Bu mövzunu redaktə edə bilməzsən.',
    );
    return { hata: 1, hataTuru: 'yetki', hataMesaji };
  }
  // Names clash by slug, so two spellings with one slug count as the same. The topic being edited
  // is skipped, so it can keep its name.
  if (konular().some((konu) => konu !== eski && konu.seo_adi === seoAdi(adi))) {
    const hataMesaji = dilde(
      istek,
      'Bu adda bir konu zaten var.',
      'There is a topic of that name already.',
      'Bu adda mövzu artıq var.',
    );
    return { hata: 1, hataTuru: 'ayniAd', hataMesaji };
  }
  if (eski) {
    // seo_adi is not among the changed fields, so links to the topic keep working after a new
    // name.
    Object.assign(eski, yeni);
    const degisim = { adi, aciklama };
    degisimler().unshift({
      konuId: eski.id,
      uyeId: uye.id,
      tarihsaat: simdi(),
      degisimler: degisim,
    });
    return { konu: konuKaydi(istek, eski) };
  }
  // The next id follows the highest, so the first topic added to the 12 samples gets 13. Its
  // nonzero uyeId keeps payindaMi from giving it sample records.
  const konu: OrnekKonu = {
    ...yeni,
    id: Math.max(...konular().map((biri) => biri.id)) + 1,
    seo_adi: seoAdi(adi),
    dil: uye.dil,
    simge: 'kitap',
    resim: '',
    uyeId: uye.id,
    uyeSayisi: 1,
    gundemSayisi: 0,
  };
  konular().push(konu);
  return { konu: konuKaydi(istek, konu) };
});

export const yollar: Yollar = {
  konu: (istek) => {
    const konu = konuBul(istek);
    if (!konu) {
      const hataMetni = dilde(
        istek,
        'Böyle bir konu yok.',
        'There is no such topic.',
        'Belə bir mövzu yoxdur.',
      );
      return { ...bulunamadi, hataMetni };
    }
    return { konu: konuKaydi(istek, konu), ...sayfala(satirlari(istek, konu), istek) };
  },
  'v2/konular/menuCek': (istek) => {
    const konu = konuBul(istek);
    // Visitors get 0 for all three; any member may see the history.
    const yetki = Number(!!konu && !!istek.uye && degistirebilirMi(istek.uye, konu));
    return { menu: { resimEkleme: yetki, duzenleme: yetki, gecmisiGorme: Number(!!istek.uye) } };
  },
  'v2/konular/resimKaldir': girisli((istek) => {
    const konu = konuBul(istek);
    if (!konu || !degistirebilirMi(istek.uye, konu)) return bulunamadi;
    konu.resim = '';
    return { tamam: 1 };
  }),
  'v2/konular/duzenleOncesi': girisli((istek) => {
    const konu = konuBul(istek);
    if (!konu) return bulunamadi;
    const { id, adi, aciklama, kategoriler } = konu;
    return { data: { id, adi, aciklama, kategorilerId: kategoriler.join(',') } };
  }),
  'v2/konular/kategoriler': (istek) => ({
    kategoriler: konuKategorileri.map(([, ...adlar], sira) => ({
      id: sira + 1,
      baslik: dilde(istek, ...adlar),
    })),
  }),
  konuOlustur,
  'v2/genel/loglar/liste': girisli((istek) => sayfala(gecmisi(istek), istek)),
  'v2/yonetim/konular/kgc': girisli(() => ({ isVar: 0 })),
  'v2/yonetim/konular/kg': girisli(() => ({})),
};
