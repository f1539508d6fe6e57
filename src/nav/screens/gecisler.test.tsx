/*
 * Runs the real navigators with small mock screens and checks which pages are open after a series
 * of link presses. The mock screens publish their hooks' results in module variables, and the
 * tests call those to press links, end screens and answer questions. The open pages are read from
 * the navigation state, while visible text shows what a page received. Each test starts with a
 * fresh render on the feed, but the module variables carry over from one test to the next.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ComponentType, type ReactNode, use } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { QueryProvider } from '../../api/QueryProvider';
import { sahteServis } from '../../api/testIstekleri';
import { RouterNativeBase } from '../../app/RouterNativeBase';
import { UstContextProviders } from '../../app/UstContextProviders';
import { GuvenliAlan } from '../../device/screen/GuvenliAlan';
import { ekranYolu, kokNavigasyonRef } from '../../links/page/kokNavigasyon';
import { sayfaBox } from '../../links/page/sayfaBox';
import { useEkraniBitir } from '../../links/page/useEkraniBitir';
import { useGeriDurdur } from '../../links/page/useGeriDurdur';
import { useGetNavParam } from '../../links/page/useGetNavParam';
import { useGetParamsV2 } from '../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../links/page/useGetRouterCache';
import { useListeTabGetItem } from '../../links/page/useListeTabGetItem';
import { type LinkYap, useLinkDynamic } from '../../links/useLinkDynamic';
import { useLinkModal } from '../../links/useLinkModal';
import { EkleAltindaContext } from '../../lists/EkleAltindaContext';
import type { AlertModalIstegi } from '../../state/message/alert';
import { sessionManager } from '../../state/sessionManager';
import { store } from '../../state/store';
import { useDrawerSwipeDisabled } from '../../ui/tabs/DrawerSwipeProvider';
import { ListeTab } from '../../ui/tabs/ListeTab';

/**
 * Assigned while mock screens render, so a test may use one only after the screen that sets it was
 * drawn.
 */
let mockLink: LinkYap;
let mockSabit: ReturnType<typeof useLinkModal>;
let mockBitir: ReturnType<typeof useEkraniBitir>;
let mockSoru: AlertModalIstegi | undefined;
let mockKaydirmaKapali: boolean;
let mockEkleAltinda: boolean;

/**
 * Also stands in for every page that mockEkranlar lacks. The last one to render owns mockLink and
 * mockEkleAltinda.
 */
const MockAkis = () => {
  mockLink = useLinkDynamic();
  mockSabit = useLinkModal(false);
  mockEkleAltinda = use(EkleAltindaContext);
  return <Text>akış</Text>;
};
/**
 * Writes 'herkes' when no reader is given, so that a dropped param shows in the text.
 */
const MockKonu = () => {
  const { bolum, uye } = useGetParamsV2<{ bolum: string; uye: string }>('konu/[seo_adi]');
  return <Text>{`konu: ${bolum} ${uye ?? 'herkes'}`}</Text>;
};
const MockOkur = () => (
  <Text>okur: {useGetRouterCache<{ okur: { adi: string } }>('[id]')?.okur?.adi ?? 'yok'}</Text>
);
/**
 * Shows the comment and the prepared reply apart, since the first may outlive the second.
 */
const MockYorum = () => {
  const devir = useGetRouterCache<{ yorum: string; yanitYazText: string }>('yorum/[id]');
  return <Text>{`${devir?.yorum}: ${devir?.yanitYazText ?? 'boş'}`}</Text>;
};
/**
 * Holds back every attempt to leave, as a form with unsaved changes would.
 */
const MockTaslak = () => {
  useGeriDurdur(true);
  return <Text>taslak</Text>;
};

/**
 * Hands its ending function to the test, which can still call it when this screen is covered or
 * gone.
 */
const MockIslem = () => {
  mockBitir = useEkraniBitir();
  return <Text>işlem</Text>;
};

/**
 * With no 'tur' the text ends in a space, which the text queries trim: 'sekme: takip' matches only
 * when the param is empty.
 */
const MockSekme = () => (
  <Text>
    sekme: {useListeTabGetItem().tabSeo} {useGetNavParam()('tur', '')}
  </Text>
);
const mockTakipSekmeleri = ['takip', 'takipcileri', 'oneriler'].map((seo) => ({
  seo,
  baslik: seo,
  Tab: MockSekme,
}));
const MockTakip = () => <ListeTab tabs={mockTakipSekmeleri} noUstMenu />;

/**
 * Stays false once a retry test has run, so each of those tests sets it to true first.
 */
let mockBozukMu = true;
const MockBozuk = () => {
  if (mockBozukMu) throw new Error('bozuk');
  return <Text>sağlam</Text>;
};
const MockBozukSekmeli = () => (
  <ListeTab tabs={[{ seo: 'bozuk', baslik: 'Başlık', Tab: MockBozuk }]} baslik="Sekmeler" />
);

/**
 * The map is read when a screen is asked for, not when the mock is set up. Pages left out, such as
 * 'kitap/[idSeo]', draw MockAkis and so keep mockLink usable.
 */
const mockEkranlar = new Map<string, ComponentType>([
  ['[id]', MockOkur],
  ['yorum/[id]', MockYorum],
  ['konu/[seo_adi]', MockKonu],
  ['ileti-paylas', MockTaslak],
  ['[id]/takip', MockTakip],
  ['IstekCozumle', MockIslem],
  ['videolarim', MockBozuk],
  ['konular/olustur', MockBozuk],
  ['hikayeler', MockBozukSekmeli],
]);

jest.mock('./ekranlar', () => ({
  ekranBul: (ad: string) => () => mockEkranlar.get(ad) ?? MockAkis,
}));
// Catches the question instead of showing it. A test answers yes by calling onTamam, and a newer
// question replaces the one held here.
jest.mock('../../state/message/useSetAlertModal', () => ({
  useSetAlertModal: () => (soru: AlertModalIstegi) => {
    mockSoru = soru;
  },
}));
/**
 * A function declaration, because jest.mock is hoisted above the imports and its factory may read
 * this name before the constants of the file have their values.
 */
function MockCekmece({ children }: { children: ReactNode }) {
  mockKaydirmaKapali = useDrawerSwipeDisabled();
  return children;
}
jest.mock('../drawer/NativeAkisDrawer', () => ({ NativeAkisDrawer: MockCekmece }));
let mockSekmelerBozuk = false;
/**
 * Drawn inside the tab bar, so throwing here breaks the bar and not a page.
 */
function MockYeniGonderi() {
  if (mockSekmelerBozuk) throw new Error('bozuk');
  return null;
}
jest.mock('../tabs/AltTabEkle', () => ({ AltTabEkle: MockYeniGonderi }));

/**
 * The async act lets the navigation and the renders it causes settle before the next step reads
 * them.
 */
const bas = (...link: Parameters<LinkYap>) => act(async () => mockLink(...link).onPress());
const geri = () => act(async () => kokNavigasyonRef.goBack());
/**
 * Pages below the front one can stay mounted under display: none, so finding a text doesn't prove
 * that it is seen. One match without such an ancestor is enough; no match at all rejects after the
 * wait.
 */
const gorunur = async (yazi: string | RegExp) => {
  const bulunanlar = await screen.findAllByText(yazi);
  return bulunanlar.some((oge) => !oge.closest('[style*="display: none"]'));
};

beforeEach(async () => {
  // A link that leads outside must not reach the real window.open.
  jest.spyOn(window, 'open').mockReturnValue(null);
  sahteServis();
  await sessionManager.initialize();
  render(
    <GuvenliAlan>
      <Provider store={store}>
        <UstContextProviders tema="gunduz" dil="tr">
          <QueryProvider currentDid={1}>
            <RouterNativeBase />
          </QueryProvider>
        </UstContextProviders>
      </Provider>
    </GuvenliAlan>,
  );
  // MockAkis has rendered by now, so mockLink and mockSabit are set before a test begins.
  await screen.findByText('akış');
});

type Rota = { name: string; params?: object; state?: { index?: number; routes: Rota[] } };
/**
 * The empty key only fills the type; a key on the route itself overrides it through the spread.
 */
const yollar = (rotalar: Rota[] = []) =>
  rotalar.map((rota) => ekranYolu({ key: '', ...rota })).join(' > ');

/** The open pages of the tab in front, then the modals over it. */
function acikSayfalar() {
  // The first root route holds the tabs, and the routes after it are the modals.
  const [kok, ...modallar] = (kokNavigasyonRef.getRootState()?.routes ?? []) as Rota[];
  const sekmeler = kok?.state;
  // A tab without a state of its own yields undefined, which yollar turns into an empty string.
  const yigin = sekmeler?.routes[sekmeler.index ?? 0]?.state?.routes;
  // An empty part is dropped with its separator: one modal over two pages gives 'akis > kitap/b--2
  // | kitap/a--1/hakkinda', without it only 'akis > kitap/b--2'.
  return [yollar(yigin), yollar(modallar)].filter(Boolean).join(' | ');
}

type Link = Parameters<LinkYap>;
const kitapA: Link = ['kitap/[idSeo]', { idSeo: 'a--1' }];
const kitapB: Link = ['kitap/[idSeo]', { idSeo: 'b--2' }];
/**
 * A section of the same book as kitapA, while hakkinda below is a page that opens as a modal.
 */
const bolum: Link = ['kitap/[idSeo]/[bolum]', { idSeo: 'a--1', bolum: 'incelemeler' }];
const hakkinda: Link = ['kitap/[idSeo]/hakkinda', { idSeo: 'a--1' }];
const takip = (sayfa: 'takip' | 'takipcileri' | 'oneriler', id: string): Link => [
  `[id]/${sayfa}`,
  { id },
];

/**
 * The links are pressed in order and the last column is what must be open afterwards. Compare two
 * rows: with book b in front, a section of book a opens a third page although a lies lower in the
 * stack. A top tab of 'ayse' under kitapA instead closes kitapA and returns to its host. The host
 * keeps the name it was opened with, so 'akis > ayse/takip' is expected even when 'oneriler' was
 * asked for.
 */
const durumlar: [durum: string, linkler: Link[], acik: string][] = [
  ['a double tap opens one page', [kitapA, kitapA], 'akis > kitap/a--1'],
  [
    'unless a second copy is wanted',
    [kitapA, ['kitap/[idSeo]', { idSeo: 'a--1' }, null, { nativeForcePush: true }]],
    'akis > kitap/a--1 > kitap/a--1',
  ],
  ['a section of the open page changes that page', [kitapA, bolum], 'akis > kitap/a--1'],
  [
    'another book is another page',
    [kitapA, kitapB, bolum],
    'akis > kitap/a--1 > kitap/b--2 > kitap/a--1',
  ],
  [
    'a modal lies over the page',
    [kitapB, hakkinda, ['konular/olustur']],
    'akis > kitap/b--2 | kitap/a--1/hakkinda > konular/olustur',
  ],
  ['a page closes all modals', [hakkinda, ['konular/olustur'], kitapB], 'akis > kitap/b--2'],
  [
    'a page under a modal comes again',
    [kitapB, hakkinda, kitapB],
    'akis > kitap/b--2 > kitap/b--2',
  ],
  [
    'the chapter editor gives its place to the next',
    [
      ['hikayeler/bolumler/ekle', { id: 1 }],
      ['hikayeler/bolumler/ekle', { id: 2 }],
    ],
    'akis | hikayeler/bolumler/ekle',
  ],
  ['a redirect leads on', [['videolar']], 'akis > video'],
  [
    'a page opens in a tab that was never shown',
    [['arama', { q: '' }, null, { nativeForceAltTab: 'KonuUst' }]],
    'konular > arama',
  ],
  [
    'a top tab opens on its host',
    [takip('takip', 'ayse'), takip('takipcileri', 'ayse')],
    'akis > ayse/takip',
  ],
  [
    'a top tab of another reader opens another host',
    [takip('takip', 'ayse'), takip('takipcileri', 'can')],
    'akis > ayse/takip > can/takip',
  ],
  [
    'a top tab goes back to its host',
    [takip('takip', 'ayse'), kitapA, takip('oneriler', 'ayse')],
    'akis > ayse/takip',
  ],
  ['a page that only the site has opens outside', [['ayarlar']], 'akis'],
];
test.each(durumlar)('%s', async (_durum, linkler, acik) => {
  for (const link of linkler) await bas(...link);
  expect(acikSayfalar()).toBe(acik);
});

// All three pages draw MockAkis, which records the context value. The post gives false, the book
// true, and the modal false again.
test('only the pages under the button for a new post leave room for it', async () => {
  const altinda = [mockEkleAltinda];
  for (const link of [['gonderi/[id]', { id: 5 }], kitapA, hakkinda] as Link[]) {
    await bas(...link);
    altinda.push(mockEkleAltinda);
  }
  expect(altinda).toEqual([true, false, true, false]);
});

const okur: Link = ['[id]', { id: 'can' }];
/**
 * Opens in another tab, which leaves the screen to be ended behind it.
 */
const gonderi: Link = ['gonderi/[id]', { id: 5 }, null, { nativeForceAltTab: 'KonuUst' }];
/**
 * The reply asks to close two screens, itself and the one under it, and then to open kitapB. Only
 * a screen still in front may do all that. Covered by 'can' or by another tab, it just removes
 * itself, and kitapB isn't opened.
 */
const sonuclar: [durum: string, alttaki: Link | 'KitapEkle', sonraki: Link[], acik: string][] = [
  ['in front takes the page under it along', kitapA, [], 'akis > kitap/b--2'],
  ['leaves a half-filled form in place', 'KitapEkle', [], 'akis > KitapEkle > kitap/b--2'],
  ['behind another page only closes', kitapA, [okur], 'akis > kitap/a--1 > can'],
  ['behind another tab only closes', kitapA, [gonderi], 'konular > gonderi/5'],
];
test.each(sonuclar)('a screen that its reply ends %s', async (_durum, alttaki, sonraki, acik) => {
  // 'KitapEkle' is a bare name and not a link tuple, so it goes through mockSabit.
  if (alttaki === 'KitapEkle') await act(async () => void mockSabit({ href: alttaki }));
  else await bas(...alttaki);
  await act(async () => void mockSabit({ href: 'IstekCozumle' }));
  for (const link of sonraki) await bas(...link);
  await act(async () => mockBitir({ kapanan: 2, ac: () => mockLink(...kitapB).onPress() }));
  expect(acikSayfalar()).toBe(acik);
  // The query also finds hidden elements, so null means that the screen was removed and not merely
  // covered.
  expect(screen.queryByText('işlem')).toBeNull();
});

// mockBitir outlives its screen. Had it still counted two screens from the front, kitapA would be
// closed as well and kitapB opened.
test('a reply that comes after its screen was left opens and closes nothing', async () => {
  await bas(...kitapA);
  await act(async () => void mockSabit({ href: 'IstekCozumle' }));
  await geri();
  await act(async () => mockBitir({ kapanan: 2, ac: () => mockLink(...kitapB).onPress() }));
  expect(acikSayfalar()).toBe('akis > kitap/a--1');
});

test('a top tab knows its name, also when a link switched to it with params of its own', async () => {
  await bas(...takip('takip', 'ayse'));
  // The extra param 's' must not replace the tab's name when the open host switches to this tab.
  await bas('[id]/takipcileri', { id: 'ayse', s: 'yeni' });
  expect(await gorunur('sekme: takipcileri')).toBe(true);
  await bas('[id]/takip', { id: 'ayse' });
  expect(await gorunur('sekme: takip')).toBe(true);
});

/**
 * Marks the params as complete: what is left out is reset instead of kept.
 */
const adres = { paramlarTam: true };
// The link that changes only the section keeps 'can'. The same page as a full address falls back
// to 'gonderiler' and 'herkes', because neither is named.
test('an address names all that its page shows, a link only what it changes', async () => {
  await bas('konu/[seo_adi]', { seo_adi: 'siir', uye: 'can' });
  await bas('konu/[seo_adi]/[bolum]', { seo_adi: 'siir', bolum: 'kitaplar' });
  expect(await gorunur('konu: kitaplar can')).toBe(true);
  await bas('konu/[seo_adi]', { seo_adi: 'siir' }, null, adres);
  expect(await gorunur('konu: gonderiler herkes')).toBe(true);
});

test('what an address names beyond the path of its page is for the tab that it opens', async () => {
  await bas('[id]/takipcileri', { id: 'ayse', tur: 'yeni' }, null, adres);
  expect(await gorunur('sekme: takipcileri yeni')).toBe(true);
  // The plain text proves that 'yeni' stayed with the tab it was meant for.
  await bas('[id]/takip', { id: 'ayse' });
  expect(await gorunur('sekme: takip')).toBe(true);
  await bas('[id]/takip', { id: 'ayse', tur: 'eski' }, null, adres);
  expect(await gorunur('sekme: takip eski')).toBe(true);
  // This tab had 'yeni' before; a full address without 'tur' has to clear it.
  await bas('[id]/takipcileri', { id: 'ayse' }, null, adres);
  expect(await gorunur('sekme: takipcileri')).toBe(true);
});

// 'takipcileri' is the second top tab, so the drawer's swipe is off there and on at the first.
test('beside the first top tab a swipe pages back, elsewhere it opens the drawer', async () => {
  await bas(...takip('takipcileri', 'ayse'));
  expect(mockKaydirmaKapali).toBe(true);
  await bas(...kitapA);
  expect(mockKaydirmaKapali).toBe(false);
  // Coming back must switch the swipe off again, not only opening the page.
  await geri();
  expect(mockKaydirmaKapali).toBe(true);
  await bas(...takip('takip', 'ayse'));
  expect(mockKaydirmaKapali).toBe(false);
});

test('each profile shows the reader that its own link handed over', async () => {
  await bas('[id]', { id: 'ayse' }, { okur: { adi: 'Ayşe' } });
  await bas('[id]', { id: 'mehmet' }, { okur: { adi: 'Mehmet' } });
  // Without a handover the page shows 'yok' and not the reader of the profile below it.
  await bas('[id]', { id: 'emily' });
  expect(await gorunur('okur: yok')).toBe(true);
  await geri();
  expect(await gorunur('okur: Mehmet')).toBe(true);
  await geri();
  expect(await gorunur('okur: Ayşe')).toBe(true);
});

test('a reply that a link began is begun once', async () => {
  // The const assertion keeps this a tuple, so that it can be spread into the parameters of bas.
  const link = ['yorum/[id]', { id: '5' }] as const;
  await bas(...link, { yorum: 'güzel', yanitYazText: '@ayse ' });
  expect(await gorunur('güzel: @ayse')).toBe(true);
  // Pressed again on the open page, which doesn't read it.
  await bas(...link, { yorum: 'güzel', yanitYazText: '@can ' });
  await geri();
  await bas(...link);
  expect(await gorunur('güzel: boş')).toBe(true);
});

test('a link out of a screen with unsaved changes waits for the answer', async () => {
  const evet = () => act(async () => mockSoru?.onTamam?.());
  await bas('ileti-paylas');
  // The link belongs to the feed under the form, as MockTaslak sets no mockLink.
  await bas('[id]', { id: 'can' });
  expect(await gorunur('taslak')).toBe(true);
  // The current page must not change while the question is still open.
  expect(sayfaBox.get()).toBe('ileti-paylas');
  // The reader stays, and leaves later by the back button: the old link is forgotten.
  await geri();
  // This answers the question that the back button raised; the profile must not open from the
  // earlier press.
  await evet();
  expect(await gorunur('akış')).toBe(true);
  expect(screen.queryByText(/^okur/)).toBeNull();

  await bas('ileti-paylas');
  await bas('[id]', { id: 'can' });
  await evet();
  expect(await gorunur('okur: yok')).toBe(true);
  expect(screen.queryByText('taslak')).toBeNull();
});

// Two forms lie on each other with two more modals on top. Pressing kitapB first clears the upper
// modals, so that the question stands over its own form. Each yes closes one form, and only after
// the second does the book open.
test('a question about unsaved words is never hidden by what lies over them', async () => {
  const cevapla = async () => {
    const soru = mockSoru;
    // Cleared before answering, since the answer can raise the next question at once, and clearing
    // afterwards would lose it.
    mockSoru = undefined;
    await act(async () => soru?.onTamam?.());
  };
  await bas('ileti-paylas');
  await bas('ileti-paylas', null, null, { nativeForcePush: true });
  await bas(...hakkinda);
  await bas('konular/olustur');
  await bas(...kitapB);
  expect(acikSayfalar()).toBe('akis | ileti-paylas > ileti-paylas');
  await cevapla();
  expect(acikSayfalar()).toBe('akis | ileti-paylas');
  await cevapla();
  expect(acikSayfalar()).toBe('akis > kitap/b--2');
  expect(mockSoru).toBeUndefined();
});

// The three pages break in different places: a plain page, a modal, and the content of a top tab.
test.each(['videolarim', 'konular/olustur', 'hikayeler'] as const)(
  '%s cannot be drawn: it says so, can be tried again, and leaves the rest in place',
  async (sayfa) => {
    // React logs errors that a boundary catches, which would fill the test output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    mockBozukMu = true;
    await bas(sayfa);
    expect(await gorunur('Bir hata oluştu')).toBe(true);
    // Mended before the press, so that the retry draws the screen instead of throwing again.
    mockBozukMu = false;
    fireEvent.click(screen.getByText('Yeniden Dene'));
    expect(await gorunur('sağlam')).toBe(true);
    await geri();
    expect(await gorunur('akış')).toBe(true);
    expect(screen.queryByText('sağlam')).toBeNull();
  },
);

test('a tab bar that cannot be drawn says so and leaves the pages in place', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The button over the bar is not there beside a post, and comes back with the feed.
  await bas('gonderi/[id]', { id: 5 });
  // Nothing breaks yet: the post has no button over the bar. Going back mounts it, and that
  // throws.
  mockSekmelerBozuk = true;
  await geri();
  expect(await gorunur('Bir hata oluştu')).toBe(true);
  expect(await gorunur('akış')).toBe(true);
  mockSekmelerBozuk = false;
  fireEvent.click(screen.getByText('Yeniden Dene'));
  // Waits for the message to go, as the retry need not finish within the click.
  await waitFor(() => expect(screen.queryByText('Bir hata oluştu')).toBeNull());
});
