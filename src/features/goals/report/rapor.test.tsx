/*
 * Checks which slides a report gets, what the goal bar says, and that damaged fields don't show up
 * on the slides. The report for the last check comes from the service's own handler, called
 * directly, while the other checks use small records written here.
 */
import { screen } from '@testing-library/react';
import { yollar } from '../../../../service/goals/rapor';
import { okurlar } from '../../../../service/readers/okurlar';
import type { OkumaRaporuKaydi } from '../../../records/okumaRaporu';
import { bozukKusurlari } from '../../../ui/testBozukluklari';
import { ekranda } from '../../../ui/testEkrani';
import { RaporCubuk } from './RaporCubuk';
import { raporSayfalari } from './raporSayfalari';

const cevap = yollar.okumaHedefiDetay?.({
  alanlar: { uyeId: '1', sene: '2026' },
  dosyalar: [],
  adres: 'http://servis',
  uye: okurlar()[0],
});
/**
 * Falls back to an empty report when there is no handler or no answer.
 */
const hedef = (cevap as { hedef: OkumaRaporuKaydi } | undefined)?.hedef ?? {};

/**
 * The main slide carries no aktif at all, so only an explicit false hides a slide.
 */
const gorunenler = (veri: OkumaRaporuKaydi) =>
  raporSayfalari(veri).filter(({ aktif }) => aktif !== false);

const ay = { baslik: 'Ocak' };
const kitap = { baslik: 'Türkçe' };
/**
 * The third column lists the expected keys in their order, split at the spaces. A list of liked
 * books counts even when empty, a single month turns on both halves, and one filled list is enough
 * for 'turlerSene'.
 */
const kayitlar: [durum: string, veri: OkumaRaporuKaydi, sayfalar: string][] = [
  ['with nothing but numbers', { okudu: 3, alinti: null }, 'ana'],
  ['whose list of books is empty', { enBegendigiKitaplar: [] }, 'ana kitaplar'],
  ['with months', { aylik: [ay] }, 'ana aylik1 aylik2'],
  ['whose first month is missing', { aylik: [null as never, ay] }, 'ana'],
  ['whose quote names no book', { alinti: { yazar: { adi: 'Sait Faik' } } }, 'ana'],
  ['with one kind of list', { dillerSene: [], ulkelerSene: [kitap] }, 'ana turlerSene'],
];
test.each(kayitlar)('a report %s has the slides it has something for', (_d, veri, sayfalar) => {
  expect(gorunenler(veri).map(({ key }) => key)).toEqual(sayfalar.split(' '));
});

/**
 * 1 of 3 is cut to 33, and 60 of 50 goes past 100 in the text although the bar itself is capped.
 */
const oranlar: [hedef: number, okudu: number, yazi: string][] = [
  [50, 0, '%0'],
  [3, 1, '%33'],
  [50, 60, '%120'],
];
test.each(oranlar)(
  'with a goal of %i and %i books read the bar says %s',
  async (h, okudu, yazi) => {
    await ekranda(<RaporCubuk veri={{ hedefKitapSayisi: h, okudu }} />);
    expect(screen.getByText(yazi)).toBeTruthy();
  },
);

// Draws the content of each visible slide as active, calling it first where it is a function, and
// expects an empty list of flaws.
test('no spoilt field of a report shows', async () => {
  const kusurlar = await bozukKusurlari('rapor', hedef, (veri) =>
    gorunenler(veri).map(({ key, icerik }, sayfaIndex) => (
      <div key={key}>
        {typeof icerik === 'function' ? icerik({ aktifMi: true, sayfaIndex }) : icerik}
      </div>
    )),
  );
  expect(kusurlar).toEqual([]);
});
