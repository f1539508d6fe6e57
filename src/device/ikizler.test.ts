import { readdirSync } from 'node:fs';

// The bundler tries one extension after the other: x.ts hides x.web.tsx, without a word.
test('a stand-in has the extension of the phone file that it stands in for', () => {
  const dosyalar = new Set(readdirSync(__dirname));
  const yalnizlar = [...dosyalar].filter(
    (ad) => ad.includes('.web.') && !dosyalar.has(ad.replace('.web.', '.')),
  );
  expect(yalnizlar).toEqual([]);
});
