/*
 * Renders DisReklam with a fake banner that draws nothing but keeps its latest props, so that the
 * test can read them and report a failed load by hand. It then swaps two records through the same
 * view and looks for the label of the ad frame.
 */
import { act, screen } from '@testing-library/react';
import { sahteServis } from '../../api/testIstekleri';
import { reklamAgi } from '../../device/system/reklamAgi';
import type { ReklamBanneriProps } from '../../device/system/reklamAgiTuru';
import { reklamKisisel, reklamSDKLoaded } from '../../state/genelSlice';
import { store } from '../../state/store';
import { uyeKutusu } from '../../state/uyeKutusu';
import { ekranda } from '../../ui/testEkrani';
import { DisReklam } from './DisReklam';

const sonBanner: { props?: ReklamBanneriProps } = {};
/**
 * reklamAgi is a shared object, so the real banner is kept here and put back at the end.
 */
const asil = reklamAgi.Banner;
beforeAll(() => {
  reklamAgi.Banner = (props) => {
    sonBanner.props = props;
    return null;
  };
});
afterAll(() => {
  reklamAgi.Banner = asil;
});

test('a view that a list uses again shows the next ad, and no failed one twice', async () => {
  sahteServis();
  // Without this ReklamKutusu mounts no banner, and sonBanner.props would stay unset.
  store.dispatch(reklamSDKLoaded(true));
  store.dispatch(reklamKisisel(false));
  uyeKutusu.set({ ...uyeKutusu.get(), isLoading: false, ziyaretciMi: true });
  // The same two objects are used throughout, since keys and failures go by identity: a copy of
  // ilk would count as a new ad.
  const [ilk, ikinci] = [{ id: 'a' }, { id: 'b', boyut: 'mediumRectangle' }];
  const { rerender } = await ekranda(<DisReklam veri={ilk} />);
  // ilk names no size and so gets the large banner.
  expect(sonBanner.props).toMatchObject({ boyut: 'LARGE_BANNER', kisiselOlmasin: true });
  act(() => sonBanner.props?.onYuklenemedi());
  expect(screen.queryByText('Reklam')).toBeNull();
  await act(async () => rerender(<DisReklam veri={ikinci} />));
  expect(screen.queryByText('Reklam')).not.toBeNull();
  expect(sonBanner.props?.boyut).toBe('MEDIUM_RECTANGLE');
  // ilk returns in a freshly mounted view; only the memory in AdmobBase keeps it closed.
  await act(async () => rerender(<DisReklam veri={ilk} />));
  expect(screen.queryByText('Reklam')).toBeNull();
});
