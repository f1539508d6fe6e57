/*
 * Checks the card's background before and after it becomes the chosen one under the night theme,
 * and the picture that a book without a cover gets.
 */
import { screen } from '@testing-library/react';
import { MevcutTemaContext } from '../../style/temaContext';
import { ekranda } from '../../ui/testEkrani';
import { KitapListDikey } from './KitapListDikey';

const kart = (seciliId: number) => (
  <MevcutTemaContext value="gece">
    <KitapListDikey
      veri={{ id: 5, seo_adi: 'kasagi', adi: 'Kaşağı', resim: 'kasagi.jpg' }}
      seciliId={seciliId}
    />
  </MevcutTemaContext>
);

test('a card that becomes the chosen one at night gets the dark grey', async () => {
  const { rerender } = await ekranda(kart(0));
  // A function, so that the style is read anew after the rerender. Moving seciliId from 0 to 5
  // matches the book's id 5.
  const zemin = () => getComputedStyle(screen.getByRole('button')).backgroundColor;
  expect(zemin()).toBe('rgba(0, 0, 0, 0)');
  rerender(kart(5));
  expect(zemin()).toBe('rgb(58, 58, 58)');
});

test('a book without a cover does not look as if it were still loading', async () => {
  await ekranda(<KitapListDikey veri={{ id: 34, seo_adi: 'x', adi: 'Kapaksız', resim: '' }} />);
  expect(screen.getByAltText('Kapaksız').getAttribute('src')).toContain('resimyok');
});
