/*
 * Draws small views through useGetStyle under a theme and breakpoint that the tests control. Each
 * view files its results under its own name, so a test can check the style itself and also how
 * often the view was drawn. The map is shared and emptied before each test.
 */
import { act, render } from '@testing-library/react';
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Bp } from './bp';
import type { StilSonucu } from './stilMotoru';
import type { Tema } from './tema';
import { MevcutTemaContext } from './temaContext';
import { type StilIstegi, useGetStyle } from './useGetStyle';
import { BpContext } from './windowSizeContext';

const sonuclar = new Map<string, StilSonucu[]>();
/**
 * With memo and unchanged props, a redraw of the parent adds no result; a further entry comes from
 * a changed prop or from a context that the view reads.
 */
const Gorunum = memo(({ ad, ...istek }: StilIstegi & { ad: string }) => {
  const stil = useGetStyle(istek);
  sonuclar.set(ad, [...(sonuclar.get(ad) ?? []), stil]);
  return null;
});
const son = (ad: string) => sonuclar.get(ad)?.at(-1);
const cizilen = (ad: string) => StyleSheet.flatten(son(ad)?.style as object);

beforeEach(() => sonuclar.clear());

let temaAyarla: (tema: Tema) => void;
function Ortam({ bp, children }: { bp: Bp; children: ReactNode }) {
  const [tema, setTema] = useState<Tema>('gunduz');
  // Hands the setter to the test, so temaAyarla can be called only after Ortam has been drawn.
  temaAyarla = setTema;
  return (
    <BpContext value={bp}>
      <MevcutTemaContext value={tema}>{children}</MevcutTemaContext>
    </BpContext>
  );
}

test('a new theme redraws, once, the views with colours and no others', () => {
  render(
    <Ortam bp="sm">
      <Gorunum ad="renkli" classlar="bg-ana pt-2" />
      <Gorunum ad="renkli2" classlar="bg-ana pt-2" />
      <Gorunum ad="renksiz" classlar="flex-1" />
    </Ortam>,
  );
  act(() => temaAyarla('gece'));
  expect(sonuclar.get('renkli')).toHaveLength(2);
  expect(sonuclar.get('renksiz')).toHaveLength(1);
  expect(cizilen('renkli')).toEqual({ backgroundColor: '#121212', paddingTop: 8 });
  // Identity, not just equality: the same classes in the same surroundings share one style object.
  expect(son('renkli')).toBe(son('renkli2'));
});

test('a view that comes to another row has the colours and sizes of its new classes', () => {
  const ekran = (classlar: string) => (
    <Ortam bp="md">
      <Gorunum ad="kap" classlar={classlar} />
    </Ortam>
  );
  // 'flex-1' asks for no theme, so the change to night that follows does not draw this view.
  const { rerender } = render(ekran('flex-1'));
  act(() => temaAyarla('gece'));
  // The new classes do ask for theme and breakpoint, and must find the current night, not the day
  // of the first draw. At 'md', `md:pt-2` applies and `md-:pb-2` does not.
  rerender(ekran('bg-ana md:pt-2 md-:pb-2'));
  expect(cizilen('kap')).toEqual({ backgroundColor: '#121212', paddingTop: 8 });
  act(() => temaAyarla('gunduz'));
  expect(cizilen('kap')).toEqual({ backgroundColor: '#ffffff', paddingTop: 8 });
});

test("the caller's own style wins, and alone it stays as it is", () => {
  const ozelStil = { width: 40 };
  render(
    <>
      <Gorunum ad="ikisi" classlar="w-full__i flex-1" ozelStil={ozelStil} />
      <Gorunum ad="yalniz" ozelStil={ozelStil} />
    </>,
  );
  // The own style comes last in the list, so its width of 40 beats even the `__i` class.
  expect(cizilen('ikisi')).toEqual({ flex: 1, width: 40 });
  // Without classes there is no engine result, and the caller's object is passed on untouched.
  expect(son('yalniz')).toMatchObject({ style: ozelStil, duz: ozelStil, hidden: false });
});

test('outside the providers it says which is missing', () => {
  // React logs errors thrown while drawing; this keeps the expected ones out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<Gorunum ad="a" classlar="md:flex-1" />)).toThrow(
    'useBp must be used within a WindowSizeProvider',
  );
  // 'bg-ana' asks for the theme but not the breakpoint, so the theme's error is the one that
  // appears.
  expect(() => render(<Gorunum ad="b" classlar="bg-ana" />)).toThrow(
    'useMevcutTema must be used within a TemaProvider',
  );
});
