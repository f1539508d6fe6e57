/*
 * Runs the app's real store and two of its reducers through cases that span several modules: a
 * fresh navigator for the next account, the limit on stored video positions, and the identity of
 * untouched state. The first test changes the shared store and page state; the others call the
 * reducers directly and keep their state in local variables.
 */
import { renderHook } from '@testing-library/react';
import { mevcutSayfayiYaz } from '../links/page/mevcutSayfayiYaz';
import {
  changeNativeAltTabFocusedTab,
  nativeAltTabFocusedTab,
} from '../links/page/nativeAltTabFocusedTab';
import { useNativeNavSurumArttir } from '../links/page/useNativeNavSurumu';
import {
  genelReducer,
  konusmaGeciciMesajlarEkle,
  noReklamSayfalar,
  setNativeMevcutSayfa,
} from './genelSlice';
import { sayfaConvertedBox } from './sayfaConvertedBox';
import { sonAramalariKaydet } from './sonAramalarSlice';
import { store } from './store';
import { videoSaniyeKaydet, videoSaniyeleriReducer } from './videoSaniyeleriSlice';

test('the next account on the phone starts on the feed and does not see the searches of this one', () => {
  mevcutSayfayiYaz('HesapUstgiris-yap', 'giris-yap');
  changeNativeAltTabFocusedTab('HesapUst');
  store.dispatch(sonAramalariKaydet(['kürk mantolu']));
  // The store is shared, so the version is compared with what it was here and not with a fixed
  // number.
  const { nativeNavSurum } = store.getState().genelCevap;
  const { result } = renderHook(useNativeNavSurumArttir);
  result.current();
  // Each call adds 1, so two calls raise the version by 2.
  result.current();
  const { genelCevap, sonAramalar } = store.getState();
  expect(genelCevap.nativeNavSurum).toBe(nativeNavSurum + 2);
  expect(sonAramalar).toEqual({ sonuclar: [], loaded: false });
  // The page name lives both in the store and in sayfaConvertedBox, and both have to return to the
  // feed.
  expect([genelCevap.nativeMevcutSayfa, sayfaConvertedBox.get()]).toEqual(['akis', 'akis']);
  expect(nativeAltTabFocusedTab()).toBe('AkisUst');
});

test('fifty videos go on where they stopped; the one stored first makes room', () => {
  const kaydet = (durum: Record<string, number> | undefined, videoUrl: string, saniye: number) =>
    videoSaniyeleriReducer(durum, videoSaniyeKaydet({ videoUrl, saniye }));
  let durum = kaydet(undefined, '1-v0', 0);
  // With v0 from the line above, v1 to v49 fill the table to exactly fifty.
  for (let i = 1; i < 50; i++) durum = kaydet(durum, `1-v${i}`, i);

  // An empty address or a negative second is refused by handing back the very same record, which
  // `toBe` checks by identity.
  for (const [url, saniye] of [['', 3] as const, ['1-v3', -1] as const]) {
    expect(kaydet(durum, url, saniye)).toBe(durum);
  }
  // Storing v0 again replaces its value but not its place: it is still the first key, so the next
  // new video pushes it out although it was just written.
  durum = kaydet(durum, '1-v0', 9);
  expect(Object.keys(durum)).toHaveLength(50);
  durum = kaydet(durum, '1-yeni', 1);
  expect(Object.keys(durum)).toHaveLength(50);
  expect(durum).not.toHaveProperty('1-v0');
});

test('an action leaves what it does not touch the same record', () => {
  const ilk = genelReducer(undefined, { type: 'ilk' });
  // useSelector draws a view again when its selected value is another reference, so an action that
  // changes nothing has to return the same object.
  expect(genelReducer(ilk, noReklamSayfalar('giris-yap'))).toBe(ilk);
  const sonra = genelReducer(ilk, setNativeMevcutSayfa('akis'));
  expect(sonra.yaziyorlar).toBe(ilk.yaziyorlar);

  // The messages of conversation 4 gather in the order they were sent: first ['a'], then ['a',
  // 'b'].
  const mesajlar = ['a', 'b'].reduce(
    (durum, mesaj) => genelReducer(durum, konusmaGeciciMesajlarEkle({ konusmaId: 4, mesaj })),
    ilk,
  );
  expect(mesajlar.konusmaGeciciMesajlar).toEqual({ 4: ['a', 'b'] });
});
