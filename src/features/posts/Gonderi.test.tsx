/*
 * Renders posts with their real cards and checks which are drawn again after a like or a scroll,
 * which are shown at all, what a reused card forgets, and how close two taps must be to make a
 * like. A wrapper round the top part of the card notes the id of each post drawn, and the tests
 * about drawing read that list.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useRef, useState } from 'react';
import { useGetDegisimlerListe } from '../../api/useGetDataDegisimler';
import { kartlariKaydet } from '../../app/kartlariKaydet';
import type { Isaret } from '../../records/degerler';
import type { Gonderi as GonderiKaydi } from '../../records/gonderi';
import { ekranda } from '../../ui/testEkrani';
import { Gonderi } from './Gonderi';
import { listeRenderGonderi } from './listeRenderGonderi';

/**
 * One id per draw. Jest lets a mock factory use an outer variable only if its name begins with
 * "mock".
 */
const mockCizilenler: unknown[] = [];
jest.mock('./card/GonderiKartUstu', () => {
  // The real component is called as a plain function, so what it draws stays the same and only the
  // note is added.
  const { GonderiKartUstu } = jest.requireActual('./card/GonderiKartUstu');
  return {
    GonderiKartUstu: (p: { gonderi: { id: unknown } }) => {
      mockCizilenler.push(p.gonderi.id);
      return GonderiKartUstu(p);
    },
  };
});

const uye = { id: 2, adi: 'Mehmet Kaya', kadi: 'mehmet' };
const metni = (yazi: string) => ({ durumParse: { parse: [yazi], dolu: 1, key: yazi } });
const gonderi = (id: number, ek: Partial<GonderiKaydi> = {}): GonderiKaydi => ({
  id,
  uye,
  turu: 'duvar',
  renderTuru: 'gonderi',
  buton: { begeni: 0 as Isaret },
  alt: { duvar: metni(`yazı ${id}`) },
  ...ek,
});

// A quoted post is drawn by way of the card registry, which has to be filled before post 9 can
// appear.
beforeAll(kartlariKaydet);
beforeEach(() => {
  // No request is ever answered, so what changes on screen comes from the app itself.
  globalThis.fetch = () => new Promise(() => {});
  mockCizilenler.length = 0;
});

/** Rows of a list; a press on "kaydir" tells them that they have left the screen. */
function Satirlar({ ilk }: { ilk: GonderiKaydi[] }) {
  const satirlar = useRef(ilk);
  const [, ciz] = useState(0);
  const [isOnEkran, setIsOnEkran] = useState(true);
  // A like reaches the rows as a new array. Writing it to the ref draws nothing, hence the
  // counter.
  useGetDegisimlerListe(satirlar, (yeni) => {
    satirlar.current = yeni;
    ciz((sayi) => sayi + 1);
  });
  return (
    <>
      <button type="button" onClick={() => setIsOnEkran(!isOnEkran)}>
        kaydir
      </button>
      {satirlar.current.map((item) => (
        <div key={item.id}>{listeRenderGonderi({ item, isOnEkran, isOnEkranaYakin: true })}</div>
      ))}
    </>
  );
}

test('a like draws one card again, scrolling none but those that play or quote', async () => {
  const alinti = { gonderi_alintilamalar: { gonderi: gonderi(9) } };
  await ekranda(<Satirlar ilk={[gonderi(1), gonderi(2), gonderi(3, { alt: alinti })]} />);
  expect(mockCizilenler).toEqual([1, 2, 3, 9]);

  mockCizilenler.length = 0;
  await act(async () => fireEvent.click(screen.getAllByLabelText(/^Beğen /)[1] as HTMLElement));
  // Compared as a set because the liked card may be drawn up to twice; what matters is that 1, 3
  // and 9 are left alone.
  expect(new Set(mockCizilenler)).toEqual(new Set([2]));
  expect(mockCizilenler.length).toBeLessThanOrEqual(2);

  mockCizilenler.length = 0;
  await act(async () => fireEvent.click(screen.getByText('kaydir')));
  // Post 3 has a quote, so its card is given the screen flags and follows them. Post 9 has neither
  // a quote nor videos, so its card stays as it was.
  expect(mockCizilenler).toEqual([3]);
});

/**
 * Each case gives the fields of the post, whether its text is to be seen, and at times uxYer,
 * which is a prop of the card and no field. The archive flag comes as a number or as text, and '0'
 * must count as not hidden although it is a truthy string.
 */
const kapilar: [ad: string, p: Partial<GonderiKaydi> & { uxYer?: string }, cizilirMi: boolean][] = [
  ['removed', { gizleRender: true }, false],
  ['without its author', { uye: undefined }, false],
  ['hidden from the feed', { oneriGizle: 1, yer: 'kisaVideolar' }, false],
  ['hidden from the feed, in a topic', { oneriGizle: 1, yer: 'konu' }, true],
  ['archived and hidden', { isArsiv: 1, isArsivGizlendi: '1', yer: 'akis' }, false],
  ['archived and hidden, in the archive', { isArsiv: 1, isArsivGizlendi: 1, yer: 'arsiv' }, true],
  [
    'archived and hidden, on its own page',
    { isArsiv: 1, isArsivGizlendi: 1, uxYer: 'gonderi' },
    true,
  ],
  ['archived', { isArsiv: 1, isArsivGizlendi: '0', yer: 'akis' }, true],
];
test.each(kapilar)('a post that is %s', async (_ad, { uxYer, ...alanlar }, cizilirMi) => {
  await ekranda(<Gonderi gonderiVeri={gonderi(1, alanlar)} uxYer={uxYer} />);
  expect(screen.queryByText('yazı 1') !== null).toBe(cizilirMi);
});

test('a card that a list hands on shows neither the opened warning nor the heart of its last post', async () => {
  const uyari = { baslik: 'Sürprizbozan', bilgi: '', dugme: 'Göster' };
  const { rerender } = await ekranda(<Gonderi gonderiVeri={gonderi(1, { uyari })} />);
  expect(screen.queryByText('yazı 1')).toBeNull();
  await act(async () => fireEvent.click(screen.getByText('Göster')));
  expect(screen.getByText('yazı 1')).toBeTruthy();
  // The same post with its id as text: it must not pass for another one, so the opened warning
  // stays open.
  const metinId = { ...gonderi(1, { uyari }), id: '1' };
  await act(async () => rerender(<Gonderi gonderiVeri={metinId} />));
  expect(screen.getByText('yazı 1')).toBeTruthy();
  // A different id in the same mounted component, as when a list reuses a row: the warning has to
  // be closed again.
  await act(async () => rerender(<Gonderi gonderiVeri={gonderi(2, { uyari })} />));
  expect(screen.queryByText('yazı 2')).toBeNull();
});

// The limit lies between 399 and 401 ms. The gap is also the post's id, so each case taps a post
// of its own.
test.each([
  [399, 1],
  [401, 0],
])('two taps %i ms apart like a post %i times', async (ara, begeni) => {
  await ekranda(<Satirlar ilk={[gonderi(ara)]} />);
  // The clock is set by hand for both taps, which makes the gap exact however slowly the test
  // runs.
  const saat = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  const yazi = screen.getByText(`yazı ${ara}`);
  await act(async () => fireEvent.click(yazi));
  saat.mockReturnValue(1e12 + ara);
  await act(async () => fireEvent.click(yazi));
  saat.mockRestore();
  expect(screen.queryAllByLabelText(/^Beğenmekten Vazgeç/)).toHaveLength(begeni);
});
