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

type Bozuk = { yol: string; kayit: unknown };
const bozuklar = { number: 7, text: 'x', record: { a: 1 }, missing: undefined };

/** The record once for each of its fields, at any depth, and each wrong kind of value. */
function boz(kayit: unknown, yol: string): Bozuk[] {
  if (Array.isArray(kayit)) {
    return [
      { yol: `${yol}: an empty entry`, kayit: [null, ...kayit] },
      ...boz(kayit[0], `${yol}[0]`).map((b) => ({ ...b, kayit: [b.kayit] })),
    ];
  }
  if (!kayit || typeof kayit !== 'object') return [];
  return Object.entries(kayit).flatMap(([ad, ic]) => {
    const alan = `${yol}.${ad}`;
    const yeniler = Object.entries(bozuklar).filter(([, yeni]) => typeof yeni !== typeof ic);
    return [
      ...yeniler.map(([tur, yeni]) => ({ yol: `${alan}: ${tur}`, kayit: yeni })),
      ...boz(ic, alan),
    ].map((b) => ({ ...b, kayit: { ...kayit, [ad]: b.kayit } }));
  });
}

const Kutu = ({ yol, children }: { yol: string; children: ReactNode }) => (
  <section title={yol}>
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
    const { container } = await ekranda(
      boz(satir, tur).map(({ yol, kayit }) => (
        <Kutu key={yol} yol={yol}>
          <Satir item={kayit as ListeSatiri} />
        </Kutu>
      )),
    );
    kusurlar.push(...gorunenler(container));
    cleanup();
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
  for (const { yol, kayit } of boz(_sonuc, '')) {
    servis.cevap = { metin: JSON.stringify({ bilgi: 1, _sonuc: kayit }) };
    const { container } = await ekranda(
      <Kutu yol={yol}>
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
