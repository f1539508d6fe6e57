/*
 * Tests how the interface language is chosen, passed on and used to read texts. The first part
 * feeds a stored choice and the phone's languages, both mocked, to the start hook. The rest
 * renders under DilProvider and checks that the context, the state box and the texts agree when
 * the language changes. It also pins down the fallbacks for a language without tables, an unknown
 * namespace and missing values.
 */
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useEffect } from 'react';
import { kasa } from '../base/platform/kasa';
import { yerelDiller } from '../device/system/yerelDiller';
import type { CeviriAlani } from './ceviriler';
import { DilProvider } from './DilProvider';
import type { Dil } from './diller';
import { dilStateBox } from './dilStateBox';
import { useCeviri } from './useCeviri';
import { useDilDegistir, useDilSafe } from './useDilSafe';
import { useEkMetin } from './useEkMetin';
import { useNativeInitialDil } from './useNativeInitialDil';

// Jest hoists these mocks above the imports, so the hook under test gets the fakes although its
// import is written earlier.
jest.mock('../device/system/yerelDiller', () => ({ yerelDiller: jest.fn() }));
jest.mock('../base/platform/kasa', () => ({ kasa: { oku: jest.fn() } }));

/**
 * Each row gives a name, the stored choice, the language codes of the phone and the expected
 * result. Two rows show that the search stops at the first phone language: ['de-DE', 'en-US']
 * gives 'tr' although the second is spoken, and so does [null, 'en'].
 */
const secimler: [
  durum: string,
  secilen: string | null,
  telefon: unknown[] | undefined,
  dil: Dil,
][] = [
  ['the choice goes before the phone', 'az', ['en-GB'], 'az'],
  ['an empty choice follows the phone', '', ['en-GB'], 'en'],
  ['a code with an underscore', null, ['az_AZ'], 'az'],
  ['only the first language of the phone counts', null, ['de-DE', 'en-US'], 'tr'],
  ['a stored code that the app does not speak', 'EN', ['en'], 'en'],
  ['capitals are another code', null, ['EN'], 'tr'],
  ['a phone without a list', null, undefined, 'tr'],
  ['an empty list', null, [], 'tr'],
  ['a language without a code', null, [null, 'en'], 'tr'],
];

test.each(secimler)('the language of the start: %s', async (_durum, secilen, telefon, dil) => {
  // The stored choice arrives through a promise, which is why the hook has no answer on its first
  // render.
  jest.mocked(kasa.oku).mockResolvedValue(secilen);
  // The optional call keeps undefined as undefined, so the row for a phone without a list differs
  // from the one with an empty list.
  jest
    .mocked(yerelDiller)
    .mockReturnValue(telefon?.map((languageCode) => ({ languageCode })) as never);
  const { result } = renderHook(useNativeInitialDil);
  // Until the store has answered, the language is undefined rather than the default, so a caller
  // can tell 'not known yet' from Turkish.
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current).toBe(dil));
});

/**
 * Stands for a screen that sends requests: it draws one text and records which language the
 * context and the state box held when its effect ran.
 */
function Ekran({ istekler }: { istekler: unknown[] }) {
  const dil = useDilSafe();
  // push returns a number, and React expects an effect to return a cleanup function or nothing;
  // void discards the number. The effect runs again when dil changes, so one language adds one
  // pair.
  useEffect(() => void istekler.push([dil, dilStateBox.get()]), [dil, istekler]);
  return useCeviri('ortak').evet;
}

test('the language that arrives late is drawn at once and is known to the first requests', () => {
  const istekler: unknown[] = [];
  // Without a dil prop the provider starts in Turkish, as it does while the stored choice is still
  // being read.
  const { rerender } = render(
    <DilProvider>
      <Ekran istekler={istekler} />
    </DilProvider>,
  );
  expect(screen.getByText('Evet')).toBeTruthy();
  rerender(
    <DilProvider dil="en">
      <Ekran istekler={istekler} />
    </DilProvider>,
  );
  expect(screen.getByText('Yes')).toBeTruthy();
  // React runs a child's effects before those of its parent. A provider that filled the box in its
  // own useEffect would be too late, and the second pair would be ['en', 'tr'].
  expect(istekler).toEqual([
    ['tr', 'tr'],
    ['en', 'en'],
  ]);
});

test('a language without tables reads Turkish; an unknown namespace is empty and warns', () => {
  // The spy silences the console and also lets the test tell the silent fallback from the one that
  // warns.
  const uyari = jest.spyOn(console, 'warn').mockImplementation();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <DilProvider dil="en">{children}</DilProvider>
  );
  const { result, rerender } = renderHook(
    ({ alan }) => ({ tablo: useCeviri(alan), degistir: useDilDegistir() }),
    { wrapper, initialProps: { alan: 'ortak' as CeviriAlani } },
  );
  // 'fr' is cast because it is outside Dil. The change goes through the context function, while
  // the wrapper keeps passing dil="en".
  act(() => result.current.degistir('fr' as Dil));
  expect(result.current.tablo).toMatchObject({ evet: 'Evet' });
  expect(uyari).not.toHaveBeenCalled();

  // The language is still 'fr' here, and the error names it rather than the Turkish fallback.
  rerender({ alan: 'xyz' as CeviriAlani });
  expect(result.current.tablo).toEqual({});
  // Jest compares errors by their message, so a new Error with the same text matches.
  expect(uyari).toHaveBeenCalledWith(
    '\uFFFDeviri y\uFFFDklenemedi: xyz',
    new Error('Namespace bulunamad1: xyz (dil: fr)'),
  );
});

// The provider has no dil here, so the expected texts are Turkish.
test('a text prints no value that is none', () => {
  const { result } = renderHook(() => ({ m: useCeviri('ortak'), ek: useEkMetin() }), {
    wrapper: DilProvider,
  });
  const { m, ek } = result.current;
  // NaN is printed as 0, whereas the missing name on the next line becomes an empty string and
  // leaves its space behind.
  expect(m.kitapSayisi(Number.NaN)).toBe('0 kitap');
  expect(m.tekBegeni({ adi: 'Deniz' } as never)).toBe(' beğendi');
  // The flag must still reach the text and choose the wording: if booleans were blanked like
  // missing values, both calls would give the same result.
  expect(m.yanitGoster(3, true)).not.toBe(m.yanitGoster(3, false));
  // useEkMetin gives the same protection to the texts of ekMetinler: null leaves the part after
  // the colon empty instead of printing 'null'.
  expect(ek('ornek')(null as never)).toBe('Örnek: ');
});
