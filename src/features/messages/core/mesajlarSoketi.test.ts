/*
 * Runs the socket module against a mocked connection: the tests call its registered handlers by
 * hand and read what it emitted, requested or reported from shared arrays. The module keeps its
 * unread messages, queues and sent marks from one test to the next, so the tests rely on their
 * order and on new message ids.
 */
import type { Konusma, Mesaj } from '../../../records/konusma';
import { bosMesaj } from './bosMesaj';
import { araclariVer, gruplariTani, sohbetKaydet, useMesajlarSocket } from './mesajlarSoketi';

const mockDinleyiciler: Record<string, (...degerler: unknown[]) => void> = {};
const mockGidenler: unknown[][] = [];
jest.mock('./soketIstemcisi', () => ({
  soketiBirak: () => {},
  initSocket: () => ({
    connected: true,
    // Has to answer from the registered handlers, as the module adds its own only while
    // 'yeniMesaj' has none.
    hasListeners: (olay: string) => olay in mockDinleyiciler,
    on: (olay: string, isle: () => void) => Object.assign(mockDinleyiciler, { [olay]: isle }),
    emit: (...giden: unknown[]) => void mockGidenler.push(giden),
  }),
}));

const degisenler: Partial<Mesaj>[] = [];
const eklenenler: unknown[] = [];
const konusmalar: Partial<Konusma>[] = [];
const istekler: unknown[] = [];
const m = (id: number, uyeId: number): Mesaj => ({
  ...bosMesaj(),
  id,
  konusmaid: 803,
  durum: '0',
  uye: { id: uyeId },
});
/**
 * 801 is neither a group nor open in a thread, so its messages go to the list entry and a read
 * mark counts at once.
 */
const baskaKonusmada = (id: number, uyeId: number) => ({ ...m(id, uyeId), konusmaid: 801 });

beforeAll(() => {
  jest.useFakeTimers();
  araclariVer({
    uyeId: 1,
    mesajDegisti: (mesaj) => void degisenler.push(mesaj),
    konusmaDegisti: (konusma) => void konusmalar.push(konusma),
    // push returns the new length, which is never 0 here, so each request counts as taken.
    gonder: async (...istek) => !!istekler.push(istek),
    yenidenCek: () => {},
  });
  gruplariTani([{ konusmaid: 803, isGrup: 1 }]);
  sohbetKaydet({ current: { konusmaId: 803, mesajEkle: ({ id }) => void eklenenler.push(id) } });
  useMesajlarSocket().current.join(803);
});

test('in a group the mark of another reader is not the member’s own', () => {
  const { yeniMesaj, okundu } = mockDinleyiciler;
  const soket = useMesajlarSocket().current;
  // The own message comes first on purpose: after 90 it would mark 90 as read, since 90 <= 91.
  yeniMesaj?.(m(91, 1));
  yeniMesaj?.(m(90, 2));
  // The first event is handled at once; those that follow within 150 ms wait for the timer.
  jest.advanceTimersByTime(150);
  expect(eklenenler).toEqual([91, 90]);
  degisenler.length = 0;
  // 90 is still unread by the member, so in a group this mark only schedules a question to the
  // service. 91 is their own and changes directly.
  okundu?.(90);
  okundu?.(91);
  jest.advanceTimersByTime(150);
  expect(degisenler).toEqual([{ id: 91, durum: '1' }]);
  soket.okudum(803, 90);
  soket.okudum(803, 90);
  expect(mockGidenler).toEqual([
    ['join_room', 803],
    ['okudum', 803, 90],
  ]);
  // okudum has taken 90 off the unread ones, so the same event now changes the message.
  okundu?.(90);
  jest.advanceTimersByTime(150);
  expect(degisenler.slice(1)).toEqual([
    { id: 90, durum: '1' },
    { id: 90, durum: '1' },
  ]);
});

test('a conversation counts as read once the member reads it, or writes in it, on another phone', () => {
  const { yeniMesaj, okundu } = mockDinleyiciler;
  yeniMesaj?.(baskaKonusmada(95, 2));
  yeniMesaj?.(baskaKonusmada(96, 1));
  yeniMesaj?.(baskaKonusmada(97, 2));
  okundu?.(97);
  jest.advanceTimersByTime(150);
  // 95 arrives unread, the member's own 96 clears it, 97 is unread again, and its mark clears
  // that.
  expect(konusmalar.map(({ okunma }) => okunma)).toEqual([0, '1', 0, '1']);
});

test('what one member of a group has read at once, the others are still told of', async () => {
  const soket = useMesajlarSocket().current;
  soket.sendMessageSocket(m(101, 1));
  soket.sendMessageSocket(baskaKonusmada(102, 1));
  // Both are marked read before the 5000 ms push delay ends: 102 leaves the queue, 101 stays
  // because its conversation is a group.
  for (const id of [101, 102]) mockDinleyiciler.okundu?.(id);
  await jest.advanceTimersByTimeAsync(5000);
  expect(istekler).toContainEqual(['v2/mesajlar/push', { idler: '101' }]);
});

test('a conversation shows as read once the service knows that all of it is: a list may have been read before', async () => {
  const soket = useMesajlarSocket().current;
  for (const id of [110, 111]) mockDinleyiciler.yeniMesaj?.(m(id, 2));
  jest.advanceTimersByTime(150);
  // The reads queued by the earlier tests have reported 803 as well, so the array is emptied
  // first.
  konusmalar.length = 0;
  soket.okudum(803, 110);
  await jest.advanceTimersByTimeAsync(3000);
  // The service has taken 110, but 111 is still unread and holds back the read mark of the
  // conversation.
  expect(konusmalar).toEqual([]);
  soket.okudum(803, 111);
  await jest.advanceTimersByTimeAsync(3000);
  expect(konusmalar).toMatchObject([{ konusmaid: 803, okunma: '1' }]);
});
