/*
 * Draws components from replies with spoilt fields and expects no flaw to show. The replies come
 * from the service's own handlers, called directly in this process, while the requests that drawn
 * components send go to a fake service. Rows of lists, heads of pages, a post with its comment and
 * components that fetch for themselves are each covered by a test of their own. The helpers return
 * a list of the flaws they found, so an empty list is a pass.
 */
import type { ReactNode } from 'react';
import type { Istek } from '../../service/istek';
import { ozellikleriTopla } from '../../service/ozellikler';
import { okurlar } from '../../service/readers/okurlar';
import { getRenderTuru } from '../api/getRenderTuru';
import { sahteServis } from '../api/testIstekleri';
import { Sayilar } from '../features/books/author/Sayilar';
import { useYazarRenderItem } from '../features/books/author/useYazarRenderItem';
import { YazarUst } from '../features/books/author/YazarUst';
import { KitapUst } from '../features/books/page/header/KitapUst';
import { KitapSayilar } from '../features/books/page/stats/KitapSayilar';
import { useKitapRenderItem } from '../features/books/page/useKitapRenderItem';
import { KonuKategoriSec } from '../features/feed/topics/KonuKategoriSec';
import { KonuProfilUst } from '../features/feed/topics/KonuProfilUst';
import { HedefGenelBakisIc } from '../features/goals/goal/HedefGenelBakisIc';
import { Yorum } from '../features/posts/comments/Yorum';
import { YorumDetayHeader } from '../features/posts/comments/YorumDetayHeader';
import { OkurUst } from '../features/readers/profile/header/OkurUst';
import type { ProfilOkuru } from '../features/readers/profile/profilOkuru';
import { useOkurRenderItem } from '../features/readers/useOkurRenderItem';
import { GeriBildirimSayfasi } from '../features/settings/help/GeriBildirimSayfasi';
import { HikayeItem } from '../features/stories/HikayeItem';
import { HikayeBolumProfilBaslik } from '../features/stories/read/HikayeBolumProfilBaslik';
import { HikayeBolumProfilStats } from '../features/stories/read/HikayeBolumProfilStats';
import { HikayeProfilHakkinda } from '../features/stories/read/HikayeProfilHakkinda';
import { InputKonuField } from '../forms/topic/InputKonuField';
import type { ListeRenderItem, ListeSatiri } from '../lists/listeTurleri';
import { useListeRenderItem } from '../lists/useListeRenderItem';
import { DrawerIc } from '../nav/drawer/DrawerIc';
import { DrawerOkurKutusu } from '../nav/drawer/DrawerOkurKutusu';
import type { Gonderi } from '../records/gonderi';
import type { Hikaye, HikayeBolum } from '../records/hikaye';
import type { Kitap } from '../records/kitap';
import type { Konu } from '../records/konu';
import type { Yazar } from '../records/yazar';
import type { Yorum as YorumKaydi } from '../records/yorum';
import { sessionManager } from '../state/sessionManager';
import { useUyeBilgileri } from '../state/useUyeBilgileri';
import { bozukKopyalar, bozukKusurlari, gorunenKusurlar } from '../ui/testBozukluklari';
import { kartlariKaydet } from './kartlariKaydet';
import { UyeBilgileriYoklayici } from './UyeBilgileriYoklayici';

type Kayitlar = Record<string, Record<string, never>>;
const { yollar, basla } = ozellikleriTopla();
/**
 * Each call is made in the name of the first reader that the service knows; only the fields differ
 * between calls.
 */
const istek: Istek = { alanlar: {}, dosyalar: [], adres: 'http://servis', uye: okurlar()[0] };
/**
 * The fields of _sonuc are lifted to the top level and win over equal names there, so a book under
 * _sonuc.kitap is read as cevap.kitap. A path without a handler gives an empty record.
 */
async function cevapla(yol: string, alanlar = {}) {
  const cevap = await yollar[yol]?.({ ...istek, alanlar });
  return { ...cevap, ...(cevap?._sonuc as object) } as Kayitlar;
}

beforeAll(() => {
  // The service is started and the cards are registered before any test, because the handlers and
  // the rows are used by all of them.
  basla();
  kartlariKaydet();
});

/** Draws a row as the page does whose reply it stood in. */
const satirCizerler = {
  liste: () => useListeRenderItem(),
  // The row renderers of these three pages also need the record of the page, taken from the same
  // reply as the row.
  kitapCek: ({ kitap }: Kayitlar) => useKitapRenderItem(kitap ?? {}, 'genel-bakis'),
  yazarCekV2: ({ yazar }: Kayitlar) => useYazarRenderItem(yazar ?? {}),
  okurCekV2: ({ okur }: Kayitlar) => useOkurRenderItem({ okur: okur as never }),
};
type Sayfa = keyof typeof satirCizerler;

/**
 * The renderers come from hooks, so each row is drawn inside a component. A mounted Satir must
 * keep its sayfa, since another one would call other hooks.
 */
function Satir({ item, sayfa, cevap }: { item: ListeSatiri; sayfa: Sayfa; cevap: Kayitlar }) {
  const ciz = satirCizerler[sayfa](cevap) as ListeRenderItem;
  const turu = getRenderTuru(item);
  return ciz({ item, index: 0, turu, isOnEkran: false, isOnEkranaYakin: false });
}

/**
 * Paths whose names speak of a change are left out, because calling them could alter the records
 * that later calls read. Most words match anywhere and in either case, so gunlukKullanimEkle is
 * skipped, while ver, et and al count only at the end of a name.
 */
const degistirenler = /sil|ekle|kaydet|duzenle|yukle|gonder|ver$|et$|al$|ayarla|kaldir/i;
/**
 * Each path is asked once per section. A path that ignores the section yields the same rows again,
 * and these fall together under one key.
 */
const bolumler = [
  'genel-bakis',
  'okurlar',
  'baskilar',
  'fiyatlar',
  'incelemeler',
  'alintilar',
  'iletiler',
  'hikayeler',
  'videolar',
  'istatistikler',
];

test('no spoilt field of a row shows, whatever list it stands in', async () => {
  // Requests that the rows send while they are drawn get an empty reply.
  sahteServis().cevap = {};
  const satirlar = new Map<string, [item: ListeSatiri, sayfa: Sayfa, cevap: Kayitlar]>();
  for (const yol of Object.keys(yollar).filter((ad) => !degistirenler.test(ad))) {
    // A path with a renderer of its own is drawn as that page, and any other as a plain list.
    const sayfa = yol in satirCizerler ? (yol as Sayfa) : 'liste';
    for (const bolum of bolumler) {
      // The reader page is asked for by name, the others by number.
      const id = sayfa === 'okurCekV2' ? 'mehmet' : '4';
      const cevap = await cevapla(yol, { id, bolum, kadi: 'ayse', islemid: '2', turu: 'yorumlar' });
      // Only fields that hold a list are taken, and their rows are joined into one.
      for (const satir of Object.values(cevap).filter(Array.isArray).flat()) {
        const turu = getRenderTuru(satir);
        if (turu === 'tanimsiz') continue;
        // The key joins the page, the render kind, the row's own kind and the names of its
        // sub-records. Two rows of one kind with different sub-records are therefore checked
        // apart, and equal ones are merged.
        const ad = [sayfa, turu, satir.turu, ...Object.keys(satir.alt ?? {})].join(' ');
        // Some rows of a kind have fields that others lack.
        satirlar.set(ad, [{ ...satirlar.get(ad)?.[0], ...satir }, sayfa, cevap]);
      }
    }
  }
  // This keeps the test from passing on an almost empty collection, for instance when the handlers
  // return no rows.
  expect(satirlar.size).toBeGreaterThan(50);
  for (const [ad, [satir, sayfa, cevap]] of satirlar) {
    // The row is drawn with the reply that its key was last seen in, so the page's record fits it.
    const ciz = (item: ListeSatiri) => <Satir item={item} sayfa={sayfa} cevap={cevap} />;
    expect(await bozukKusurlari(ad, satir, ciz)).toEqual([]);
  }
});

/**
 * With never as the parameter type, each entry can name the record type its own drawing takes.
 */
type Bas = [yol: string, id: string, alan: string, ciz: (kayit: never) => ReactNode];
const bos = () => {};
const baslar: Bas[] = [
  [
    'kitapCek',
    '4',
    'kitap',
    (kitap: Kitap) => [
      <KitapUst key={1} kitap={kitap} loading={false} />,
      <KitapSayilar key={2} kitap={kitap} />,
    ],
  ],
  [
    'yazarCekV2',
    '4',
    'yazar',
    (yazar: Yazar) => [
      <YazarUst key={1} yazar={yazar} loading={false} />,
      <Sayilar key={2} yazar={yazar} loading={false} />,
    ],
  ],
  [
    'okurCekV2',
    'mehmet',
    'okur',
    (okur: ProfilOkuru) => (
      <OkurUst
        okur={okur}
        loading={false}
        tamMi
        engelDurumu={false}
        isHesapSekmesi={false}
        nativeKapakStyle={{}}
        onKonuChanged={bos}
      />
    ),
  ],
  ['konu', '1', 'konu', (konu: Konu) => <KonuProfilUst konu={konu} loading={false} />],
  [
    'v2/hikayeler/profil',
    '1',
    'profilItem',
    (hikaye: Hikaye) => [
      <HikayeItem key={1} item={hikaye} uxTuru="hikayeProfil" />,
      <HikayeProfilHakkinda key={2} item={hikaye} />,
    ],
  ],
  [
    'v2/hikayeler/bolumler/profil',
    '1',
    'profilItem',
    (bolum: HikayeBolum) => [
      <HikayeBolumProfilBaslik key={1} item={bolum} />,
      <HikayeBolumProfilStats key={2} profilItem={bolum} />,
    ],
  ],
];

test.each(baslar)('no spoilt field shows in the head of a page: %s', async (yol, id, alan, ciz) => {
  sahteServis().cevap = {};
  // The third entry of the tuple names the field of the reply that holds the record.
  const kayit = (await cevapla(yol, { id }))[alan];
  // Without a record there would be nothing to spoil, and the check below could pass for no
  // reason.
  expect(kayit).toBeTruthy();
  expect(await bozukKusurlari(alan, kayit as never, ciz)).toEqual([]);
});

test('no spoilt field of a post or of a comment shows above its replies', async () => {
  const { gonderiler, gonderi } = await cevapla('gonderi', { islemid: '2', sirala: '2' });
  // The post and one of its replies go into a single record, so the fields of both are spoilt in
  // one run. The comment is the second entry of gonderiler.
  const kayit = {
    gonderi: gonderi as object as Gonderi,
    yorum: gonderiler?.[1] as unknown as YorumKaydi,
  };
  // Both components need the post and the comment, so nothing is drawn when either of them is
  // empty.
  const kusurlar = await bozukKusurlari(
    '',
    kayit,
    ({ gonderi: g, yorum }) =>
      yorum &&
      g && [
        <YorumDetayHeader key={1} gonderi={g} yorum={yorum} onPressYanitla={() => bos} />,
        <Yorum key={2} yorum={yorum} gonderi={g} gonderiUyeId={g.uye?.id} />,
      ],
  );
  expect(kusurlar).toEqual([]);
});

/**
 * The poller is mounted too, because the member that useUyeBilgileri reads reaches the shared
 * state through it.
 */
const Menu = () => (
  <>
    <UyeBilgileriYoklayici />
    <DrawerOkurKutusu uyeBilgileri={useUyeBilgileri()} setHiddenVisible={bos} />
    <DrawerIc closeDrawer={bos} />
  </>
);

/**
 * Each entry names the paths that its component reads and a function that draws it without props.
 */
const cekenler: [ad: string, yollar: string[], Gorunum: () => ReactNode][] = [
  ['the drawer', ['v2/hesap/uye-bilgileri', 'v2/hesap/menu'], Menu],
  ['the topic of a post', ['konularV2'], () => <InputKonuField />],
  [
    'the categories of a topic',
    ['v2/konular/kategoriler'],
    () => <KonuKategoriSec initialValue="" onChange={bos} />,
  ],
  ['the years of the goals', ['okuma-hedefleri/seneler'], () => <HedefGenelBakisIc />],
  [
    'the questions about the app',
    ['v2/genel/geriBildirimler/formCek'],
    () => <GeriBildirimSayfasi />,
  ],
];

test.each(cekenler)('no spoilt field shows in %s', async (_ad, yollari, Gorunum) => {
  await sessionManager.initialize();
  const servis = sahteServis();
  // The replies are merged below into one object, since the fake service has a single answer for
  // whatever the component asks. The menu, for example, finds the fields of both its paths in it.
  const cevaplar = await Promise.all(yollari.map((yol) => cevapla(yol)));
  for (const [ad, bozuk] of bozukKopyalar<object>('', Object.assign({}, ...cevaplar))) {
    // The spoilt fields stand both at the top level and under _sonuc, so a component finds them in
    // either place. As the reply is JSON text, a field that is undefined is missing from it.
    servis.cevap = { metin: JSON.stringify({ bilgi: 1, ...bozuk, _sonuc: bozuk }) };
    // The request cache tells its views one tick after a reply.
    expect(await gorunenKusurlar([[ad, <Gorunum key={ad} />]], 5)).toEqual([]);
  }
});
