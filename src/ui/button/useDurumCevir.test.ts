/*
 * Plays short scripts of presses, record changes, answers and replies against a made-up service
 * and checks what useDurumCevir shows and sends. `sahne` sets up a view with its queues, and a
 * step (`Adim`) acts on that scene. A table row gives the steps, then the side and loading flag
 * that the view must end with, then the log of requests and of presses told to wait. Requests and
 * questions stay open until a step settles the oldest one, so a row can put other events in
 * between.
 */
import { act, renderHook } from '@testing-library/react';
import { sessionManager } from '../../state/sessionManager';
import '../../state/store';
import { useDurumCevir } from './useDurumCevir';

type Kayit = { id: number; durum?: boolean; soruldu?: number; disabled?: boolean };
let sira = 0;

/** A view that shows one record after another, and a service that answers when it is told to. */
function sahne({ soruVar = false } = {}) {
  // A press is shared by key and outlives its view, so a scene needs keys that no earlier one
  // used: the first has "11" and "12" for records 1 and 2, the second "21" and "22".
  sira += 10;
  const olanlar: string[] = [];
  // Settled oldest first: with requests open for records 1 and 2, the next reply goes to record 1.
  const cevaplar: ((hata?: number) => void)[] = [];
  const sorular: (() => void)[] = [];
  const gorunum = (ilk: Kayit) =>
    renderHook(
      ({ id, ...durum }: Kayit) =>
        useDurumCevir({
          ...durum,
          anahtar: String(sira + id),
          titresim: 'dokunma',
          onBekle: () => olanlar.push('wait'),
          sor: soruVar ? (_yeni, evet) => sorular.push(evet) : undefined,
          // Logs the id that the view had when this function was made, which shows whether a late
          // answer still reaches the record that was pressed.
          gonder: (yeni) => {
            olanlar.push(`${id}:${yeni}`);
            return new Promise((coz) => cevaplar.push((hata) => coz({ hata })));
          },
        }),
      { initialProps: ilk },
    );
  const bir = gorunum({ id: 1, durum: false });
  const gorunen = ({ result } = bir) => [result.current.durum, result.current.loading];
  // Reads `result.current` at the press, so the newest drawing is used; the async `act` lets
  // pending promises run before the next step.
  const bas = ({ result } = bir) => act(async () => void result.current.cevir());
  const cevap = (hata?: number) => act(async () => void cevaplar.shift()?.(hata));
  const evet = () => act(async () => void sorular.shift()?.());
  return { ...bir, gorunum, olanlar, gorunen, bas, cevap, evet };
}

type Adim = (s: ReturnType<typeof sahne>) => unknown;
const bas: Adim = (s) => s.bas();
const evet: Adim = (s) => s.evet();
const kabul: Adim = (s) => s.cevap();
const ret: Adim = (s) => s.cevap(1);
const kayit =
  (id: number, durum?: boolean, disabled?: boolean): Adim =>
  (s) =>
    s.rerender({ id, durum, disabled });

const BEKLER = true;
/**
 * In "another record pressed meanwhile" the log gets 1:true and then 2:false. The refusal settles
 * record 1 and the acceptance record 2, so the view on record 2 ends at false and not loading.
 */
const durumlar: [ad: string, adimlar: Adim[], gorunen: unknown[], olanlar: string[]][] = [
  ['shows at once', [bas], [true, BEKLER], ['1:true']],
  ['accepted, the record not told', [bas, kabul], [true, false], ['1:true']],
  ['refused', [bas, ret], [false, false], ['1:true']],
  [
    'refused, the record told both times',
    [bas, kayit(1, true), ret, kayit(1, false)],
    [false, false],
    ['1:true'],
  ],
  ['pressed twice', [bas, bas, kabul], [true, false], ['1:true', 'wait']],
  [
    'pressed again after the reply',
    [bas, kabul, bas, kabul],
    [false, false],
    ['1:true', '1:false'],
  ],
  [
    'changed elsewhere afterwards',
    [bas, kabul, kayit(1, true), kayit(1, false)],
    [false, false],
    ['1:true'],
  ],
  ['another record meanwhile', [bas, kayit(2, false)], [false, false], ['1:true']],
  [
    'another record pressed meanwhile',
    [bas, kayit(2, true), bas, ret, kabul],
    [false, false],
    ['1:true', '2:false'],
  ],
  ['back before the reply', [bas, kayit(2, false), kayit(1, false)], [true, BEKLER], ['1:true']],
  [
    'back after a refusal',
    [bas, kayit(2, false), ret, kayit(1, false)],
    [false, false],
    ['1:true'],
  ],
  ['no known side', [kayit(1), bas], [undefined, false], []],
  ['disabled', [kayit(1, false, true), bas], [false, false], []],
];
test.each(durumlar)('%s', async (_ad, adimlar, gorunen, olanlar) => {
  const s = sahne();
  for (const adim of adimlar) await adim(s);
  expect([s.gorunen(), s.olanlar]).toEqual([gorunen, olanlar]);
});

/**
 * With a question in between, nothing is sent until `evet`. Asked twice from false, the first yes
 * sends 1:true; by the second the side is already true, no longer the one pressed, so nothing more
 * goes out.
 */
const sorular: [ad: string, adimlar: Adim[], gorunen: unknown[], olanlar: string[]][] = [
  ['not answered', [bas], [false, false], []],
  ['agreed to', [bas, evet], [true, BEKLER], ['1:true']],
  ['asked twice, agreed to twice', [bas, bas, evet, kabul, evet], [true, false], ['1:true']],
  ['come about before the answer', [bas, kayit(1, true), evet], [true, false], []],
  ['for a record that has left the view', [bas, kayit(2, true), evet], [true, false], ['1:true']],
  ['disabled before the answer', [bas, kayit(1, false, true), evet], [false, false], []],
];
test.each(sorular)('a question: %s', async (_ad, adimlar, gorunen, olanlar) => {
  const s = sahne({ soruVar: true });
  for (const adim of adimlar) await adim(s);
  expect([s.gorunen(), s.olanlar]).toEqual([gorunen, olanlar]);
});

test.each([
  ['agreed to', undefined, true],
  ['refused', 1, false],
])('a press outlives its view: %s, it shows so in every other one', async (_ad, hata, sonuc) => {
  const s = sahne();
  const ustteki = s.gorunum({ id: 1, durum: false });
  await s.bas();
  // The view that sent the request is gone before the reply; the other two must still follow it
  // through their shared key.
  s.unmount();
  const yeni = s.gorunum({ id: 1, durum: false });
  expect([ustteki, yeni].map(s.gorunen)).toEqual([
    [true, BEKLER],
    [true, BEKLER],
  ]);
  await s.bas(yeni);
  expect(s.olanlar).toEqual(['1:true', 'wait']);
  await s.cevap(hata);
  expect([ustteki, yeni].map(s.gorunen)).toEqual([
    [sonuc, false],
    [sonuc, false],
  ]);
});

test('a sheet that comes back shows what was agreed to since its record was asked for, elsewhere too', async () => {
  const s = sahne();
  // One millisecond off on either side keeps the two times apart from the agreed change even when
  // the clock has not moved: the earlier one must show the agreed side, the later one the record's
  // own.
  const soruldu = Date.now() - 1;
  await s.bas();
  await s.cevap();
  const gelenler = [soruldu, Date.now() + 1].map((an) =>
    s.gorunen(s.gorunum({ id: 1, durum: false, soruldu: an })),
  );
  expect(gelenler).toEqual([
    [true, false],
    [false, false],
  ]);
});

test('the end of what one member has pressed is not the end of the next one’s press', async () => {
  const s = sahne();
  await s.bas();
  s.unmount();
  // A new session starts while the first request is still open; the same key must then show the
  // record's own side and take a press.
  sessionManager.setOturumKodu('emily');
  const yeni = s.gorunum({ id: 1, durum: false });
  expect(s.gorunen(yeni)).toEqual([false, false]);
  await s.bas(yeni);
  // This refusal settles the first session's request, the oldest in the queue, so the second press
  // must stay on its way until the next reply.
  await s.cevap(1);
  expect(s.gorunen(yeni)).toEqual([true, BEKLER]);
  await s.cevap();
  expect(s.gorunen(yeni)).toEqual([true, false]);
});
