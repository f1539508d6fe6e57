import { yollar as hesap } from '../../service/app/hesap';
import { yollar as kitaplar } from '../../service/books/genelBakis';
import { yollar as konular } from '../../service/feed/konuYollari';
import type { Istek, Yollar } from '../../service/istek';
import { yollar as yorumlar } from '../../service/posts/yorumYollari';
import { okurlar } from '../../service/readers/okurlar';
import { yollar as okurYollari } from '../../service/readers/okurlarYollari';
import { getRenderTuru } from '../api/getRenderTuru';
import { sahteServis } from '../api/testIstekleri';
import { Yorum } from '../features/posts/comments/Yorum';
import type { ListeSatiri } from '../lists/listeTurleri';
import { useListeRenderItem } from '../lists/useListeRenderItem';
import { DrawerIc } from '../nav/drawer/DrawerIc';
import { DrawerOkurKutusu } from '../nav/drawer/DrawerOkurKutusu';
import type { Gonderi } from '../records/gonderi';
import type { Yorum as YorumKaydi } from '../records/yorum';
import { sessionManager } from '../state/sessionManager';
import { useUyeBilgileri } from '../state/useUyeBilgileri';
import { bozukKopyalar, bozukKusurlari, gorunenKusurlar } from '../ui/testBozukluklari';
import { kartlariKaydet } from './kartlariKaydet';
import { UyeBilgileriYoklayici } from './UyeBilgileriYoklayici';

const istek: Istek = { alanlar: {}, dosyalar: [], adres: 'http://servis', uye: okurlar()[0] };
const cevapla = (yollar: Yollar, yol: string, alanlar = {}) =>
  yollar[yol]?.({ ...istek, alanlar }) as Record<string, unknown>;

function Satir({ item }: { item: ListeSatiri }) {
  const ciz = useListeRenderItem();
  const turu = getRenderTuru(item);
  return ciz({ item, index: 0, turu, isOnEkran: false, isOnEkranaYakin: false });
}

test('no spoilt field of a row shows', async () => {
  kartlariKaydet();
  const turler = new Map<string, ListeSatiri>();
  for (const yollar of [kitaplar, konular, okurYollari]) {
    for (const yol of Object.keys(yollar).filter((ad) => /genel-bakis|liste/.test(ad))) {
      for (const sayfa of ['1', '2', '3', '4', '5']) {
        const { gonderiler } = cevapla(yollar, yol, { sayfa }) as { gonderiler: ListeSatiri[] };
        for (const satir of gonderiler) {
          const ekler = Object.keys(satir.alt ?? {});
          turler.set([getRenderTuru(satir), satir.turu, ...ekler].join(' '), satir);
        }
      }
    }
  }
  for (const [tur, satir] of turler) {
    expect(await bozukKusurlari(tur, satir, (item) => <Satir item={item} />)).toEqual([]);
  }
});

test('no spoilt field of a comment shows', async () => {
  const { gonderiler, gonderi } = cevapla(yorumlar, 'gonderi', { islemid: '2', sirala: '2' }) as {
    gonderiler: YorumKaydi[];
    gonderi: Gonderi;
  };
  const kusurlar = await bozukKusurlari('yorum', gonderiler[1] as YorumKaydi, (yorum) => (
    <Yorum yorum={yorum} gonderi={gonderi} gonderiUyeId={gonderi.uye?.id} />
  ));
  expect(kusurlar).toEqual([]);
});

const Menu = () => (
  <>
    <UyeBilgileriYoklayici />
    <DrawerOkurKutusu uyeBilgileri={useUyeBilgileri()} setHiddenVisible={() => {}} />
    <DrawerIc closeDrawer={() => {}} />
  </>
);

test('no spoilt field of the member or of the account menu shows in the drawer', async () => {
  await sessionManager.initialize();
  const servis = sahteServis();
  const _sonuc = {
    ...cevapla(hesap, 'v2/hesap/uye-bilgileri'),
    ...cevapla(hesap, 'v2/hesap/menu'),
  };
  for (const [ad, bozuk] of bozukKopyalar('', _sonuc)) {
    servis.cevap = { metin: JSON.stringify({ bilgi: 1, _sonuc: bozuk }) };
    // The request cache tells its views one tick after a reply.
    expect(await gorunenKusurlar([[ad, <Menu key={ad} />]], 5)).toEqual([]);
  }
});
