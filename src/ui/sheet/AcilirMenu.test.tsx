/*
 * Exercises the sheet from outside, by pressing its trigger or through the handle in islemRef. The
 * tests cover when the content is built, what happens when building it fails, and how closing
 * behaves when it comes early or from an older opening.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { ekranda } from '../testEkrani';
import { Yazi } from '../Yazi';
import { AcilirMenu } from './AcilirMenu';
import { AcilirMenuItem } from './AcilirMenuItem';
import { AcilirMenuView } from './AcilirMenuView';
import type { AcilirMenuIcerigi, AcilirMenuIslemleri } from './acilirMenuProps';

test('a closed sheet builds nothing; a row closes it at once and still acts a moment later', async () => {
  const sil = jest.fn();
  const icerik = jest.fn<ReturnType<AcilirMenuIcerigi>, Parameters<AcilirMenuIcerigi>>((menu) => (
    <AcilirMenuView>
      <AcilirMenuItem {...menu} title="Sil" addTimeOut onPress={sil} />
    </AcilirMenuView>
  ));
  await ekranda(
    <AcilirMenu icerik={icerik}>
      <Yazi>Seçenekler</Yazi>
    </AcilirMenu>,
  );
  // The content is a function so that a page with many closed menus does not pay for them.
  expect(icerik).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Seçenekler'));
  fireEvent.click(await screen.findByText('Sil'));
  // Checked without waiting: the row must be gone right after the press, while its action is still
  // to come.
  expect(screen.queryByText('Sil')).toBeNull();
  expect(sil).not.toHaveBeenCalled();
  await waitFor(() => expect(sil).toHaveBeenCalledTimes(1));
});

test('a sheet that cannot be drawn says so and leaves the page in place', async () => {
  // React logs an error thrown in rendering, and the mock keeps that out of the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const icerik = () => {
    throw new Error('bozuk');
  };
  await ekranda(
    <AcilirMenu icerik={icerik}>
      <Yazi>Seçenekler</Yazi>
    </AcilirMenu>,
  );
  fireEvent.click(screen.getByText('Seçenekler'));
  await screen.findByText('Bir hata oluştu');
  expect(screen.getByText('Seçenekler')).toBeTruthy();
});

// The short times close the sheet while its opening may still be under way. At 0 both calls run in
// a row with no render between them, so the open state cannot be read from React state alone.
test.each([0, 5, 20])(
  'a sheet that is closed %i ms after its opening says so once',
  async (sure) => {
    const onClose = jest.fn();
    const menu = createRef<AcilirMenuIslemleri>();
    await ekranda(<AcilirMenu islemRef={menu} icerik={() => null} onClose={onClose} />);
    await act(async () => {
      menu.current?.setVisible();
      if (sure) await new Promise((bitti) => setTimeout(bitti, sure));
      menu.current?.setHiddenVisible();
    });
    await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
    // waitFor stops at the first call; this pause gives a second, unwanted onClose the time to
    // show up before the count is read again.
    await act(() => new Promise<void>((bitti) => setTimeout(bitti, 50)));
    expect([onClose.mock.calls.length, menu.current?.getIsOpen()]).toEqual([1, false]);
  },
);

test('work that the content began closes its own opening of the sheet, not the next one', async () => {
  const menu = createRef<AcilirMenuIslemleri>();
  // Collects the close function of each render of the content. One opening may add several, so the
  // test takes the first of all for the first opening and the last for the second.
  const acilislar: (() => void)[] = [];
  const icerik: AcilirMenuIcerigi = ({ setHiddenVisible }) => {
    acilislar.push(setHiddenVisible);
    return <Yazi>Form</Yazi>;
  };
  await ekranda(<AcilirMenu islemRef={menu} icerik={icerik} />);
  const ac = async () => {
    await act(async () => menu.current?.setVisible());
    await screen.findByText('Form');
  };
  await ac();
  const [ilk] = acilislar;
  await act(async () => menu.current?.setHiddenVisible());
  await ac();
  // A late close from the first opening arrives while the second is shown and must leave it open.
  await act(async () => ilk?.());
  expect(screen.getByText('Form')).toBeTruthy();
  // The close function that belongs to the current opening still works.
  await act(async () => acilislar.at(-1)?.());
  expect(screen.queryByText('Form')).toBeNull();
});
