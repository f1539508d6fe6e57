/*
 * Starts the service and the web preview on two neighbouring ports, waits until the app has been
 * built and prints the address to open. Both are ended together, by a signal or when the preview
 * stops.
 */
import { spawn } from 'node:child_process';
import { sunucuBaslat } from '../service/sunucu';
import { bitir, bosPortCifti, expoOrtami, kok } from './islem';

const ADRES = 'http://127.0.0.1';

function portOku(): number {
  const deger = process.env.PORT || '8123';
  const port = Number(deger);
  // 65535 is refused because the preview takes the port after this one: 8123 for the service means
  // 8124 for the preview.
  if (Number.isInteger(port) && port > 0 && port < 65535) return port;
  throw new Error(`PORT: expected a number from 1 to 65534, got "${deger}"`);
}

/** Waits until the preview has been built once, so that the page opens with the app in it. */
async function hazirOl(adres: string, bittiMi: () => boolean) {
  let sonHata = '';
  while (!bittiMi()) {
    const cevap = await fetch(adres).catch(() => null);
    if (cevap?.ok) {
      const sayfa = await cevap.text();
      const [, paket] = /<script src="([^"]+)"/.exec(sayfa) ?? [];
      // A page without a script has no bundle to wait for.
      if (!paket) return;
      const derleme = await fetch(new URL(paket, adres)).catch(() => null);
      if (derleme?.ok) return;
      const hata = await derleme?.json().catch(() => null);
      // The loop comes round about twice a second, so the same error is printed only once in a
      // row.
      if (hata?.message && hata.message !== sonHata) {
        sonHata = hata.message;
        console.error(`\nThe app cannot be built:\n${sonHata}\n\nWaiting for a change…`);
      }
    }
    await new Promise((bitti) => setTimeout(bitti, 500));
  }
}

async function baslat() {
  const servisPortu = await bosPortCifti(portOku());
  const appPortu = servisPortu + 1;
  const appAdresi = `${ADRES}:${appPortu}`;
  const servis = await sunucuBaslat({ port: servisPortu, cerceve: appAdresi });

  const expo = spawn('npx', ['expo', 'start', '--web', '--localhost', '--port', String(appPortu)], {
    cwd: kok,
    env: { ...expoOrtami, BROWSER: 'none' },
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let son = '';
  const oku = (parca: Buffer) => {
    // Keeps the last 4000 characters, enough to show why the preview stopped without growing all
    // day.
    son = (son + parca).slice(-4000);
    if (process.env.VERBOSE) process.stdout.write(parca);
  };
  expo.stdout.on('data', oku);
  expo.stderr.on('data', oku);

  let bitti = false;
  const kapat = (kod: number) => {
    // Ending the preview fires its exit handler, which calls this again with 1; the first code has
    // to stand.
    if (bitti) return;
    bitti = true;
    bitir(expo);
    servis.kapat();
    setTimeout(() => process.exit(kod), 300);
  };
  for (const sinyal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(sinyal, () => kapat(0));
  expo.on('exit', () => {
    if (!bitti) console.error(`The preview has stopped.\n${son.replace(/\n {4}at .*/g, '')}`);
    kapat(1);
  });

  console.log('Building the preview; the first time takes about half a minute…');
  await hazirOl(appAdresi, () => bitti);
  if (!bitti) console.log(`\n  Lirevo is here:  ${ADRES}:${servisPortu}\n\n  Ctrl-C ends it.`);
}

baslat().catch((hata: Error) => {
  console.error(hata.message);
  process.exit(1);
});
