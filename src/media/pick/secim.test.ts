/*
 * Tests picking and uploading with the device picker and the service replaced by fakes. The first
 * group checks which files useMediaSelect keeps and which messages it shows, the second what
 * useResimYukle sends and reports back.
 */
import { act, waitFor } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../api/testIstekleri';
import { medyaSecici } from '../../device/picture/medyaSecici';
import type { SecilenDosya } from '../../device/picture/medyaSeciciTuru';
import { sessionManager } from '../../state/sessionManager';
import { useMediaSelect } from './useMediaSelect';
import { useResimYukle } from './useResimYukle';

/**
 * The number makes the uri, by which the hook tells files apart.
 */
const resim = (no: number): SecilenDosya => ({
  uri: `blob:${no}`,
  width: 1,
  height: 1,
  type: 'images',
});
/**
 * Numbers run on from ilk: resimler(5, 7) gives 7 to 11.
 */
const resimler = (kac: number, ilk = 0) => Array.from({ length: kac }, (_, no) => resim(ilk + no));
/**
 * The duration is in milliseconds; left out, it is unknown.
 */
const video = (no: number, duration?: number): SecilenDosya => ({
  ...resim(no),
  type: 'videos',
  duration,
});
/**
 * The answer holds for later picks too, until the next call or the end of the test.
 */
const secilsin = (...dosyalar: SecilenDosya[]) =>
  jest.spyOn(medyaSecici, 'kutuphane').mockResolvedValue(dosyalar);

afterEach(() => jest.restoreAllMocks());

describe('useMediaSelect', () => {
  // onSelectedChange is placed after the settings, so the spy wins over one given there.
  const ciz = (ayarlar: Parameters<typeof useMediaSelect>[0]) => {
    const onSelectedChange = jest.fn();
    const ekran = hookCiz(() => useMediaSelect({ ...ayarlar, onSelectedChange }));
    const uriler = () => ekran.result.current.selectedMedia.map(({ uri }) => uri);
    return { ...ekran, onSelectedChange, uriler };
  };

  // First 0 to 7 are picked, then 7 to 11. The second 7 is dropped, which leaves 12, and the limit
  // cuts these to 10 with one message.
  test('more than fit are cut off, what is chosen twice counts once', async () => {
    const { result, toastlar, uriler } = ciz({ allowsMultipleSelection: true });
    secilsin(...resimler(8));
    await act(() => result.current.selectFromGallery());
    secilsin(...resimler(5, 7));
    await act(() => result.current.addMedia());
    expect(uriler()).toEqual(resimler(10).map(({ uri }) => uri));
    expect(toastlar()).toEqual([['En fazla 10 medya seçebilirsiniz.', true]]);
  });

  // 300_400 is 300.4 seconds and goes, 300_000 is exactly 300 and stays. Each video left out
  // brings its own message, hence two.
  test('videos that are too long are left out one by one, those of unknown length stay', async () => {
    const { result, toastlar, uriler } = ciz({ allowsMultipleSelection: true, maxSaniye: 300 });
    secilsin(video(1, 300_400), video(2, 300_000), video(3), video(4, 900_000));
    await act(() => result.current.selectFromGallery());
    expect(uriler()).toEqual(['blob:2', 'blob:3']);
    expect(result.current.selectedMedia[0]?.durationSn).toBe(300);
    expect(toastlar()).toEqual(
      Array(2).fill(['Video süresi çok uzun, en fazla 300 saniye olabilir.', true]),
    );
  });

  // Without multiple selection only the first of two files stays. An empty pick returns before
  // onSelectedChange, so that is called once, and the one message comes from the refused camera.
  test('a cancelled pick and a refused permission change nothing', async () => {
    const { result, toastlar, uriler, onSelectedChange } = ciz({});
    secilsin(resim(1), resim(2));
    await act(() => result.current.selectFromGallery());
    secilsin();
    await act(() => result.current.selectFromGallery());
    jest.spyOn(medyaSecici, 'kameraIzniAl').mockResolvedValue(false);
    await act(() => result.current.selectFromCamera());
    expect(uriler()).toEqual(['blob:1']);
    expect(onSelectedChange).toHaveBeenCalledTimes(1);
    expect(toastlar()).toHaveLength(1);
  });
});

describe('useResimYukle', () => {
  let servis: ReturnType<typeof sahteServis>;
  // Once is enough for the group, while the fake service is made anew so that its requests are
  // counted per test.
  beforeAll(() => sessionManager.initialize());
  beforeEach(() => {
    servis = sahteServis();
  });

  // Both replies arrive as JSON text; bilgi leads to success and hata to failure.
  test.each([
    [{ bilgi: 1 }, 'onApiBasarili'],
    [{ hata: 1, hataMesaji: 'Olmadı' }, 'onApiBasarisiz'],
  ] as const)('the reply %j reaches %s with what the caller kept', async (cevap, hangisi) => {
    const cagrilar = { onApiBasarili: jest.fn(), onApiBasarisiz: jest.fn() };
    servis.cevap = { metin: JSON.stringify(cevap) };
    secilsin(resim(1));
    const { result } = hookCiz(() =>
      useResimYukle({ tablo: 'uyeler', id: 1, onResimSecildi: ({ uri }) => uri, ...cagrilar }),
    );
    // What onResimSecildi returns, here the uri, comes back as ekData.
    const beklenen = { sonuclar: cevap, ekData: 'blob:1' };
    result.current.galeri();
    await waitFor(() => expect(cagrilar[hangisi]).toHaveBeenCalledWith(beklenen));
    expect(servis.gidenler).toHaveLength(1);
    // The next pick may start.
    result.current.galeri();
    // A second request shows that the hook was free again, after a failure as well.
    await waitFor(() => expect(servis.gidenler).toHaveLength(2));
  });

  // The first request must have gone out before the second press, or the test would not meet a
  // running upload.
  test('a second press while a picture is on its way sends nothing', async () => {
    servis.cevap = {};
    secilsin(resim(1));
    const { result, toastlar } = hookCiz(() => useResimYukle({ tablo: 'uyeler', id: 1 }));
    result.current.galeri();
    await waitFor(() => expect(servis.gidenler).toHaveLength(1));
    result.current.galeri();
    await waitFor(() => expect(toastlar()).toEqual([['Lütfen bekleyiniz.', true]]));
    expect(servis.gidenler).toHaveLength(1);
  });
});
