/*
 * Checks how Kap and Dugme treat late classes, hiding and presses by reading computed styles from
 * the rendered DOM. The helpers find the box as the parent of one fixed text, so a test that uses
 * them must put icerik directly inside the container it examines. Timers are faked around each
 * test, since parmak moves the clock by hand before a colour is read.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { MevcutTemaContext } from '../style/temaContext';
import { BpContext } from '../style/windowSizeContext';
import { Dugme } from './Dugme';
import { Kap } from './Kap';
import { Yazi } from './Yazi';

/**
 * Fixes the breakpoint and the theme, so the styles do not depend on the test window.
 */
const ekran = (icerik: ReactNode) => (
  <BpContext value="sm">
    <MevcutTemaContext value="gunduz">{icerik}</MevcutTemaContext>
  </BpContext>
);
const kutu = () => screen.getByText('içerik').parentElement as HTMLElement;
const zemin = () => getComputedStyle(kutu()).backgroundColor;
const icerik = <Yazi>içerik</Yazi>;

/**
 * The box is looked up anew for each event, and act applies the state changes that the elapsed 200
 * ms set off.
 */
function parmak(olay: 'mouseDown' | 'mouseUp') {
  fireEvent[olay](kutu(), { buttons: olay === 'mouseDown' ? 1 : 0 });
  act(() => jest.advanceTimersByTime(200));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a container that starts without classes takes later ones only beside a style of its own', () => {
  const { rerender } = render(ekran(<Kap>{icerik}</Kap>));
  const ciz = (kap: ReactNode) => rerender(ekran(kap));

  // The first render had an empty class string, so this class is ignored until a style2 comes with
  // it.
  ciz(<Kap className="opacity-50">{icerik}</Kap>);
  expect(getComputedStyle(kutu()).opacity).toBe('');
  ciz(
    <Kap className="opacity-50" style2={{ width: 90 }}>
      {icerik}
    </Kap>,
  );
  expect(getComputedStyle(kutu())).toMatchObject({ opacity: '0.5', width: '90px' });
});

test('a hidden container does not even make its content', () => {
  // Serves as a probe: a call means that React rendered the content.
  const Icerik = jest.fn(() => null);
  render(
    ekran(
      <Kap className="hidden">
        <Icerik />
      </Kap>,
    ),
  );
  expect(Icerik).not.toHaveBeenCalled();
});

// The last row has a pressed look from the start, yet Kap returns its animated view before it
// reaches the Pressable, so no press is heard.
test.each<[kap: string, ilk: string, animasyonlu: boolean, basilir: boolean]>([
  ['with a pressed look', 'active:bg-button-selected', false, true],
  ['without a pressed look', 'flex-row', false, false],
  ['that is animated', 'active:bg-button-selected', true, false],
])('a container %s: does it hear presses?', (_kap, ilk, animasyonlu, basilir) => {
  const onPress = jest.fn();
  const kap = (className: string) => (
    <Kap className={className} onPress={onPress} nativeAnimatedView={animasyonlu}>
      {icerik}
    </Kap>
  );
  const { rerender } = render(ekran(kap(ilk)));
  // What the first classes say holds for good.
  rerender(ekran(kap('active:bg-button-selected')));
  // Taken after the rerender, when all rows carry the same classes and differ only in what the
  // first render fixed.
  const once = zemin();

  parmak('mouseDown');
  expect(zemin() !== once).toBe(basilir);
  parmak('mouseUp');
  expect(zemin()).toBe(once);
  fireEvent.click(kutu());
  expect(onPress).toHaveBeenCalledTimes(basilir ? 1 : 0);
});

test('a pressable follows a link, and does nothing while disabled', () => {
  const link = { onPress: jest.fn(), href: '/kitap/1' };
  const dugme = (disabled: boolean) => (
    <Dugme className="active:bg-button-selected" onPress={link} disabled={disabled}>
      {icerik}
    </Dugme>
  );
  const { rerender } = render(ekran(dugme(false)));
  fireEvent.click(screen.getByRole('button'));
  expect(link.onPress).toHaveBeenCalledTimes(1);

  rerender(ekran(dugme(true)));
  // Read while already disabled, so that a look of the disabled state itself cannot pass for a
  // pressed one.
  const once = zemin();
  parmak('mouseDown');
  expect(zemin()).toBe(once);
  // The count stays at the 1 left by the click made while enabled.
  fireEvent.click(kutu());
  expect(link.onPress).toHaveBeenCalledTimes(1);
});

test('a pressable that is disabled under the finger comes back unpressed', () => {
  const dugme = (disabled: boolean) => (
    <Dugme className="active:bg-button-selected" disabled={disabled}>
      {icerik}
    </Dugme>
  );
  const { rerender } = render(ekran(dugme(false)));
  const once = zemin();
  parmak('mouseDown');
  expect(zemin()).not.toBe(once);
  // No mouseUp is sent: the pressed state has to be dropped by the disabling alone.
  rerender(ekran(dugme(true)));
  rerender(ekran(dugme(false)));
  expect(zemin()).toBe(once);
});
