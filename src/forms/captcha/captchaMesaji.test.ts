/*
 * Feeds raw texts to captchaMesajiniIsle and checks which handler is called with what. Unhandled
 * names, values that are not arrays and texts that are not objects must call none.
 */
import { captchaMesajiniIsle } from './captchaMesaji';

test.each([
  ['{"verify":["jeton"]}', ['verify', 'jeton']],
  ['{"expire":[]}', ['expire', undefined]],
  ['{"close":[]}', undefined],
  ['{"verify":"jeton"}', undefined],
  ['null', undefined],
  ['[1]', undefined],
  ['<html>', undefined],
])('%s', (metin, beklenen) => {
  // The '<html>' case warns on purpose; this keeps it out of the output.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const gelenler: unknown[] = [];
  const al = (ad: string) => (deger: unknown) => void gelenler.push([ad, deger]);
  const islemler = { load: al('load'), expire: al('expire'), error: al('error') };
  captchaMesajiniIsle(metin, { ...islemler, verify: al('verify') });
  expect(gelenler).toEqual(beklenen ? [beklenen] : []);
});
