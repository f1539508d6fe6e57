import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { chromiumBul } from '../scripts/chromiumBul';
import { calistir, expoOrtami } from '../scripts/islem';
import { sunucuBaslat } from '../service/sunucu';
import { ilkListe } from '../src/features/feed/ilkListe';
import { gonderiSatirlari, karisikSatirlar, mesajSatirlari } from './satirlar';
import { type Olcum, stilOlc } from './stil';

// How fast the app is, as a multiple of a bare app of the same libraries. Nothing is asserted.

const YAVASLATMA = 4;
// Lists must also scroll on phones ten times slower than this machine.
const KAYDIRMA_YAVASLATMASI = 10;
const EKRAN = 50;
// Fewer rounds swing too much. Scrolling swings less, and takes longer.
const TUR = 15;
const KAYDIRMA_TURU = 5;
const YAVAS_KARE = 34;
// Points for each millisecond, and points.
const HIZ = 2.5;
const YOL = 10_000;

declare global {
  interface Window {
    ilkSatir?: number;
    kareler: number[];
  }
}

async function derle(klasor: string) {
  const env = { ...expoOrtami, CI: '1' };
  const app = join(klasor, 'app');
  const yalin = join(klasor, 'yalin');
  mkdirSync(yalin);
  const derlemeler = [
    ['export', '--platform', 'web', '--output-dir', app],
    [
      ...['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true'],
      ...['--entry-file', 'bench/yalin.tsx', '--assets-dest', yalin],
      ...['--bundle-output', join(yalin, 'index.js')],
    ],
  ];
  for (const argumanlar of derlemeler) {
    const { kod, cikti } = await calistir('npx', ['expo', ...argumanlar], { env }).bitis;
    if (kod) throw new Error(cikti.slice(-3000));
  }
  cpSync(yalin, join(app, 'yalin'), { recursive: true });
  writeFileSync(
    join(app, 'yalin', 'index.html'),
    '<!doctype html><meta name="viewport" content="width=device-width"><style>html,body,#root{height:100%;margin:0}#root{display:flex}</style><div id="root"></div><script src="/yalin/index.js"></script>',
  );
  return app;
}

const ortanca = (sayilar: number[]) =>
  [...sayilar].sort((a, b) => a - b)[Math.floor(sayilar.length / 2)] ?? Number.NaN;

async function sayfaAc(tarayici: Browser, adres: string) {
  const baglam = await tarayici.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await baglam.newPage();
  // The loader names functions by a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (islev) => islev');
  await page.addInitScript(() => {
    const bak = () => {
      if (document.body?.textContent.includes('Satır 2')) window.ilkSatir = performance.now();
      else requestAnimationFrame(bak);
    };
    requestAnimationFrame(bak);
  });
  const cdp = await baglam.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: YAVASLATMA });
  await page.goto(adres);
  await page.waitForFunction(() => window.ilkSatir);
  return { page, cdp, kapat: () => baglam.close() };
}

async function yavasKareler(page: Page) {
  await page.waitForTimeout(1500);
  await page.evaluate(() => {
    window.kareler = [];
    let son = performance.now();
    const say = (simdi: number) => {
      window.kareler.push(simdi - son);
      son = simdi;
      requestAnimationFrame(say);
    };
    requestAnimationFrame(say);
  });
  // As a finger does: a mouse would wake every button that passes under it.
  await page.evaluate(
    async ([hiz = 0, yol = 0]) => {
      const ogeler = [...document.querySelectorAll('div')];
      const liste = ogeler.findLast(
        ({ clientHeight, scrollHeight }) => clientHeight > 400 && scrollHeight > clientHeight + 100,
      );
      if (!liste) throw new Error('There is no list to scroll');
      const bas = performance.now();
      const kare = () => new Promise(requestAnimationFrame);
      while (liste.scrollTop < yol - 1) {
        liste.scrollTop = Math.min((performance.now() - bas) * hiz, yol);
        await kare();
      }
    },
    [HIZ, YOL],
  );
  const kareler = await page.evaluate(() => window.kareler);
  return kareler.filter((ms) => ms > YAVAS_KARE).length / kareler.length;
}

/** Measures the addresses in turn, so that a busy moment of the machine falls on both. */
async function olc(tarayici: Browser, adresler: string[], turSayisi = TUR) {
  const olculen = adresler.map((adres) => ({
    adres,
    sureler: [] as number[],
    oranlar: [] as number[],
  }));
  for (let tur = 0; tur < turSayisi; tur++) {
    for (const { adres, sureler, oranlar } of olculen) {
      const { page, cdp, kapat } = await sayfaAc(tarayici, adres);
      sureler.push((await page.evaluate(() => window.ilkSatir)) ?? Number.NaN);
      if (tur < KAYDIRMA_TURU) {
        await cdp.send('Emulation.setCPUThrottlingRate', { rate: KAYDIRMA_YAVASLATMASI });
        oranlar.push(await yavasKareler(page));
      }
      await kapat();
    }
  }
  return olculen.map(({ sureler, oranlar }) => ({
    ilkSatir: ortanca(sureler),
    yavas: ortanca(oranlar),
  }));
}

/** Memory after many pages were opened and left, as a multiple of what it was before. */
async function bellek(tarayici: Browser, adres: string) {
  const { page, cdp, kapat } = await sayfaAc(tarayici, adres);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  const kullanilan = async () => {
    await cdp.send('HeapProfiler.collectGarbage');
    return (await cdp.send('Runtime.getHeapUsage')).usedSize;
  };
  const gez = async (sayi: number) => {
    for (let i = 0; i < sayi; i++) {
      await page.evaluate(
        (yol) => window.__device?.link?.(location.origin + yol),
        `/kitap/k--${i}`,
      );
      const geri = page.getByRole('button', { name: 'Geri' }).last();
      await geri.click();
      await geri.waitFor({ state: 'detached' });
    }
  };
  // The first pages load code that stays.
  await gez(20);
  const once = await kullanilan();
  await gez(EKRAN);
  const sonra = await kullanilan();
  await kapat();
  return sonra / once;
}

const yaz = ({ ad, deger, hedef }: Olcum) =>
  console.log(`${deger.toFixed(2).padStart(8)}  ${ad}${hedef ? ` (aim: at most ${hedef})` : ''}`);

function kaydirmayiYaz(ne: string, hedef: number, app: number, yalin: number) {
  const deger = app / Math.max(yalin, 0.01);
  yaz({ ad: `slow frames while ${ne}, app / bare`, deger, hedef });
  console.log(`          (${(app * 100).toFixed(1)} % / ${(yalin * 100).toFixed(1)} %)`);
}

async function calis() {
  const executablePath = await chromiumBul();
  if (!executablePath) throw new Error('No Chromium was found. Name one in CHROMIUM.');
  const klasor = mkdtempSync(join(tmpdir(), 'lirevo-bench-'));
  process.on('exit', () => rmSync(klasor, { recursive: true, force: true }));
  process.on('SIGINT', () => process.exit(130));
  console.log('Building the app and the bare one…');
  const { port, kapat } = await sunucuBaslat({ port: 0, statik: await derle(klasor) });
  const adres = `http://127.0.0.1:${port}`;
  const satirlariVer = async (gonderiler: object[], listeYolu = ilkListe.url) => {
    await fetch(`${adres}/_control/reset`, { method: 'POST' });
    for (const path of [listeYolu, 'yalin/satirlar']) {
      const body = { bilgi: 1, gonderiler, sayfa: 1, toplamSayfa: 1 };
      await fetch(`${adres}/_control/reply`, {
        method: 'POST',
        body: JSON.stringify({ path, times: 1e6, body }),
      });
    }
  };
  await satirlariVer(karisikSatirlar(adres));
  const tarayici = await chromium.launch({ executablePath });
  try {
    for (const olcum of await stilOlc()) yaz(olcum);
    const adresler = [`${adres}/yalin/index.html`, `${adres}/?locale=tr-TR`];
    const [yalin, app] = await olc(tarayici, adresler);
    if (!yalin || !app) return;
    yaz({
      ad: 'time to the first row, app / bare',
      deger: app.ilkSatir / yalin.ilkSatir,
      hedef: 1.25,
    });
    console.log(`          (${app.ilkSatir.toFixed(0)} ms / ${yalin.ilkSatir.toFixed(0)} ms)`);
    kaydirmayiYaz('mixed lists scroll', 1.2, app.yavas, yalin.yavas);
    yaz({
      ad: `memory after ${EKRAN} pages opened and left, as a multiple`,
      deger: await bellek(tarayici, `${adres}/?locale=tr-TR`),
      hedef: 1.1,
    });
    await satirlariVer(gonderiSatirlari(adres));
    const [yalinGonderi, gonderi] = await olc(tarayici, adresler, KAYDIRMA_TURU);
    if (!yalinGonderi || !gonderi) return;
    kaydirmayiYaz('posts with photos scroll', 1.3, gonderi.yavas, yalinGonderi.yavas);
    await satirlariVer(mesajSatirlari(adres), 'mesajlarOku');
    const sohbet = `link=${encodeURIComponent(`${adres}/mesajlar/801`)}&member=ayse`;
    const [yalinSohbet, mesajlar] = await olc(
      tarayici,
      [`${adresler[0]}?sohbet`, `${adresler[1]}&${sohbet}`],
      KAYDIRMA_TURU,
    );
    if (!yalinSohbet || !mesajlar) return;
    kaydirmayiYaz('2,000 messages scroll', 1.2, mesajlar.yavas, yalinSohbet.yavas);
  } finally {
    await tarayici.close();
    kapat();
  }
}

calis().catch((hata: Error) => {
  console.error(hata.message);
  process.exitCode = 1;
});
