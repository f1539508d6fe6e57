/*
 * Checks that a strip starts over when another takes its place. It counts elements: a scroll turns
 * grey boxes into cards and raises the count, and a new title must bring the first count back.
 */
import { fireEvent } from '@testing-library/react';
import { ekranda } from '../ui/testEkrani';
import { IcerikWidgetYatay } from './IcerikWidgetYatay';
import { kartlariEkle } from './kartlar';

kartlariEkle({ serit: { deneme: () => <b>Kart</b> } });

const serit = (baslik: string) => (
  <IcerikWidgetYatay
    baslik={baslik}
    turu="deneme"
    liste={Array.from({ length: 30 }, (_, id) => ({ id }))}
  />
);

test('a strip in the view of one that was moved begins anew', async () => {
  const { container, rerender } = await ekranda(serit('Okurlar'));
  // A card has parts, the grey box in its place has none.
  const parcaSayisi = () => container.querySelectorAll('*').length;
  const ilk = parcaSayisi();
  fireEvent.scroll(container.querySelector('[class*="overflowX"]') as Element);
  expect(parcaSayisi()).toBeGreaterThan(ilk);
  // Both lists begin with id 0, so the title alone changes the strip's key.
  rerender(serit('Yazarlar'));
  expect(parcaSayisi()).toBe(ilk);
});
