/*
 * Checks InputArama with fake timers: when the owner hears the text, what happens to a waiting
 * call on unmount, how an outside value replaces typed text, and where a press puts the caret. The
 * mock is shared by the tests, so it is cleared before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ekranda } from '../ui/testEkrani';
import { InputArama } from './InputArama';

const onChangeText = jest.fn();
const alan = () => screen.getByPlaceholderText('Ara');
const yaz = (value: string) => fireEvent.change(alan(), { target: { value } });
/**
 * Timers that fire here may set state, so the clock is moved inside act.
 */
const bekle = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const duyulan = () => onChangeText.mock.calls.flat();

beforeEach(() => {
  jest.useFakeTimers();
  onChangeText.mockClear();
});
afterEach(() => jest.useRealTimers());

test('its owner hears the text when typing pauses, and an emptied field at once', async () => {
  await ekranda(<InputArama placeholder="Ara" onChangeText={onChangeText} />);
  for (const yazi of ['a', 'ab', 'abc']) yaz(yazi);
  // One millisecond short of the default pause of 400; the next step completes it, and three
  // changes give one call.
  bekle(399);
  expect(duyulan()).toEqual([]);
  bekle(1);
  expect(duyulan()).toEqual(['abc']);

  // The waiting "abcd" must be dropped when the field is emptied, or it would arrive after the
  // empty text.
  yaz('abcd');
  yaz('');
  bekle(1000);
  expect(duyulan()).toEqual(['abc', '']);
});

test('what waits goes with the field', async () => {
  const { unmount } = await ekranda(<InputArama placeholder="Ara" onChangeText={onChangeText} />);
  yaz('ab');
  unmount();
  bekle(1000);
  expect(duyulan()).toEqual([]);
});

test('a text from outside takes the place of the one shown', async () => {
  const arama = (value: string) => <InputArama placeholder="Ara" value={value} noTrigger />;
  const { rerender } = await ekranda(arama('eski'));
  yaz('yazılan');
  rerender(arama('yeni'));
  expect(alan()).toHaveProperty('value', 'yeni');
});

test('a press beside the text puts the caret into the field', async () => {
  await ekranda(<InputArama placeholder="Ara" />);
  // Since closest begins with the element itself, the input has to be excluded to reach the
  // pressable box around it.
  const kutu = alan().closest('[tabindex]:not(input)');
  if (kutu) fireEvent.click(kutu);
  expect(document.activeElement).toBe(alan());
});
