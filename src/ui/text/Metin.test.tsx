/*
 * Checks when a text is cut, to how many lines, and which button goes with it. The test DOM does
 * no layout, so lines are counted from the height in the styles. Further tests cover opening in
 * place, switching between translation and original, and pieces that lack data.
 */
import { fireEvent, screen } from '@testing-library/react';
import tr from '../../lang/tr/ortak';
import type { MetinParse } from '../../records/metinParse';
import { ekranda } from '../testEkrani';
import { Metin } from './Metin';
import type { MetinVariant } from './metinProps';

/**
 * One line's height: 16 * 1.32 = 21.12, so a box of 63.36 counts as 3 lines.
 */
const SATIR = 16 * 1.32;
const { devaminioku, dahafazla, dahaaz, ceviri } = tr;
/**
 * Gives the first label on the screen, or undefined when there is no button.
 */
const buton = () => [devaminioku, dahafazla, dahaaz].find((etiket) => screen.queryByText(etiket));
/** Lines to which the text is cut; 0: the whole text. */
function satirSayisi() {
  // Climbs from the text to the nearest ancestor that has a height and hides its overflow; if none
  // does, nothing is cut.
  for (let oge = screen.getByText('metin').parentElement; oge; oge = oge.parentElement) {
    const { height, overflowY } = getComputedStyle(oge);
    if (height && overflowY === 'hidden') return Math.round(Number.parseFloat(height) / SATIR);
  }
  return 0;
}

const kisa: MetinParse = { parse: ['metin'] };
const uzun = { ...kisa, isKisaKisaltma: 1 };
const kesik = { ...kisa, isUzunKisaltma: 1 };

// With both flags set, `devaminioku` wins over `dahafazla`. `force-no-kisaltma` lifts the cut of
// `uzun` but not that of `kesik`, and the two forced cuts of a short text bring no button.
test.each<[variant: MetinVariant, parse: MetinParse, satir: number, buton: string | undefined]>([
  ['normal', kisa, 0, undefined],
  ['normal', uzun, 3, dahafazla],
  ['normal', kesik, 3, devaminioku],
  ['normal', { ...uzun, ...kesik }, 3, devaminioku],
  ['force-no-kisaltma', uzun, 0, undefined],
  ['force-no-kisaltma', kesik, 3, devaminioku],
  ['force-kisalt', kisa, 3, undefined],
  ['force-az-kisalt', kisa, 5, undefined],
  ['daha-uzun', uzun, 5, dahafazla],
  ['daha-kisa', uzun, 1, dahafazla],
  ['daha-kisa', kisa, 0, undefined],
])('%s, %j', async (variant, parse, satir, etiket) => {
  await ekranda(<Metin variant={variant} parse={parse} />);
  expect([satirSayisi(), buton()]).toEqual([satir, etiket]);
});

test('a long text opens in place and closes when another takes its place', async () => {
  const onDahaFazla = jest.fn();
  const metin = (key: string) => <Metin parse={{ ...uzun, key }} onDahaFazla={onDahaFazla} />;
  const { rerender } = await ekranda(metin('bir'));
  fireEvent.click(screen.getByText(dahafazla));
  expect([satirSayisi(), buton(), onDahaFazla.mock.calls.length]).toEqual([0, dahaaz, 1]);
  rerender(metin('iki'));
  expect([satirSayisi(), buton()]).toEqual([3, dahafazla]);
  // Returning to the first key finds the text closed again: having been opened is not remembered.
  rerender(metin('bir'));
  expect(buton()).toBe(dahafazla);
});

test('a translated text switches to what was written, if that is known', async () => {
  const cevrilmis = (key: string, orjParse?: MetinParse) => (
    <Metin parse={{ ...kisa, key, dilBilgisi: { isCeviri: 1, kaynakDil: 'en', orjParse } }} />
  );
  const { rerender } = await ekranda(cevrilmis('bir', { parse: ['text'] }));
  fireEvent.click(screen.getByText(ceviri.orGoster));
  expect(screen.getByText('text')).toBeTruthy();
  fireEvent.click(screen.getByText(ceviri.cevir));
  expect(screen.getByText('metin')).toBeTruthy();
  rerender(cevrilmis('iki', { parse: [''] }));
  expect(screen.queryByText(ceviri.orGoster)).toBeNull();
});

test('pieces without their record draw nothing and break nothing', async () => {
  // Each piece carries a `type` without the data that belongs to it, and the plain text beside
  // them must still come out alone.
  const turler = ['okurKadiler', 'kitapIdler', 'gonderiIdler', 'url', 'kalin', 'bilinmeyen'];
  await ekranda(<Metin parse={{ parse: ['metin', ...turler.map((type) => ({ type }))] }} />);
  expect(screen.getByText('metin').parentElement?.textContent).toBe('metin');
});
