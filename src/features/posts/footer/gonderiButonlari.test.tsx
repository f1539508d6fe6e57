/*
 * Tests the post buttons against a server whose replies the tests hand out themselves. Each
 * request waits in a queue until a test answers it, so the state before, between and after replies
 * can be checked. Most tests show the same post in two places and read the buttons' accessible
 * labels, which carry both state and count.
 */
import { act, fireEvent, renderHook, screen, within } from '@testing-library/react';
import { useRef, useState } from 'react';
import { degisimGonderi } from '../../../api/degisimler';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { ekranda } from '../../../ui/testEkrani';
import type { GonderiIslemleri } from '../card/GonderiIslemRef';
import { useGonderiStyle } from '../useGonderiStyle';
import { GonderiAltButonlar } from './GonderiAltButonlar';
import { useGonderiIslemi } from './useGonderiIslemi';

type Cevap = ApiCevabi & { gonderi?: Record<string, Partial<Gonderi>> };
const gidenler: { istek: string; cevapla: (cevap: Cevap) => void }[] = [];
/**
 * The promise stays open until a test calls the stored cevapla. The entry is named after islem, or
 * after the url without one.
 */
const mockApiGet = (url: string, { islem }: { islem?: string } = {}) =>
  new Promise<Cevap>((cevapla) => gidenler.push({ istek: islem ?? url, cevapla }));
jest.mock('../../../api/useApiGet', () => ({
  ...jest.requireActual('../../../api/useApiGet'),
  // Returns the mock only when the hook is called: Jest lifts jest.mock above the constants, so
  // reading mockApiGet directly in the factory would come too early.
  useApiGet: () => mockApiGet,
}));

/**
 * The labels add two counts each: 3 + 2 gives 5 likes, 4 + 3 gives 7 reposts.
 */
const ilkGonderi: Gonderi = {
  id: 5,
  begeniSayisi: 3,
  arti1Sayisi: 2,
  paylasimSayisi: 4,
  alintiSayisi: 3,
  buton: { begeni: 0, paylas: 0, kaydetDurum: '1' },
};

/** A place that shows a post, as a list does. */
function Yer({ ad, ilk }: { ad: string; ilk: Gonderi }) {
  const [gonderi, setGonderi] = useState(ilk);
  const ref = useRef<GonderiIslemleri | null>(null);
  const styles = useGonderiStyle('normal');
  // A change made in one place reaches the other through here; degisimGonderi tells whether it
  // concerns this post.
  useGetDataDegisimler(([, degisim]) => {
    const [oldu, yeni] = degisimGonderi(degisim, gonderi);
    if (oldu) setGonderi(yeni as Gonderi);
  });
  return (
    <Kap accessTitle={ad}>
      <GonderiAltButonlar styles={styles} uxTuru="normal" gonderi={gonderi} gonderiIslemRef={ref} />
    </Kap>
  );
}

const yer = (ad = 'bir') => within(screen.getByLabelText(ad));
const etiketler = (ad?: string) =>
  yer(ad)
    .getAllByRole('button')
    .map((dugme) => dugme.getAttribute('aria-label'));
const bas = (etiket: RegExp, ad?: string) =>
  act(async () => fireEvent.click(yer(ad).getByLabelText(etiket)));
/**
 * Answers the oldest open request, and does nothing when none is waiting.
 */
const cevap = (govde: Cevap) => act(async () => gidenler.shift()?.cevapla(govde));
const sunucudan = (gonderi: Partial<Gonderi>) => cevap({ bilgi: 1, gonderi: { 5: gonderi } });
const ac = async (gonderi: Partial<Gonderi> = {}) => {
  const ilk = { ...ilkGonderi, ...gonderi };
  await ekranda(
    <>
      <Yer ad="bir" ilk={ilk} />
      <Yer ad="iki" ilk={ilk} />
    </>,
  );
};

beforeEach(() => gidenler.splice(0));

test('a like shows everywhere at once, and everywhere goes when it is refused', async () => {
  await ac();
  await bas(/Beğen/);
  expect(etiketler('iki')[0]).toBe('Beğenmekten Vazgeç (Beğeni sayısı: 6)');
  await bas(/Beğen/);
  // The second press sends nothing while the first request is open, so one entry remains. The
  // refusal then leaves 5 likes, not liked, in both places.
  expect(gidenler.map(({ istek }) => istek)).toEqual(['begen']);
  await cevap({ hata: 1 });
  expect(etiketler('iki')[0]).toBe('Beğen (Beğeni sayısı: 5)');
});

test('the count of likes never falls below none', async () => {
  await ac({ begeniSayisi: 0, arti1Sayisi: 0, buton: { begeni: '1' } });
  await bas(/Beğen/);
  expect(etiketler()[0]).toBe('Beğen (Beğeni sayısı: 0)');
});

/**
 * Two steps, as for a reader: the button opens the sheet, then its row is pressed. The row is
 * looked up on the whole screen, not within one place.
 */
const tekrarPaylas = async () => {
  await bas(/Tekrar paylaş/);
  const satir = await screen.findByText('Tekrar paylaş');
  await act(async () => fireEvent.click(satir));
};
const LIKED = 'Beğenmekten Vazgeç (Beğeni sayısı: 6)';
const UNLIKED = 'Beğen (Beğeni sayısı: 5)';
const REPOSTED = 'Paylaşımı geri al (Sayı: 8)';
const UNREPOSTED = 'Tekrar paylaş (Sayı: 7)';

const eski = { begeni: 0, paylas: 0, kaydetDurum: '1' };
const geriAlindi = { bilgi: 1, gonderi: { 5: { paylasimSayisi: 4, buton: eski } } };
const paylasildi = {
  bilgi: 1,
  gonderi: { 5: { paylasimSayisi: 5, buton: { ...eski, paylas: 1 } } },
};
/**
 * Where two replies are listed, the first shows the repost absent, so a second request has to
 * follow, and its reply decides what is seen.
 */
const paylasimlar: [ad: string, cevaplar: Cevap[], gorunen: string][] = [
  ['refused', [{ hata: 1 }], UNREPOSTED],
  ['without a record in the reply', [{ bilgi: 1 }], REPOSTED],
  ['that another phone had made before', [geriAlindi, paylasildi], REPOSTED],
  ['that was taken back and then refused', [geriAlindi, { hata: 1 }], UNREPOSTED],
];
test.each(paylasimlar)('a repost %s', async (_ad, cevaplar, gorunen) => {
  await ac();
  await tekrarPaylas();
  expect(etiketler()[1]).toBe(REPOSTED);
  for (const govde of cevaplar) await cevap(govde);
  expect(etiketler()[1]).toBe(gorunen);
});

test('a reply leaves alone what was pressed meanwhile', async () => {
  await ac();
  await tekrarPaylas();
  await bas(/Beğen/);
  // This record still has begeni 0, as the like is unanswered, yet the like must stay visible.
  await sunucudan({ paylasimSayisi: 5, buton: { ...eski, paylas: 1 } });
  expect(etiketler('iki').slice(0, 2)).toEqual([LIKED, REPOSTED]);
  await bas(/Kaydet/);
  // Takes the newest request, the save, ahead of the older like. The like's reply then carries old
  // values for the repost and the save, and neither may be reset by it.
  await act(async () => gidenler.pop()?.cevapla({ bilgi: 1 }));
  await sunucudan({ begeniSayisi: 4, buton: { ...eski, begeni: 1 } });
  expect(etiketler('iki')).toEqual([LIKED, REPOSTED, 'Yorum Yap', 'Kaydetmekten Vazgeç']);
});

test('two views of a post wait for their own likes, and the last press stands', async () => {
  await ac();
  await bas(/Beğen/);
  await bas(/Beğen/, 'iki');
  // The second place already shows the like, so its press takes it back, and does not wait for the
  // first place's request. The late reply to that first request must not bring the like back.
  expect(gidenler.map(({ istek }) => istek)).toEqual(['begen', 'begenVazgec']);
  await sunucudan({ begeniSayisi: 4, buton: { begeni: 1 } });
  expect(etiketler()[0]).toBe(UNLIKED);
});

test('a button that has gone leaves nothing behind for the next post of the row', () => {
  const ref = { current: null as GonderiIslemleri | null };
  // Both hooks write into one ref object. Unmounting one may remove only the keys it added, or the
  // other button's action would be lost.
  const begen = renderHook(() => useGonderiIslemi(ref, { begen: () => true, begenildi: true }));
  renderHook(() => useGonderiIslemi(ref, { tekrarPaylas: () => {} }));
  expect(Object.keys(ref.current ?? {})).toEqual(['begen', 'begenildi', 'tekrarPaylas']);
  begen.unmount();
  expect(Object.keys(ref.current ?? {})).toEqual(['tekrarPaylas']);
});
