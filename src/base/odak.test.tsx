/*
 * Checks when the second, delayed focus of focusHooksInput happens: it must bring back a lost
 * focus, but not take it from a reader who has moved on.
 */
import { render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { focusHooksInput, odagaDonme } from './odak';

type Alan = (ad: string) => HTMLElement;

test.each<[string, (alan: Alan) => void, string]>([
  ['a field that the reader has gone to keeps the focus', (alan) => alan('iki').focus(), 'iki'],
  [
    'the field gets the focus again when the screen took it away',
    (alan) => alan('bir').blur(),
    'bir',
  ],
  [
    'a reader who has turned to something else stays there',
    (alan) => {
      // Cancels the waiting second focus; without it the blurred field would be focused again, as
      // in the case before.
      odagaDonme();
      alan('bir').blur();
    },
    '',
  ],
])('%s', (_durum, sonra, beklenen) => {
  // Must come before focusHooksInput, whose timer would otherwise be a real one that runAllTimers
  // cannot run.
  jest.useFakeTimers();
  render(['bir', 'iki'].map((ad) => <TextInput key={ad} aria-label={ad} />));
  const alan = (ad: string) => screen.getByLabelText(ad);
  focusHooksInput({ current: alan('bir') });
  sonra(alan);
  jest.runAllTimers();
  expect(document.activeElement).toBe(beklenen ? alan(beklenen) : document.body);
});
