import { render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { focusHooksInput } from './odak';

test.each([
  ['a field that the reader has gone to keeps the focus', 'iki', 'iki'],
  ['the field gets the focus again when the screen took it away', '', 'bir'],
])('%s', (_durum, secilen, beklenen) => {
  jest.useFakeTimers();
  render(['bir', 'iki'].map((ad) => <TextInput key={ad} aria-label={ad} />));
  const alan = (ad: string) => screen.getByLabelText(ad);
  focusHooksInput({ current: alan('bir') });
  if (secilen) alan(secilen).focus();
  else alan('bir').blur();
  jest.runAllTimers();
  expect(document.activeElement).toBe(alan(beklenen));
});
