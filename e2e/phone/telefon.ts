import { test as temel } from '../temel';
import { paketBul } from './paketBul';
import { Surucu } from './Surucu';

// Journeys on the bundles that phones get, on both phones:
//
//   test('a book opens from the feed', async ({ telefon }) => {
//     await telefon.ac({ uye: 'ayse' });
//     await telefon.bas('Falaka');
//     await telefon.sayfada('kitap/[idSeo]');
//   });
//
// Each step ends with a look at the whole phone: errors, texts outside text views, values that a phone refuses and
// missing native parts fail it. Every page is opened by sayfalar.spec.ts; a feature adds one road through what readers
// do there, in a file of its own. They need the bundles in dist/:
//
//   npx expo export --platform all --no-minify --no-bytecode
//   npx playwright test e2e/phone --project=android --project=ios

export const test = temel.extend<{ telefon: Surucu }>({
  telefon: async ({ servis }, kullan, { project }) => {
    await servis.sifirla();
    const os = project.name === 'ios' ? 'ios' : 'android';
    const telefon = new Surucu(os, servis.adres, paketBul(os));
    await kullan(telefon);
    telefon.bak();
  },
});
export { expect } from '@playwright/test';
