/*
 * Checks that a follow survives when a list reuses one button for different rows. The small
 * component stands for such a list: its rows sit in a ref that published changes replace, and a
 * button flips between them.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useRef, useState } from 'react';
import { useGetDegisimlerListe } from '../../api/useGetDataDegisimler';
import type { Konu } from '../../records/konu';
import { ekranda } from '../../ui/testEkrani';
import { KonuTakipButon } from './KonuTakipButon';

const konular: Konu[] = [
  { id: 1, seo_adi: 'siir', adi: 'Şiir', isTakip: 0, renderTuru: 'konu' },
  { id: 2, seo_adi: 'roman', adi: 'Roman', isTakip: 0, renderTuru: 'konu' },
];

/** One place on the screen, which shows one topic after the other. */
function TekSatir() {
  const satirlar = useRef(konular);
  // Flips between 0 and 1. The follow button has no key, so React keeps the same instance for both
  // topics, which is the situation under test.
  const [sira, setSira] = useState(0);
  useGetDegisimlerListe(satirlar, (yeni) => {
    satirlar.current = yeni;
  });
  const konu = satirlar.current[sira] as Konu;
  return (
    <>
      <button type="button" onClick={() => setSira(1 - sira)}>
        kaydir
      </button>
      <KonuTakipButon konu={konu} />
    </>
  );
}

test('a followed topic is still followed when its row comes back', async () => {
  // The request never settles, so what the test sees comes from the press itself and not from an
  // answer.
  globalThis.fetch = () => new Promise(() => {});
  await ekranda(<TekSatir />);
  fireEvent.click(screen.getByText('Takip Et'));
  fireEvent.click(screen.getByText('kaydir'));
  // The second topic must not inherit the first one's state.
  expect(screen.getByText('Takip Et')).toBeTruthy();
  fireEvent.click(screen.getByText('kaydir'));
  expect(screen.getByText('Takip')).toBeTruthy();
});
