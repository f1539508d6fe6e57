/*
 * Builds the app and a bare page of the same libraries, serves both from one local server and
 * prints how the app compares. The run in calis builds with derle, gives the service the same rows
 * for both pages, and has olc open them in turn, while bellek looks at the app alone. Pages are
 * opened by sayfaAc, which hands back a kapat that the caller has to call. Times and work are
 * medians, and the bare page stands first in the addresses and so in the results. The rows of a
 * comparison have to be set before its pages are opened.
 */
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test';
import { chromiumBul } from '../scripts/chromiumBul';
import { calistir, expoOrtami } from '../scripts/islem';
import { sunucuBaslat } from '../service/sunucu';
import { ilkListe } from '../src/features/feed/ilkListe';
import { gonderiSatirlari, karisikSatirlar, mesajSatirlari } from './satirlar';
import { type Olcum, stilOlc } from './stil';

// How fast the app is, as a multiple of a bare app of the same libraries. Nothing is asserted.

const YAVASLATMA = 4;
const EKRAN = 50;
// Fewer rounds swing too much. Scrolling swings less, and takes longer.
const TUR = 15;
const KAYDIRMA_TURU = 5;
// In points: how far a list scrolls, and how far in each frame.
const YOL = 10_000;
/**
 * 10,000 points in steps of 40 make 250 frames for each scroll.
 */
const ADIM = 40;

declare global {
  interface Window {
    /**
     * Milliseconds since the page began to load. It is unset until the row is seen, which is what
     * sayfaAc waits on.
     */
    ilkSatir?: number;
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
    // The end of the output is the likeliest place for the reason, so the last 3,000 characters go
    // into the message.
    if (kod) throw new Error(cikti.slice(-3000));
  }
  // Comes after both builds: the bare page has to lie inside the served folder, where its script
  // is asked for as /yalin/index.js.
  cpSync(yalin, join(app, 'yalin'), { recursive: true });
  writeFileSync(
    join(app, 'yalin', 'index.html'),
    '<!doctype html><meta name="viewport" content="width=device-width"><style>html,body,#root{height:100%;margin:0}#root{display:flex}</style><div id="root"></div><script src="/yalin/index.js"></script>',
  );
  return app;
}

/**
 * Sorts a copy, by number, and takes the middle: index 7 of 15 values, index 2 of 5. Of an even
 * count it takes the upper of the two, and of no values it gives NaN.
 */
const ortanca = (sayilar: number[]) =>
  [...sayilar].sort((a, b) => a - b)[Math.floor(sayilar.length / 2)] ?? Number.NaN;

/**
 * A new context shares no cache or storage with the one before, so every load starts cold. The
 * scripts and the slowing are in place before the address is opened, since they have to hold from
 * its first moment.
 */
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
      // The body may not be there yet in the first frames. The text of the second row tells that
      // the list is drawn, so rows sent to either page have to keep it.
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

type Is = { TaskDuration: number; ScriptDuration: number };

/** How long the page's own thread works while its list scrolls, in seconds: the whole, and the scripts alone. */
async function kaydirmaIsi(page: Page, cdp: CDPSession): Promise<Is> {
  // Slowed down, the thread would count the waiting too.
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  // Counted in the thread's own time, so that waiting for the next frame is not taken for work.
  await cdp.send('Performance.enable', { timeDomain: 'threadTicks' });
  // Lets what is left of the start run out before the first reading.
  await page.waitForTimeout(1500);
  const oku = async () => {
    const { metrics } = await cdp.send('Performance.getMetrics');
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value])) as Is;
  };
  // The counters add up from the start of the page, so the scroll is the second reading less the
  // first: 2.1 s before and 2.7 s after make 0.6 s.
  const once = await oku();
  // As a finger does: a mouse would wake every button that passes under it.
  await page.evaluate(
    async ([adim = 0, yol = 0]) => {
      const ogeler = [...document.querySelectorAll('div')];
      // Takes the last match in document order, so a box that scrolls around the list loses to the
      // list inside it. A div matches when it is over 400 points high and has over 100 more to
      // show.
      const liste = ogeler.findLast(
        ({ clientHeight, scrollHeight }) => clientHeight > 400 && scrollHeight > clientHeight + 100,
      );
      if (!liste) throw new Error('There is no list to scroll');
      for (let yer = adim; yer <= yol; yer += adim) {
        liste.scrollTop = yer;
        // Without this wait all the steps would fall into one frame, and the rows between would
        // not be drawn.
        await new Promise(requestAnimationFrame);
      }
    },
    [ADIM, YOL],
  );
  const sonra = await oku();
  return {
    TaskDuration: sonra.TaskDuration - once.TaskDuration,
    ScriptDuration: sonra.ScriptDuration - once.ScriptDuration,
  };
}

/** Measures the addresses in turn, so that a busy moment of the machine falls on both. */
async function olc(tarayici: Browser, adresler: string[], turSayisi = TUR) {
  const olculen = adresler.map((adres) => ({
    adres,
    sureler: [] as number[],
    isler: [] as Is[],
  }));
  for (let tur = 0; tur < turSayisi; tur++) {
    for (const { adres, sureler, isler } of olculen) {
      const { page, cdp, kapat } = await sayfaAc(tarayici, adres);
      sureler.push((await page.evaluate(() => window.ilkSatir)) ?? Number.NaN);
      // The first rounds alone scroll: of 15 rounds an address gets 15 times to the first row but
      // 5 scrolls.
      if (tur < KAYDIRMA_TURU) isler.push(await kaydirmaIsi(page, cdp));
      await kapat();
    }
  }
  return olculen.map(({ sureler, isler }) => ({
    ilkSatir: ortanca(sureler),
    butun: ortanca(isler.map(({ TaskDuration }) => TaskDuration)),
    betik: ortanca(isler.map(({ ScriptDuration }) => ScriptDuration)),
  }));
}

/** Memory after many pages were opened and left, as a multiple of what it was before. */
async function bellek(tarayici: Browser, adres: string) {
  const { page, cdp, kapat } = await sayfaAc(tarayici, adres);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  const kullanilan = async () => {
    // Collected first, so that only what is still held is counted.
    await cdp.send('HeapProfiler.collectGarbage');
    return (await cdp.send('Runtime.getHeapUsage')).usedSize;
  };
  const gez = async (sayi: number) => {
    for (let i = 0; i < sayi; i++) {
      // Goes through the page's own hook: a page.goto would load the app anew and empty the memory
      // that is measured.
      await page.evaluate(
        (yol) => window.__device?.link?.(location.origin + yol),
        `/kitap/k--${i}`,
      );
      const geri = page.getByRole('button', { name: 'Geri' }).last();
      await geri.click();
      // The page has to be gone before the next turn, where last() could otherwise still find its
      // button.
      await geri.waitFor({ state: 'detached' });
    }
  };
  // The first pages load code that stays.
  await gez(20);
  const once = await kullanilan();
  // The numbers begin at 0 again, so 20 of these 50 addresses were opened in the warm-up too.
  await gez(EKRAN);
  const sonra = await kullanilan();
  await kapat();
  return sonra / once;
}

const yaz = ({ ad, deger, hedef }: Olcum) =>
  console.log(`${deger.toFixed(2).padStart(8)}  ${ad}${hedef ? ` (aim: at most ${hedef})` : ''}`);

type Kaydirma = { butun: number; betik: number };

/**
 * Takes the app first, though olc gives the bare page first. For 0.6 s against 0.5 s it prints
 * 1.20, then 600 ms / 500 ms on a second line, which is indented by ten to stand under the label:
 * eight for the number and two blanks.
 */
function kaydirmayiYaz(ne: string, app: Kaydirma, yalin: Kaydirma) {
  yaz({ ad: `work while ${ne}, app / bare`, deger: app.butun / yalin.butun, hedef: 1.2 });
  const ms = (saniye: number) => `${(saniye * 1000).toFixed(0)} ms`;
  const betik = (app.betik / yalin.betik).toFixed(2);
  console.log(`          (${ms(app.butun)} / ${ms(yalin.butun)}; scripts alone ${betik})`);
}

async function calis() {
  const executablePath = await chromiumBul();
  if (!executablePath) throw new Error('No Chromium was found. Name one in CHROMIUM.');
  const klasor = mkdtempSync(join(tmpdir(), 'lirevo-bench-'));
  // An exit handler cannot wait for anything, so the folder is removed synchronously.
  process.on('exit', () => rmSync(klasor, { recursive: true, force: true }));
  // Ended by the signal itself, the process would skip its exit handlers and leave the folder
  // behind.
  process.on('SIGINT', () => process.exit(130));
  console.log('Building the app and the bare one…');
  const { port, kapat } = await sunucuBaslat({ port: 0, statik: await derle(klasor) });
  const adres = `http://127.0.0.1:${port}`;
  // Both pages get the same rows, each under the path it asks for: the app under listeYolu, the
  // bare one under yalin/satirlar.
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
    // Leaving here still closes the browser and the server, by the finally below.
    if (!yalin || !app) return;
    yaz({
      ad: 'time to the first row, app / bare',
      deger: app.ilkSatir / yalin.ilkSatir,
      hedef: 1.25,
    });
    console.log(`          (${app.ilkSatir.toFixed(0)} ms / ${yalin.ilkSatir.toFixed(0)} ms)`);
    kaydirmayiYaz('mixed lists scroll', app, yalin);
    yaz({
      ad: `memory after ${EKRAN} pages opened and left, as a multiple`,
      deger: await bellek(tarayici, `${adres}/?locale=tr-TR`),
      hedef: 1.1,
    });
    await satirlariVer(gonderiSatirlari(adres));
    // Five rounds do, as only the scrolling is printed, and each of the five scrolls.
    const [yalinGonderi, gonderi] = await olc(tarayici, adresler, KAYDIRMA_TURU);
    if (!yalinGonderi || !gonderi) return;
    kaydirmayiYaz('posts with photos scroll', gonderi, yalinGonderi);
    await satirlariVer(mesajSatirlari(adres), 'mesajlarOku');
    // Encoded, since it is an address inside the query of another. The 801 is the konusmaid of the
    // message rows.
    const sohbet = `link=${encodeURIComponent(`${adres}/mesajlar/801`)}&member=ayse`;
    // The bare page compares its whole query with ?sohbet, so nothing more can be added to that
    // address.
    const [yalinSohbet, mesajlar] = await olc(
      tarayici,
      [`${adresler[0]}?sohbet`, `${adresler[1]}&${sohbet}`],
      KAYDIRMA_TURU,
    );
    if (!yalinSohbet || !mesajlar) return;
    kaydirmayiYaz('2,000 messages scroll', mesajlar, yalinSohbet);
  } finally {
    await tarayici.close();
    kapat();
  }
}

calis().catch((hata: Error) => {
  console.error(hata.message);
  process.exitCode = 1;
});
