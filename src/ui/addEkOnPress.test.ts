/*
 * Checks for functions, links and no action at all that addEkOnPress runs the extra step at once
 * and the action after its delay. Fake timers make the delays exact.
 */
import type { GestureResponderEvent } from 'react-native';
import { addEkOnPress } from './addEkOnPress';
import { basmaIslevi } from './basmaEylemi';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[eylem: 'function' | 'link' | 'none', gecikmeli: boolean, ms: number]>([
  ['function', false, 0],
  ['function', true, 400],
  ['link', false, 0],
  ['link', true, 550],
  ['none', true, 0],
])('%s, delayed: %p: the step runs at once, the action after %i ms', (tur, gecikmeli, ms) => {
  const adimlar: string[] = [];
  const onPress = () => adimlar.push('eylem');
  const eylem = { function: onPress, link: { onPress, href: '/kitap/1' }, none: undefined }[tur];
  const sonuc = addEkOnPress(eylem, () => adimlar.push('önce'), gecikmeli);
  if (tur === 'link') expect(sonuc).toMatchObject({ href: '/kitap/1' });

  basmaIslevi(sonuc)?.({} as GestureResponderEvent);
  if (ms) {
    // One millisecond short of the delay, the action must not have run yet.
    jest.advanceTimersByTime(ms - 1);
    expect(adimlar).toEqual(['önce']);
    jest.advanceTimersByTime(1);
  }
  // With a delay of 0 the clock hasn't moved, so this also proves a synchronous run.
  expect(adimlar).toEqual(tur === 'none' ? ['önce'] : ['önce', 'eylem']);
});
