/*
 * Runs `ustYaziBul` over a table of posts and compares the title, the side text and the target;
 * the icon is not compared.
 */
import type { Gonderi } from '../../../records/gonderi';
import { ustYaziBul } from './ustYaziBul';

const konu = { id: 1, adi: 'Şiir' };
const uye = { id: 2, adi: 'Ayşe', kadi: 'ayse' };
const ustYaziUye = { id: 3, adi: 'Mehmet' };

/**
 * An empty `beklenen` means no line at all. In "followers of nobody" the `uye` has no `kadi`, so
 * the words fall through to plain side text without a target.
 */
const satirlar: [ad: string, gonderi: Partial<Gonderi>, uxYer: string, beklenen: unknown[]][] = [
  ['its topic', { konu }, '', ['Şiir', undefined, 'konu']],
  ['nothing on the topic page', { konu }, 'konu', []],
  ['plain words there', { konu, ustYazi: 'Yeni' }, 'konu', [undefined, 'Yeni', undefined]],
  ['a reader', { ustYazi: 'paylaştı', ustYaziUye }, '', ['Mehmet', '\u00a0paylaştı', 'okur']],
  [
    'followers, not the reader',
    { ustYazi: '5 okur', ustYaziTuru: 'tanidik-takipciler', uye, ustYaziUye },
    '',
    ['5 okur', undefined, 'takipciler'],
  ],
  [
    'followers of nobody',
    { ustYazi: '5 okur', ustYaziTuru: 'tanidik-takipciler', uye: { id: 2 } },
    '',
    [undefined, '5 okur', undefined],
  ],
  [
    'a list of suggestions',
    { ustYazi: 'Ne okusam', ustYaziTuru: 'ne-okusam', ustYaziUye },
    '',
    ['Ne okusam', undefined, 'neOkusam'],
  ],
];
test.each(satirlar)('above a post: %s', (_ad, gonderi, uxYer, beklenen) => {
  // The `id` completes the partial post; no row overrides it.
  const satir = ustYaziBul({ id: 9, ...gonderi }, uxYer);
  expect(satir ? [satir.baslik, satir.yanYazi, satir.hedef] : []).toEqual(beklenen);
});
