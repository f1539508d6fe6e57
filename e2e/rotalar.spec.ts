/*
 * Opens the addresses built from the route table in one running app, waiting for the right screen
 * after each, and then hands it malformed ones. The addresses are worked out once, at load, by the
 * route table and the link parser. Both tests gather page errors in a list that must still be
 * empty at the end.
 */
import { haricTutulanPathKuraliniBul } from '../src/links/routes/linkHaricKurallari';
import { nativeRouterList } from '../src/links/routes/nativeRouterList';
import { parseDeepLink } from '../src/links/routes/parseDeepLink';
import { expect, test } from './temel';

/**
 * Each dynamic part is filled in, so 'kitap/[idSeo]' gives '/kitap/deger'. The path is then parsed
 * rather than trusted to its key: a redirect is followed one step, and a page with an ustSayfa is
 * expected under that name.
 */
const yollar = Object.keys(nativeRouterList).flatMap((sayfa) => {
  const yol = `/${sayfa.replace(/\[[^\]]+\]/g, 'deger')}`;
  const rota = nativeRouterList[parseDeepLink(yol)?.sayfa ?? ''];
  const hedef = rota?.turu === 'yonlendir' ? rota.sayfa : parseDeepLink(yol)?.sayfa;
  const ekran = nativeRouterList[hedef ?? '']?.ustSayfa ?? hedef;
  if (!ekran || haricTutulanPathKuraliniBul(yol, 'native')) return [];
  return [{ yol, ekran }];
});

test('every page of the site opens from its address', async ({ ac, page, git, sayfada }) => {
  const hatalar: string[] = [];
  // Listening starts before `ac`, so errors during the start count too.
  page.on('pageerror', (hata) => hatalar.push(hata.message));
  // Beta builds say so when a view names a style that doesn't exist.
  page.on('console', (mesaj) => /❌|className:/.test(mesaj.text()) && hatalar.push(mesaj.text()));
  await ac({ member: 'mehmet', beta: '1' });
  // With an empty list the loop below would pass without opening anything.
  expect(yollar.length).toBeGreaterThan(70);
  for (const { yol, ekran } of yollar) {
    await git(yol);
    await sayfada(ekran);
  }
  expect(hatalar).toEqual([]);
});

const tuhaflar = [
  '//',
  '/%E0%A4%A',
  '/constructor',
  '/__proto__/x',
  'javascript:alert(1)',
  '/?a[]=1',
];

test('odd addresses neither crash the app nor open another scheme', async ({
  ac,
  page,
  servis,
}) => {
  const hatalar: string[] = [];
  page.on('pageerror', (hata) => hatalar.push(hata.message));
  await ac();
  for (const adres of tuhaflar) {
    // '/constructor' is put behind the service's address; 'javascript:alert(1)' is handed over as
    // it stands.
    const tam = adres.startsWith('/') ? servis.adres + adres : adres;
    await page.evaluate((a) => window.__device?.link?.(a), tam);
  }
  const acilanlar = await page.evaluate(
    () => window.__device?.cagrilar.filter(({ servis: ad }) => ad === 'tarayici') ?? [],
  );
  expect(JSON.stringify(acilanlar)).not.toContain('javascript:');
  expect(hatalar).toEqual([]);
});
