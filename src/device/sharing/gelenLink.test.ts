/*
 * Takes the box through a listener, a gap and a second listener; 'a' and 'c' arrive while nobody
 * listens.
 */
import { gelenLinkKutusu } from './gelenLinkTuru';

test('each link that arrives is heard once, also while the navigator is rebuilt', () => {
  const { geldi, dinle } = gelenLinkKutusu();
  const duyulanlar: string[] = [];
  const duy = (kim: string) => (adres: string) => duyulanlar.push(`${kim} ${adres}`);
  geldi('a');
  const birak = dinle(duy('1'));
  geldi('b');
  // The same address twice counts as two arrivals.
  geldi('b');
  birak();
  geldi('c');
  dinle(duy('2'));
  expect(duyulanlar).toEqual(['1 a', '1 b', '1 b', '2 c']);
});
