/*
 * Tests the reader level page and its feature list as drawn on screen. The first test reads the
 * faded labels of OkurlukOzellikleri; the other two run SikiOkurluk against a fake service whose
 * reply is swapped midway, once before a retry and once before the member's data changes.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { sahteServis } from '../../../api/testIstekleri';
import { sessionManager } from '../../../state/sessionManager';
import type { UyeBilgileri } from '../../../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../../../state/uyeKutusu';
import { ekranda } from '../../../ui/testEkrani';
import { OkurlukOzellikleri } from './OkurlukOzellikleri';
import { SikiOkurluk } from './SikiOkurluk';

beforeAll(() => sessionManager.initialize());

// One number per label, 1 for available. The '1' shows that a level may come as text, and 5 lies
// above the last position, so it is treated as 2.
test.each([
  [0, [1, 1, 1]],
  ['1', [0, 1, 1]],
  [5, [0, 0, 1]],
])('a feature of level %s', async (seviye, beklenen) => {
  const { container } = await ekranda(
    <OkurlukOzellikleri ozellikler={[{ baslik: 'Mesaj', seviye }]} />,
  );
  const adlar = ['Yeni Okurlar', 'Okurlar', 'Sıkı Okurlar'];
  // Reads the computed style, not the class name, so the opacity class must really resolve to 0.65
  // for a label to count as faded.
  const soluk = adlar.map((ad) => {
    const kutu = screen.getByText(ad).parentElement;
    return kutu && getComputedStyle(kutu).opacity === '0.65' ? 0 : 1;
  });
  expect(container.textContent).toContain('Mesaj');
  expect(soluk).toEqual(beklenen);
});

test('a page that did not come can be asked for again, and lacks only what the reply lacks', async () => {
  const servis = sahteServis();
  servis.cevap = { metin: '{"hata":1}' };
  await ekranda(<SikiOkurluk />);
  // Set before the click, so the retry gets a good reply in which only kontroller is null.
  servis.cevap = { metin: '{"bilgi":1,"veriler":{"okurKontroller":{"kontroller":null}}}' };
  await act(async () => fireEvent.click(screen.getByText('YENİDEN DENE')));
  expect(await screen.findByText('Okurluk')).toBeTruthy();
  // The null part loses its heading while the others stay. Texts are matched whole, so the
  // "Okurluk" found above cannot be this one.
  expect(screen.queryByText('Yeni Okurluk')).toBeNull();
  expect(screen.getByText('Sık Sorulan Sorular')).toBeTruthy();
});

test('an address that was confirmed on the page it leads to counts when the reader is back', async () => {
  // Feeds in a member reply as if from the service; only epostaOnayi differs between the two
  // calls.
  const uyeGeldi = (epostaOnayi: number) =>
    act(async () =>
      uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7, epostaOnayi } as UyeBilgileri } }),
    );
  const cevap = (sonucYazi: string) => {
    const kontroller = [{ satir: 'E-posta', sonucYazi }];
    return { metin: JSON.stringify({ bilgi: 1, veriler: { okurKontroller: { kontroller } } }) };
  };
  const servis = sahteServis();
  servis.cevap = cevap('Bekliyor');
  await uyeGeldi(0);
  await ekranda(<SikiOkurluk />);
  expect(screen.getByText('Bekliyor')).toBeTruthy();
  // The new reply must be in place before the member changes, because that change alone has to
  // make the page load again: nothing is clicked or mounted anew.
  servis.cevap = cevap('Onaylandı');
  await uyeGeldi(1);
  expect(await screen.findByText('Onaylandı')).toBeTruthy();
});
