import { act, screen } from '@testing-library/react';
import { useSetDrawer } from '../../ui/drawer/DrawerProvider';
import { ekranda } from '../../ui/testEkrani';
import { Yazi } from '../../ui/Yazi';
import { NativeAkisDrawer } from './NativeAkisDrawer';

function MockBozuk() {
  throw new Error('bozuk');
}
jest.mock('./DrawerIc', () => ({ DrawerIc: MockBozuk }));

let ac: (acik: boolean) => void;
function Sayfa() {
  ac = useSetDrawer();
  return <Yazi>sayfa</Yazi>;
}

test('a drawer that cannot be drawn says so and leaves the page in place', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await ekranda(
    <NativeAkisDrawer>
      <Sayfa />
    </NativeAkisDrawer>,
  );
  await act(async () => ac(true));
  expect(screen.getByText('Bir hata oluştu')).toBeTruthy();
  expect(screen.getByText('sayfa')).toBeTruthy();
});
