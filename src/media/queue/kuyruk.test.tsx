/*
 * Runs the real queue, its senders and the feed lines against a fake service. Gozlemci hands the
 * hooks' current values to module variables, the tests add jobs through `ekle`, let time pass with
 * `cevapGelsin`, and then look at the job states, the requests in `servis.gidenler` and the
 * published changes. Each test starts with a new service and a new screen, so the order of
 * requests and jobs can be compared from index 0.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import type { DegisimKaydi } from '../../api/DegisimKaydi';
import { sahteServis } from '../../api/testIstekleri';
import { useGetDataDegisimler } from '../../api/useGetDataDegisimler';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { sessionManager } from '../../state/sessionManager';
import { ekranda } from '../../ui/testEkrani';
import type { KuyrukIsi } from './KuyrukIsi';
import { KuyrukIsleBase } from './KuyrukIsleBase';
import { useKuyruk } from './KuyrukProvider';
import { KuyrukRender } from './KuyrukRender';
import { mesajSoketiVer } from './mesajSoketi';
import { useKuyrukEkle } from './useKuyrukEkle';

let servis: ReturnType<typeof sahteServis>;
let kuyruk: KuyrukIsi[];
let yayinlananlar: DegisimKaydi[];
let ekle: ReturnType<typeof useKuyrukEkle>;
let yayinla: ReturnType<typeof useSetDataDegisim>;

/**
 * Copies the values on every render, so a test reads the queue as last rendered and can call the
 * hooks' functions from outside React. The KuyrukIsleBase it renders is what starts the jobs.
 */
function Gozlemci() {
  kuyruk = useKuyruk();
  ekle = useKuyrukEkle();
  yayinla = useSetDataDegisim();
  useGetDataDegisimler((kayit) => yayinlananlar.push(kayit));
  return <KuyrukIsleBase />;
}
// In turns: on a busy machine a single wait would be over before what it waits for has had its own.
const cevapGelsin = () =>
  act(async () => {
    for (let tur = 0; tur < 10; tur++) await new Promise((bitti) => setTimeout(bitti, 2));
  });
const gidenYollar = () => servis.gidenler.map(({ adres }) => new URL(adres).pathname);
/**
 * Form fields come back as text, which is why the tests expect '2.5' and not 2.5. A request that
 * was not made gives an empty object.
 */
const alanlar = (sira: number) =>
  Object.fromEntries((servis.gidenler[sira]?.istek.body as FormData | undefined) ?? []);

beforeAll(() => sessionManager.initialize());
beforeEach(async () => {
  servis = sahteServis();
  localStorage.clear();
  yayinlananlar = [];
  await ekranda(<Gozlemci />);
});

test('jobs added together start at once, each a single time', async () => {
  servis.cevap = {};
  // All three are added inside one act, so KuyrukIsle meets them in a single pass.
  await act(async () => {
    ekle('mesajResimGonder', { konusmaId: 3, resimUri: 'blob:a', id: '17' }, false);
    ekle('mesajSesGonder', { konusmaId: 3, ses: 'blob:b', saniye: 2.5, id: '18' }, false);
    ekle('videoGonder', { id: 9, video: 'blob:c' }, true);
  });
  await cevapGelsin();
  expect(kuyruk.map(({ durum }) => durum)).toEqual(['isleniyor', 'isleniyor', 'isleniyor']);
  // The whole list is compared, so a job started twice would show up as a fourth path.
  expect(gidenYollar()).toEqual([
    '/v2/mesajlar/resimGonder',
    '/v2/mesajlar/sesGonder',
    '/v2/videolar/yukle',
  ]);
  expect(alanlar(1)).toMatchObject({ konusmaId: '3', saniye: '2.5' });
  // The phone does not always know a video's length.
  expect(alanlar(2)).toMatchObject({ id: '9', saniye: '0', genislik: '0' });
});

test('photos and videos of a conversation leave in their order, each after the answer to the one before', async () => {
  const { fetch } = globalThis;
  const cevapVerenler: (() => void)[] = [];
  globalThis.fetch = (async (...istek: Parameters<typeof fetch>) => {
    const cevap = await fetch(...istek);
    // Only answers to http addresses are held back until the test lets them go; a fetch of a
    // 'blob:' address passes straight through.
    if (`${istek[0]}`.startsWith('http')) {
      await new Promise<void>((coz) => cevapVerenler.push(coz));
    }
    return cevap;
  }) as typeof fetch;
  await act(async () => {
    ekle('mesajResimGonder', { konusmaId: 4, resimUri: 'blob:a', id: '17' }, false);
    ekle('mesajVideoGonder', { konusmaId: 4, videoUri: 'blob:b', id: '18' }, false);
    ekle('mesajResimGonder', { konusmaId: 5, resimUri: 'blob:c', id: '19' }, false);
  });
  await cevapGelsin();
  // The two photos belong to conversations 4 and 5, which do not wait for each other. The video of
  // conversation 4 waits behind its photo.
  const ilkler = ['/v2/mesajlar/resimGonder', '/v2/mesajlar/resimGonder'];
  expect(gidenYollar()).toEqual(ilkler);
  // Lets the answer to the first photo of conversation 4 through, which frees the line for the
  // video.
  cevapVerenler[0]?.();
  await cevapGelsin();
  expect(gidenYollar()).toEqual([...ilkler, '/v2/mesajlar/videoGonder']);
  // Releases what is still held, so that no upload stays open after the test; releasing the first
  // one again does nothing.
  for (const cevapVer of cevapVerenler) cevapVer();
  await cevapGelsin();
});

// In the first row the stored id 500 replaces '17', which lives on as `eskiId`. In the second the
// service answered without a message, so the temporary one is marked deleted, nobody is told, and
// no `cevapsizdenBeri` is added.
test.each([
  [
    'stored, it takes the place of the one shown, and the others are told',
    { bilgi: 1, _sonuc: { mesaj: { id: 500, resim: 'r' } } },
    { eskiId: '17', isGonderiliyor: false, id: 500, resim: 'r' },
    [{ id: 500, resim: 'r' }],
  ],
  ['not stored, it goes', { bilgi: 1 }, { eskiId: '17', id: '17', silindi: 1 }, []],
])('a photo message: %s', async (_durum, cevap, kayit, duyurulan) => {
  servis.cevap = { metin: JSON.stringify(cevap) };
  const duyulanlar: object[] = [];
  const birak = mesajSoketiVer((mesaj) => duyulanlar.push(mesaj));
  await act(async () =>
    ekle('mesajResimGonder', { konusmaId: 4, resimUri: 'blob:a', id: '17' }, false),
  );
  await cevapGelsin();
  // The list of listeners belongs to the module and would outlive this test, so the listener has
  // to be taken off.
  birak();
  expect(yayinlananlar).toEqual([['mesaj', kayit]]);
  expect(duyulanlar).toEqual(duyurulan);
});

// The returned video decides, not `bilgi`: the second answer has `bilgi: 1` but no video and still
// counts as failed.
test.each([
  [{ bilgi: 1, _sonuc: { video: { id: 9 } } }, 'basarili'],
  [{ bilgi: 1, _sonuc: {} }, 'hatali'],
  [{ hata: 1, hataMesaji: 'Olmadı' }, 'hatali'],
])('the video of a post answered with %j', async (cevap, durum) => {
  servis.cevap = { metin: JSON.stringify(cevap) };
  await act(async () => ekle('videoGonder', { id: 9, video: 'blob:c', saniye: 12 }, true));
  await cevapGelsin();
  expect(kuyruk[0]?.durum).toBe(durum);
});

test('a video that did not arrive is offered again by the next start, until it has', async () => {
  const yenidenBasla = async () => {
    // Unmounting loses the queue, which is React state, but not the list that the phone keeps.
    // What shows up after a restart therefore comes from that list.
    cleanup();
    await ekranda(
      <>
        <Gozlemci />
        <KuyrukRender />
      </>,
    );
    await cevapGelsin();
  };
  // Still set during the restart, so the question about the video goes unanswered too; that is no
  // proof of deletion, and the job is offered as failed.
  servis.cevap = { kopuk: true };
  await act(async () => ekle('videoGonder', { id: 12, video: 'blob:c' }, true));
  await cevapGelsin();
  await yenidenBasla();
  servis.cevap = { metin: '{"bilgi":1,"_sonuc":{"video":{"id":12}}}' };
  fireEvent.click(screen.getByText('YENİDEN DENE'));
  await cevapGelsin();
  // One is the first attempt and one the retry. The path is filtered because a restart also asks
  // the service about unfinished videos.
  expect(gidenYollar().filter((yol) => yol === '/v2/videolar/yukle')).toHaveLength(2);
  expect(kuyruk.map(({ durum }) => durum)).toEqual(['basarili']);
  await yenidenBasla();
  expect(kuyruk).toEqual([]);

  // Nor is one whose post its writer has deleted.
  servis.cevap = { kopuk: true };
  await act(async () => ekle('videoGonder', { id: 13, gonderiId: 130, video: 'blob:c' }, true));
  await cevapGelsin();
  // The id is text here and the number 130 in the job; they match because useYarimVideolar
  // compares both as strings.
  act(() => yayinla('gonderi', '130'));
  expect(kuyruk).toEqual([]);
  // The job has already left the queue; the restart shows that the video has left the stored list
  // as well.
  await yenidenBasla();
  expect(kuyruk).toEqual([]);
});
