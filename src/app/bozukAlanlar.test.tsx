import { act, cleanup } from '@testing-library/react';
import type { ReactNode } from 'react';
import { yollar as hesap } from '../../service/app/hesap';
import { yollar as kitaplar } from '../../service/books/genelBakis';
import { yollar as konular } from '../../service/feed/konuYollari';
import type { Istek, Yollar } from '../../service/istek';
import { yollar as yorumlar } from '../../service/posts/yorumYollari';
import { okurlar } from '../../service/readers/okurlar';
import { yollar as okurYollari } from '../../service/readers/okurlarYollari';
import { getRenderTuru } from '../api/getRenderTuru';
import type { Gonderi } from '../api/kayit/gonderi';
import type { Yorum as YorumKaydi } from '../api/kayit/yorum';
import { sahteServis } from '../api/testIstekleri';
import { cokmeBildirici } from '../device/cokmeBildirici';
import { Yorum } from '../features/posts/comments/Yorum';
import type { ListeSatiri } from '../lists/listeTurleri';
import { useListeRenderItem } from '../lists/useListeRenderItem';
import { DrawerIc } from '../nav/drawer/DrawerIc';
import { DrawerOkurKutusu } from '../nav/drawer/DrawerOkurKutusu';
import { sessionManager } from '../state/sessionManager';
import { useUyeBilgileri } from '../state/useUyeBilgileri';
import { HataSiniri } from '../ui/HataSiniri';
import { ekranda } from '../ui/testEkrani';
import { kartlariKaydet } from './kartlariKaydet';
import { UyeBilgileriYoklayici } from './UyeBilgileriYoklayici';

/** A field, the names on the way to it, and what stands in it now. */
type Bozukluk = { yol: string[]; tur: string; deger: unknown };
const bozuklar = { number: 7, text: 'x', record: { a: 1 }, missing: undefined };

/** Every field at any depth, once for each wrong kind of value. Of a list the first entry speaks for all. */
function bozukluklar(kayit: unknown, yol: string[] = []): Bozukluk[] {
  if (!kayit || typeof kayit !== 'object') return [];
  const alanlar = Array.isArray(kayit) ? kayit.slice(0, 1) : kayit;
  return Object.entries(alanlar).flatMap(([ad, ic]) => [
    ...Object.entries(bozuklar)
      .filter(([, deger]) => typeof deger !== typeof ic)
      .map(([tur, deger]) => ({ yol: [...yol, ad], tur, deger })),
    ...bozukluklar(ic, [...yol, ad]),
  ]);
}

function boz(kayit: unknown, [ad = '', ...kalan]: string[], deger: unknown): unknown {
  if (!kayit || typeof kayit !== 'object') return kayit;
  const yeni: object = Array.isArray(kayit) ? [...kayit] : { ...kayit };
  const eski = (kayit as Record<string, unknown>)[ad];
  return Object.assign(yeni, { [ad]: kalan.length ? boz(eski, kalan, deger) : deger });
}

const BIRLIKTE = 8;

/** Copies of the record with a few fields spoilt in each, far from each other: what hides one seldom hides the next. */
function bozukKopyalar(ad: string, kayit: unknown) {
  const hepsi = bozukluklar(kayit);
  const sayi = Math.ceil(hepsi.length / BIRLIKTE);
  return Array.from({ length: sayi }, (_, sira) => {
    const secilenler = hepsi.filter((_b, i) => i % sayi === sira);
    return {
      ad: `${ad} with ${secilenler.map(({ yol, tur }) => `${yol.join('.')} ${tur}`).join(', ')}`,
      kayit: secilenler.reduce((eski, { yol, deger }) => boz(eski, yol, deger), kayit),
    };
  });
}

const Kutu = ({ ad, children }: { ad: string; children: ReactNode }) => (
  <section title={ad}>
    <HataSiniri Yerine={() => 'FAILED'}>{children}</HataSiniri>
  </section>
);

/** What a reader would see of the spoilt fields in the drawn boxes. */
function gorunenler(kap: HTMLElement): string[] {
  return [...kap.querySelectorAll('section')].flatMap(({ title, textContent }) => {
    const kusur = /FAILED|NaN|undefined|null|\[object/.exec(textContent ?? '');
    return kusur ? [`${title} shows ${kusur[0]}`] : [];
  });
}

const istek: Istek = { alanlar: {}, dosyalar: [], adres: 'http://servis', uye: okurlar()[0] };
const cevapla = (yollar: Yollar, yol: string, alanlar = {}) =>
  yollar[yol]?.({ ...istek, alanlar }) as Record<string, unknown>;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(cokmeBildirici, 'bildir').mockReturnValue(undefined);
});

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
          turler.set(`${getRenderTuru(satir)} ${satir.turu ?? ''}`, satir);
        }
      }
    }
  }
  const kusurlar: string[] = [];
  for (const [tur, satir] of turler) {
    const t = Date.now();
    const { container } = await ekranda(
      bozukKopyalar(tur, satir).map(({ ad, kayit }) => (
        <Kutu key={ad} ad={ad}>
          <Satir item={kayit as ListeSatiri} />
        </Kutu>
      )),
    );
    kusurlar.push(...gorunenler(container));
    cleanup();
    process.stderr.write(`${tur} ${Date.now() - t}\n`);
  }
  expect(kusurlar).toEqual([]);
});

test('no spoilt field of a comment shows', async () => {
  const { gonderiler, gonderi } = cevapla(yorumlar, 'gonderi', { islemid: '2', sirala: '2' }) as {
    gonderiler: YorumKaydi[];
    gonderi: Gonderi;
  };
  const { container } = await ekranda(
    boz(gonderiler[1], 'yorum').map(({ yol, kayit }) => (
      <Kutu key={yol} yol={yol}>
        <Yorum yorum={kayit as YorumKaydi} gonderi={gonderi} gonderiUyeId={gonderi.uye?.id} />
      </Kutu>
    )),
  );
  expect(container.querySelectorAll('section').length).toBeGreaterThan(100);
  expect(gorunenler(container)).toEqual([]);
});

const Menu = () => (
  <>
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
  const kusurlar: string[] = [];
  for (const { ad, kayit } of bozukKopyalar('', _sonuc)) {
    servis.cevap = { metin: JSON.stringify({ bilgi: 1, _sonuc: kayit }) };
    const { container } = await ekranda(
      <Kutu ad={ad}>
        <UyeBilgileriYoklayici />
        <Menu />
      </Kutu>,
    );
    // The request cache tells its views one tick after a reply.
    await act(() => new Promise((gecti) => setTimeout(gecti, 5)));
    kusurlar.push(...gorunenler(container));
    cleanup();
  }
  expect(kusurlar).toEqual([]);
});
