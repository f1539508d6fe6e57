/*
 * Drives the post menu and two of its hooks through mounted components, with the GET hook replaced
 * by a recorder. Requests land in the shared list gidenler as text made of the url and the id or
 * year, and the menu in the reply is whatever the variable menu holds at that moment, so a test
 * sets it before it opens the menu. The menu tests render Satir, open and close the menu with ac
 * and kapat, and compare the recorded requests. The last two tests call useMenuDegisti and
 * useSecim directly and look at the store or at the chosen value.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import { modalKapatKodu } from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { ekranda } from '../../../ui/testEkrani';
import { useGonderiStyle } from '../useGonderiStyle';
import { GonderiMenuBase } from './GonderiMenuBase';
import type { GonderiMenusu } from './menuKaydi';
import { useMenuDegisti } from './useMenuDegisti';
import { useSecim } from './useSecim';

const gidenler: string[] = [];
let menu: GonderiMenusu | undefined;
/**
 * An id wins over a year, and a request with neither leaves the bare url because of the trim: a
 * goal with sene 2026 is recorded as 'okumaHedefiSil 2026'.
 */
const mockApiGet = async (url: string, { id, sene }: { id?: unknown; sene?: unknown } = {}) => {
  gidenler.push(`${url} ${id ?? sene ?? ''}`.trim());
  return { bilgi: 1, menu } as ApiCevabi;
};
// The factory is hoisted above the imports, and Jest lets it name outside variables only when they
// begin with "mock". It reads mockApiGet inside the hook, once the constant has its value.
jest.mock('../../../api/useApiGet', () => ({
  ...jest.requireActual('../../../api/useApiGet'),
  useApiGet: () => mockApiGet,
}));
beforeEach(() => gidenler.splice(0));

function Satir(gonderi: Gonderi) {
  const styles = useGonderiStyle('normal');
  return <GonderiMenuBase gonderi={gonderi} uxTuru="normal" styles={styles} />;
}
const ac = async () => {
  await act(async () => fireEvent.click(screen.getByLabelText('Gönderi Seçenekleri')));
  await screen.findByText('Bağlantıyı Kopyala');
};
const kapat = async () => {
  await act(async () => void store.dispatch(modalKapatKodu(String(Math.random()))));
  expect(screen.queryByText('Bağlantıyı Kopyala')).toBeNull();
};

test('the menu is asked for once, and anew after a change, a failure or for the next post of the row', async () => {
  const { rerender } = await ekranda(<Satir id={5} />);
  // Opens and closes the menu once. The splice takes the requests out as it compares them, so a
  // step sees none from the step before.
  const istenenler = async (...beklenen: string[]) => {
    await ac();
    await kapat();
    expect(gidenler.splice(0)).toEqual(beklenen);
  };
  // A reply without a menu counts as a failure and is not kept, so the next opening asks again;
  // the one after that is served from what was read.
  menu = undefined;
  await istenenler('gonderiMenu 5');
  menu = { bildirimDurumu: 1 };
  await istenenler('gonderiMenu 5');
  await istenenler();
  await ac();
  await act(async () => fireEvent.click(await screen.findByText('Yorum bildirimlerini aç')));
  await waitFor(() => expect(screen.queryByText('Bağlantıyı Kopyala')).toBeNull());
  // This request carries its id in the url and passes no data, hence the different shape of the
  // text.
  expect(gidenler.splice(0)).toEqual(['gonderi_takipet?id=5']);
  // The switch raised the version of post 5 through menulerEskidi, so the menu that was read
  // before no longer serves.
  await istenenler('gonderiMenu 5');
  rerender(<Satir id={6} />);
  await istenenler('gonderiMenu 6');
});

const silinenler: [ad: string, gonderi: Omit<Gonderi, 'id'>, istek: string][] = [
  [
    'a goal by its year',
    { turu: 'okuma_hedefleri', alt: { okuma_hedefleri: { sene: 2026 } } },
    'okumaHedefiSil 2026',
  ],
  [
    'a review by its book',
    { turu: 'yorumlar', turualt: 'kitaplar', icerikidalt: 7 },
    'kitapIncelemeSil 7',
  ],
  ['a video by its own id', { turu: 'videolar', icerikid: 8 }, 'v2/videolar/sil 8'],
];
test.each(silinenler)('the menu deletes %s', async (_ad, gonderi, istek) => {
  menu = { kaldir: 'Gönderiyi sil' };
  await ekranda(<Satir id={5} {...gonderi} />);
  await ac();
  // The first click chooses the row by its title from the reply, the second confirms the question;
  // the deletion is sent after that.
  for (const yazi of ['Gönderiyi sil', 'Tamam']) {
    const satir = await screen.findByText(yazi);
    await act(async () => fireEvent.click(satir));
  }
  expect(gidenler).toEqual(['gonderiMenu 5', istek]);
});

const degisimler: [ad: string, gonderi: unknown, yayinlanan: object | undefined][] = [
  ['the post itself, its id as text', { id: '5', isArsiv: 1 }, { id: 5, isArsiv: 1 }],
  ['a map with the post', { 5: { sabit: 1 } }, { id: 5, sabit: 1 }],
  ['a map of others', { 6: { sabit: 1 } }, undefined],
  ['nothing', undefined, { id: 5 }],
];
test.each(degisimler)('a change of a post that comes as %s', (_ad, gonderi, yayinlanan) => {
  const kuyruk = () => store.getState().dataDegisim.degisimler as [string, Partial<Gonderi>][];
  const once = kuyruk().length;
  const { result } = renderHook(() => useMenuDegisti({ id: 5 }));
  act(() => result.current({ gonderi }));
  // The time differs from run to run, so it is only checked for being there and then left out; a
  // change without it would yield undefined and fail the comparison.
  const yeniler = kuyruk()
    .slice(once)
    .map(([, { gonderiDetayYenile, ...alanlar }]) => gonderiDetayYenile && alanlar);
  expect(yeniler).toEqual(yayinlanan ? [yayinlanan] : []);
});

test('a choice that could not be kept gives way to the old one, unless another was made since', async () => {
  const { result } = renderHook(() => useSecim('2'));
  const sec = (yeni: string, oldu: boolean) =>
    act(() => result.current.sec(yeni, async () => oldu));
  await sec('3', false);
  expect(result.current.secili).toBe('2');
  await sec('4', true);
  // Holds the resolver of the pending choice, so that the test decides when '5' is refused. By
  // then '3' has been chosen, and a blind return to the value before '5' would show '4'.
  let geri: (oldu: boolean) => void = () => {};
  await act(async () => {
    void result.current.sec('5', () => new Promise((coz) => (geri = coz)));
  });
  await sec('3', true);
  await act(async () => geri(false));
  expect(result.current.secili).toBe('3');
});
