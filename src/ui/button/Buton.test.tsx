/*
 * Renders real buttons to the DOM and checks what a user meets: presses, dimming, role, name and
 * size. The assertions read computed styles, so they cover the path from class name to style as
 * well.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { MevcutTemaContext } from '../../style/temaContext';
import { BpContext } from '../../style/windowSizeContext';
import { IkonMtEkle } from '../icon/ikonlar';
import { Buton } from './Buton';
import { ButonIkon } from './ButonIkon';

/**
 * Supplies a fixed breakpoint and theme through the two contexts.
 */
const ciz = (icerik: ReactNode) =>
  render(
    <BpContext value="sm">
      <MevcutTemaContext value="gunduz">{icerik}</MevcutTemaContext>
    </BpContext>,
  );

test.each([{ loading: true }, { disabled: true }])(
  'a button that is %p is dimmed and hears no press',
  (durum) => {
    const onPress = jest.fn();
    ciz(
      <Buton {...durum} onPress={onPress}>
        Kaydet
      </Buton>,
    );
    const buton = screen.getByRole('button');
    fireEvent.click(buton);
    // loading must block presses just as disabled does, since butonCoz merges the two.
    expect(onPress).not.toHaveBeenCalled();
    expect(getComputedStyle(buton).opacity).toBe('0.65');
  },
);

// ButonBase sets noPress when there is no onPress.
test('a button without an action is no button to a screen reader', () => {
  ciz(<Buton>Kaydet</Buton>);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a round button is named by its title and as large as its size', () => {
  ciz(<ButonIkon Ikon={IkonMtEkle} size="small" accessTitle="Ekle" onPress={() => {}} />);
  // The small size has the classes h-7 w-7, and 7 steps of 4 pixels make 28.
  const { width, height } = getComputedStyle(screen.getByRole('button', { name: 'Ekle' }));
  expect([width, height]).toEqual(['28px', '28px']);
});
