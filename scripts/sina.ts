import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { paketBul } from '../e2e/phone/paketBul';
import { chromiumBul } from './chromiumBul';
import { bitir, calistir, expoOrtami, kok } from './islem';

// Runs every check of the project, independent ones side by side.

type Sonuc = { gecen: number; kalan: number };

const gecici = mkdtempSync(join(tmpdir(), 'lirevo-'));
const surenler = new Set<ReturnType<typeof calistir>['islem']>();
let durduruldu = false;
const toplam: Sonuc = { gecen: 0, kalan: 0 };
const saniye = (bas: number) => `${((Date.now() - bas) / 1000).toFixed(0)} s`;

function sayilariOku(dosya: string, oku: (json: never) => Sonuc): Sonuc | undefined {
  try {
    return oku(JSON.parse(readFileSync(dosya, 'utf8')) as never);
  } catch {
    return undefined;
  }
}

async function adim(
  ad: string,
  komut: string,
  argumanlar: string[],
  secenekler: Parameters<typeof calistir>[2] = {},
  sayilar?: () => Sonuc | undefined,
): Promise<boolean> {
  const bas = Date.now();
  const { islem, bitis } = calistir(komut, argumanlar, secenekler);
  surenler.add(islem);
  const { kod, cikti } = await bitis;
  surenler.delete(islem);
  // Ended by hand: there is nothing to tell, and nothing more to begin.
  if (durduruldu) await new Promise(() => {});
  const sonuc = sayilar?.() ?? { gecen: kod ? 0 : 1, kalan: kod ? 1 : 0 };
  // A run that broke off before its first failure is a failure all the same.
  if (kod && !sonuc.kalan) sonuc.kalan = 1;
  toplam.gecen += sonuc.gecen;
  toplam.kalan += sonuc.kalan;
  console.log(`${kod ? '✗' : '✓'} ${ad} (${saniye(bas)})`);
  // A journey that needed a second try has passed, and has a cause all the same.
  if (kod || /^ *\d+ flaky/m.test(cikti)) {
    console.log(`${cikti.replace(/^.*\[\d+\/\d+\].*\n/gm, '').slice(-12_000)}\n`);
  }
  return !kod;
}

/** The native projects are written into a copy: the real folder stays as it is. */
async function yerelProjeler() {
  const kopya = join(gecici, 'yerel');
  for (const ad of ['app.config.ts', 'package.json', 'tsconfig.json', 'assets', 'src']) {
    cpSync(join(kok, ad), join(kopya, ad), { recursive: true });
  }
  symlinkSync(join(kok, 'node_modules'), join(kopya, 'node_modules'));
  const yazildi = await adim(
    'native projects for both phones',
    'npx',
    ['expo', 'prebuild', '--no-install', '--clean'],
    { cwd: kopya, env: { ...expoOrtami, CI: '1' } },
  );
  if (yazildi) {
    await adim('reasons for permissions', 'npx', ['tsx', 'scripts/izinleriDenetle.ts', kopya]);
  }
}

const HERMESC: Record<string, string> = {
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** The phones' engine refuses some of what Node's takes, certain regular expressions among them. */
const hermesDerle = (os: 'android' | 'ios') =>
  adim(
    `the phones' engine reads the bundle for ${os}`,
    join(
      kok,
      'node_modules/hermes-compiler/hermesc',
      HERMESC[process.platform] ?? 'linux64-bin/hermesc',
    ),
    ['-w', '-O0', '-emit-binary', '-out', join(gecici, `${os}.hbc`), paketBul(os)],
  );

async function yolculuklar() {
  const paketler = await adim(
    'bundles for the preview and both phones',
    'npx',
    // As text, so that the phone journeys can run them.
    ['expo', 'export', '--platform', 'all', '--no-minify', '--no-bytecode'],
    { env: { ...expoOrtami, CI: '1' } },
  );
  if (!paketler) return;
  await Promise.all([hermesDerle('android'), hermesDerle('ios'), tarayiciVeTelefon()]);
}

async function tarayiciVeTelefon() {
  const chromium = await chromiumBul();
  if (!chromium) {
    toplam.kalan++;
    console.log(
      '✗ journeys: no Chromium was found. Install it (apt-get install chromium) or name it in CHROMIUM.',
    );
    return;
  }
  const rapor = join(gecici, 'yolculuklar.json');
  await adim(
    'journeys through the running app, in the preview and on both phones',
    'npx',
    ['playwright', 'test', '--retries=2', '--reporter=line,json'],
    {
      env: {
        ...process.env,
        // A journey that a busy machine broke gets a second chance.
        CI: '1',
        CHROMIUM: chromium,
        PLAYWRIGHT_JSON_OUTPUT_NAME: rapor,
      },
    },
    () =>
      sayilariOku(rapor, ({ stats }: { stats: Record<string, number> }) => ({
        gecen: (stats.expected ?? 0) + (stats.flaky ?? 0),
        kalan: stats.unexpected ?? 0,
      })),
  );
}

function birimTestleri() {
  const rapor = join(gecici, 'jest.json');
  return adim(
    'unit tests',
    'npx',
    ['jest', '--maxWorkers=50%', '--json', `--outputFile=${rapor}`],
    {},
    () =>
      sayilariOku(rapor, (r: { numPassedTests: number; numFailedTests: number }) => ({
        gecen: r.numPassedTests,
        kalan: r.numFailedTests,
      })),
  );
}

async function sina() {
  const bas = Date.now();
  await Promise.all([
    yolculuklar(),
    birimTestleri(),
    adim('types', 'npx', ['tsc', '--noEmit']),
    adim('types, as a phone', 'npx', ['tsc', '--noEmit', '-p', 'tsconfig.phone.json']),
    adim('types, as the browser', 'npx', ['tsc', '--noEmit', '-p', 'tsconfig.web.json']),
    adim('lint and format', 'npx', ['biome', 'ci', '--colors=off', '.']),
    yerelProjeler(),
  ]);
  console.log(`\n${saniye(bas)}\n${toplam.gecen} passed, ${toplam.kalan} failed`);
}

const temizle = () => rmSync(gecici, { recursive: true, force: true });
for (const sinyal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(sinyal, () => {
    durduruldu = true;
    for (const islem of surenler) bitir(islem);
    // What is ending may still write there.
    setTimeout(() => {
      temizle();
      process.exit(130);
    }, 500);
  });
}
sina()
  .catch((hata: Error) => {
    toplam.kalan++;
    console.error(hata.message);
  })
  .finally(() => {
    temizle();
    process.exit(toplam.kalan ? 1 : 0);
  });
