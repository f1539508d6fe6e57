/*
 * Tests the breakpoint and column functions with plain numbers, then mounts views under
 * WindowSizeProvider and resizes the window by hand. BoyGosteren leaves the provider's setters in
 * `ayarlar`, and BpGosteren writes down each of its renders in `bpCizimleri`. Both are module
 * variables, so a test has to render BoyGosteren before it can set a size.
 */
import { act, render, screen } from '@testing-library/react';
import { PixelRatio, Text } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../state/store';
import { OrtaBuyuk } from '../ui/OrtaBuyuk';
import { bp_up, bpHesapla } from './bp';
import { bp_down, mobilMi } from './bp_down';
import { getOrtaGenislik } from './getOrtaGenislik';
import { MevcutTemaContext } from './temaContext';
import {
  useBp,
  useDarMi,
  useIsBpMobile,
  useSetWindowSizes,
  useYukseklikHam,
} from './useWindowSizes';
import { WindowSizeProvider } from './WindowSizeProvider';
import { GenislikContext, type WindowSizeAyarlari } from './windowSizeContext';

/**
 * Rows stand on both sides of each limit, as 419 and 420. The third number is the expected centre
 * column, left out where it isn't checked; 1000 gives 1000 - 300 - 96 = 604, and 1036 is the first
 * width of 'lg' that reaches 640.
 */
const genislikler: [genislik: number, bp: string | undefined, orta?: number][] = [
  [0, 'vxs'],
  [419, 'vxs', 419],
  [420, 'xs'],
  [575, 'xs'],
  [576, 'sm'],
  [767, 'sm', 767],
  [768, 'md', 640],
  [999, 'md'],
  [1000, 'lg', 604],
  [1036, 'lg', 640],
  [1179, 'lg'],
  [1180, 'xl', 640],
  [-1, undefined],
  [Number.NaN, undefined],
];
test.each(genislikler)('a window %d wide', (...[genislik, beklenen, orta]) => {
  const bp = bpHesapla(genislik);
  expect(bp).toBe(beklenen);
  if (bp && orta) expect(getOrtaGenislik(bp, genislik)).toBe(orta);
});

test('breakpoints compare with themselves included', () => {
  // The second argument is the one being judged: bp_up('lg', 'md') asks whether 'md' is 'lg' or
  // wider, which is false.
  expect([bp_up('md', 'md'), bp_down('md', 'md'), bp_up('lg', 'md'), bp_down('sm', 'md')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect([mobilMi('xs'), mobilMi('sm'), bp_down('xs', undefined)]).toEqual([true, false, false]);
});

let ayarlar: WindowSizeAyarlari | undefined;
const bpCizimleri: string[] = [];
function BpGosteren() {
  // Written during render on purpose: the length of the list is the number of renders.
  bpCizimleri.push(`${useBp()} ${useIsBpMobile()}`);
  return null;
}
function BoyGosteren() {
  ayarlar = useSetWindowSizes();
  return `boy ${useYukseklikHam()}`;
}

test('views follow the part of the window that they read', () => {
  render(
    <Provider store={store}>
      <WindowSizeProvider>
        <MevcutTemaContext value="gunduz">
          <BpGosteren />
          <BoyGosteren />
          <OrtaBuyuk sol={<Text>konuşmalar</Text>} sag={<Text>mesajlar</Text>} seciliSutun="sol" />
        </MevcutTemaContext>
      </WindowSizeProvider>
    </Provider>,
  );

  // At 600 points there is room for one column, so only the chosen one, `sol`, is shown.
  act(() => ayarlar?.setSizes(600, 960));
  expect(bpCizimleri.at(-1)).toBe('sm true');
  expect(screen.queryByText('konuşmalar')).not.toBeNull();
  expect(screen.queryByText('mesajlar')).toBeNull();

  // From here on only heights change. The view that reads the height must show 800 - 90 = 710,
  // while the count of breakpoint renders stays where it was; a shared context for all sizes would
  // make it grow.
  const cizimSayisi = bpCizimleri.length;
  act(() => ayarlar?.setSizes(600, 800));
  act(() => ayarlar?.onResizeAltTab({ height: 90 }));
  expect(screen.queryByText('boy 710')).not.toBeNull();
  expect(bpCizimleri).toHaveLength(cizimSayisi);

  // At 1000 points both columns fit, whichever is chosen.
  act(() => ayarlar?.setSizes(1000, 800));
  expect(screen.queryByText('konuşmalar')).not.toBeNull();
  expect(screen.queryByText('mesajlar')).not.toBeNull();
});

test('a conversation goes on when the tablet is turned', () => {
  render(
    <Provider store={store}>
      <WindowSizeProvider>
        <MevcutTemaContext value="gunduz">
          <BoyGosteren />
          <OrtaBuyuk sol={null} sag={<Text>mesajlar</Text>} seciliSutun="sag" />
        </MevcutTemaContext>
      </WindowSizeProvider>
    </Provider>,
  );
  // Turning the tablet goes from 'md' at 820 to 'xl' at 1180.
  act(() => ayarlar?.setSizes(820, 1180));
  const konusma = screen.getByText('mesajlar');
  act(() => ayarlar?.setSizes(1180, 820));
  // toBe compares the elements themselves. An equal text in a new element would mean that the
  // conversation was mounted again and had lost its state.
  expect(screen.getByText('mesajlar')).toBe(konusma);
});

const Oda = () => <Text>{useDarMi() ? 'dar' : 'yeter'}</Text>;

test('with larger texts a phone has less room', () => {
  const telefon = (
    <GenislikContext value={360}>
      <Oda />
    </GenislikContext>
  );
  render(telefon);
  // The larger scale answers a single call, so it touches the second render and not the first.
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValueOnce(1.15);
  render(telefon);
  // Both renders stay in the document in their order, so the normal text size comes first.
  expect(screen.getAllByText(/dar|yeter/).map((yazi) => yazi.textContent)).toEqual([
    'yeter',
    'dar',
  ]);
});
