/*
 * Pins down what `gizle` makes of the shapes that secrets take in a log: fields, headers, pairs,
 * form bodies, JSON texts, addresses and errors. Each row is a test of its own. Some hold no
 * secret and must come back untouched, so masking too much fails as well.
 */
import { gizle } from './gizle';

/**
 * In a JSON text the mask replaces the quotes as well, so the result is for reading and no longer
 * parses. Six nested lists are kept, and what lies in the sixth becomes '…'. An address inside
 * another comes back decoded when it holds a secret, while one without stays encoded.
 */
const durumlar: [durum: string, girdi: unknown, beklenen: unknown][] = [
  [
    'a header',
    { headers: { 'Q-OTURUM-KODU': 'abc', 'Api-V2': '1' } },
    { headers: { 'Q-OTURUM-KODU': '***', 'Api-V2': '1' } },
  ],
  ['a field of a form', { sifre: '1234', kadi: 'ayse' }, { sifre: '***', kadi: 'ayse' }],
  ['a form body', 'kadi=ayse&sifre=12%2034&hl=tr', 'kadi=ayse&sifre=***&hl=tr'],
  ['a record as text', '{"eskiSifre":"a b","id":1}', '{"eskiSifre":***,"id":1}'],
  ['a text with a quote in it', String.raw`{"sifre":"a\"b c","id":1}`, '{"sifre":***,"id":1}'],
  ['a form value with quotes', "sifre='a'b&hl=tr", 'sifre=***&hl=tr'],
  ['what lies deeper than a log shows', [[[[[[{ sifre: 'x' }]]]]]], [[[[[['…']]]]]]],
  ['an address in a list', ['/x?kod=998877&s=1'], ['/x?kod=***&s=1']],
  ['an error', new Error('failed: captcha=xyz'), { name: 'Error', message: 'failed: captcha=***' }],
  [
    'a pair',
    [
      ['sifre', '1234'],
      ['kadi', 'ayse'],
    ],
    [
      ['sifre', '***'],
      ['kadi', 'ayse'],
    ],
  ],
  [
    'a record as text inside another',
    JSON.stringify({ govde: JSON.stringify({ sifre: 'a"b c', id: 1 }), hl: 'tr' }),
    String.raw`{"govde":"{\"sifre\":***,\"id\":1}","hl":"tr"}`,
  ],
  [
    'a record that was cut',
    String.raw`{"govde":"{\"sifre\":\"ab c`,
    String.raw`{"govde":"{\"sifre\":***`,
  ],
  [
    'an address inside another',
    `/git?url=${encodeURIComponent('https://x/?s=1&kod=998877&t=%20')}&hl=tr`,
    '/git?url=https://x/?s=1&kod=***&t=%20&hl=tr',
  ],
  [
    'an address two layers deep',
    `/git?url=${encodeURIComponent(`https://x/?u=${encodeURIComponent('/y?kod=998877')}`)}`,
    '/git?url=https://x/?u=/y?kod=***',
  ],
  ['nothing in an address without secrets', '/ara?q=%22a%20b%22', '/ara?q=%22a%20b%22'],
  ['words that only look like one', 'kodlama=1 sifreli=2', 'kodlama=1 sifreli=2'],
];

test.each(durumlar)('masks %s', (_durum, girdi, beklenen) => {
  // The whole output is compared, so neighbours such as `hl=tr` must survive the masking.
  expect(gizle(girdi)).toEqual(beklenen);
});
