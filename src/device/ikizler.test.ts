import { readdirSync } from 'node:fs';
import { join } from 'node:path';

// The bundler tries one extension after the other: x.ts hides x.web.tsx, without a word.
test('a stand-in has the extension of the phone file that it stands in for', () => {
  const dosyalar = new Set(
    readdirSync(join(__dirname, '..'), { recursive: true, encoding: 'utf8' }),
  );
  const standinler = [...dosyalar].filter((ad) => ad.includes('.web.'));
  expect(standinler.length).toBeGreaterThan(0);
  expect(standinler.filter((ad) => !dosyalar.has(ad.replace('.web.', '.')))).toEqual([]);
});
