import type { Konusma, Mesaj } from '../../../records/konusma';
import { bosMesaj } from './bosMesaj';
import { araclariVer, sohbetKaydet, useMesajlarSocket } from './mesajlarSoketi';

const mockDinleyiciler: Record<string, (...degerler: unknown[]) => void> = {};
const mockGidenler: unknown[][] = [];
jest.mock('./soketIstemcisi', () => ({
  soketiBirak: () => {},
  initSocket: () => ({
    connected: true,
    hasListeners: (olay: string) => olay in mockDinleyiciler,
    on: (olay: string, isle: () => void) => Object.assign(mockDinleyiciler, { [olay]: isle }),
    emit: (...giden: unknown[]) => void mockGidenler.push(giden),
  }),
}));

const degisenler: Partial<Mesaj>[] = [];
const eklenenler: unknown[] = [];
const konusmalar: Partial<Konusma>[] = [];
const yenidenCekilenler: unknown[] = [];
const m = (id: number, uyeId: number): Mesaj => ({
  ...bosMesaj(),
  id,
  konusmaid: 803,
  durum: '0',
  uye: { id: uyeId },
});

beforeAll(() => {
  jest.useFakeTimers();
  araclariVer({
    uyeId: 1,
    mesajDegisti: (mesaj) => void degisenler.push(mesaj),
    konusmaDegisti: (konusma) => void konusmalar.push(konusma),
    gonder: async () => true,
    yenidenCek: async (...istenen) => void yenidenCekilenler.push(istenen),
  });
  sohbetKaydet({ current: { konusmaId: 803, mesajEkle: ({ id }) => void eklenenler.push(id) } });
  useMesajlarSocket().current.join(803);
});

test('in a group the mark of another reader is not the member’s own', () => {
  const { yeniMesaj, okundu } = mockDinleyiciler;
  const soket = useMesajlarSocket().current;
  yeniMesaj?.(m(90, 2));
  yeniMesaj?.(m(91, 1));
  jest.advanceTimersByTime(150);
  expect(eklenenler).toEqual([90, 91]);
  degisenler.length = 0;
  okundu?.(90);
  okundu?.(91);
  jest.advanceTimersByTime(150);
  expect(degisenler).toEqual([{ id: 91, durum: '1' }]);
  // Nor is it known to be another's: the member may have read on another phone.
  expect(yenidenCekilenler).toEqual([]);
  jest.advanceTimersByTime(6000);
  expect(yenidenCekilenler).toEqual([[803, '90']]);
  soket.okudum(803, 90);
  soket.okudum(803, 90);
  expect(mockGidenler).toEqual([
    ['join_room', 803],
    ['okudum', 803, 90],
  ]);
  okundu?.(90);
  jest.advanceTimersByTime(150);
  expect(degisenler.slice(1)).toEqual([
    { id: 90, durum: '1' },
    { id: 90, durum: '1' },
  ]);
});

test('a conversation counts as read once the member writes in it on another phone', () => {
  const baskaKonusmada = (id: number, uyeId: number) => ({ ...m(id, uyeId), konusmaid: 801 });
  mockDinleyiciler.yeniMesaj?.(baskaKonusmada(95, 2));
  mockDinleyiciler.yeniMesaj?.(baskaKonusmada(96, 1));
  jest.advanceTimersByTime(150);
  expect(konusmalar).toMatchObject([{ okunma: 0 }, { okunma: '1' }]);
});
