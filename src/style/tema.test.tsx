/*
 * Checks the theme from its sources to the screen. The first tests feed the clock rule and the
 * stored setting directly; the large one draws a small app with the store and the theme provider,
 * then presses its buttons and moves a fake clock. The last two check values derived from a theme.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { renkSemasi } from '../device/screen/renkSemasi';
import { store } from '../state/store';
import { TemaProvider } from './TemaProvider';
import { geceMi, type TemaAyari, temaAyariCerezKey, temaAyariSec } from './tema';
import { useMevcutTema, useTemaAyari, useTemaDegistir } from './temaContext';
import { tema_to_style, useYukleniyorTintColor } from './temaYardimcilari';
import { useNativeInitialTema } from './useNativeInitialTema';

/**
 * Both edges of the night are tried from both sides; 00:30 covers the hours after midnight, where
 * only the `saat < 8` half of the condition holds.
 */
const saatler: [saat: string, tema: string][] = [
  ['17:59', 'gunduz'],
  ['18:00', 'gece'],
  ['00:30', 'gece'],
  ['07:59', 'gece'],
  ['08:00', 'gunduz'],
];
test.each(saatler)('by the clock, %s is %s', (saat, tema) => {
  // A date and time without a zone is read as local time, and getHours gives local hours, so the
  // result is the same in every time zone.
  expect(geceMi(new Date(`2026-03-05T${saat}:00`))).toBe(tema);
});

/**
 * 'constructor' is a name that plain objects inherit: it must not pass for a setting, which is why
 * the lookup asks for own keys.
 */
const kayitlar: [kayit: string | null, ayar: TemaAyari][] = [
  [null, 'cihazaGore'],
  ['', 'cihazaGore'],
  ['hepAcik', 'hepAcik'],
  ['karanlik', 'cihazaGore'],
  ['constructor', 'cihazaGore'],
];
test.each(kayitlar)('the stored setting %p counts as %s', (kayit, ayar) => {
  expect(temaAyariSec(kayit)).toBe(ayar);
});

/**
 * Grows by one entry at each draw of Ekran, so a brief flash of the wrong theme would show as an
 * extra entry.
 */
const cizimler: string[] = [];
function Ekran() {
  const tema = useMevcutTema();
  cizimler.push(tema);
  return tema;
}
function Dugmeler() {
  const [ayar, ayarla] = useTemaAyari() ?? [];
  const degistir = useTemaDegistir();
  return (
    <>
      <button type="button" onClick={() => ayarla?.('otomatik')}>{`ayar ${ayar}`}</button>
      <button type="button" onClick={() => degistir('gunduz')}>
        bellekte
      </button>
    </>
  );
}
function Uygulama() {
  // Empty until the setting has been read; Ekran is mounted only after that, so its first entry is
  // already a resolved theme.
  const tema = useNativeInitialTema();
  return (
    <Provider store={store}>
      <TemaProvider tema={tema}>
        {tema && <Ekran />}
        <Dugmeler />
      </TemaProvider>
    </Provider>
  );
}

test('the first screen is drawn by night at once; the theme then follows setting and clock', async () => {
  // One minute before night: 'otomatik' gives day at first, and 180 seconds later, at 18:02, gives
  // night.
  jest.useFakeTimers({ now: new Date('2026-03-05T17:59:00') });
  jest.spyOn(renkSemasi, 'oku').mockReturnValue('dark');
  // An unknown setting falls back to 'cihazaGore', and the phone is mocked as dark, so the first
  // theme is 'gece'.
  localStorage.setItem(temaAyariCerezKey, 'karanlik');
  const bas = (ad: string) => act(async () => screen.getByText(ad).click());
  const bekle = () => act(async () => jest.advanceTimersByTime(180_000));

  render(<Uygulama />);
  // Lets the pending read of the setting finish and its state update be applied.
  await act(async () => {});
  expect(cizimler).toEqual(['gece']);

  // The button's text carries the setting, so finding it also proves that the unknown value was
  // read as the default.
  await bas('ayar cihazaGore');
  expect(cizimler).toEqual(['gece', 'gunduz']);
  expect(localStorage.getItem(temaAyariCerezKey)).toBe('otomatik');
  await bekle();
  expect(cizimler).toEqual(['gece', 'gunduz', 'gece']);

  // Changes the theme without touching the setting, which is still 'otomatik'; the next three
  // minutes therefore bring back the night.
  await bas('bellekte');
  expect(cizimler.at(-1)).toBe('gunduz');
  await bekle();
  expect(cizimler.at(-1)).toBe('gece');
  jest.useRealTimers();
});

test('a pair of styles holds one for each theme', () => {
  expect(tema_to_style('Cizgi', (tema) => tema.modal.baslikBorderColor)).toEqual({
    geceCizgi: '#353535',
    gunduzCizgi: '#e9e9e9',
  });
});

test('the tint of spinners', () => {
  // Can be called outside a component because it calls no React hook inside.
  const renk = (mevcutTema: 'gece' | 'gunduz', ek = {}) =>
    useYukleniyorTintColor({ mevcutTema, ...ek });
  expect([renk('gunduz'), renk('gece')]).toEqual(['#878787', '#fff']);
  // tersRenk swaps the two tints: by day `false !== true` holds and gives the white one.
  expect([renk('gunduz', { tersRenk: true }), renk('gece', { tersRenk: true })]).toEqual([
    '#fff',
    '#878787',
  ]);
  expect([renk('gunduz', { beyaz: true }), renk('gece', { beyaz: true })]).toEqual([
    '#fff',
    '#fff',
  ]);
});
