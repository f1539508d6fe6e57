import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';

export const kok = join(__dirname, '..');

export const expoOrtami = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

const bosMu = (port: number) =>
  new Promise<boolean>((cevap) => {
    const deneme = createServer();
    deneme.once('error', () => cevap(false));
    deneme.listen(port, '127.0.0.1', () => deneme.close(() => cevap(true)));
  });

/** The first free port from the wanted one on, with a free one after it. */
export async function bosPortCifti(istenen: number): Promise<number> {
  const son = Math.min(istenen + 200, 65535);
  // In steps of two: a start beside this one must not take the second port before it is opened.
  for (let port = istenen; port < son; port += 2) {
    if ((await bosMu(port)) && (await bosMu(port + 1))) return port;
  }
  throw new Error(`No two free ports side by side between ${istenen} and ${son}.`);
}

/** Ends a process and everything that it started. */
export function bitir(islem: ChildProcess) {
  if (islem.exitCode !== null || !islem.pid) return;
  try {
    process.kill(-islem.pid, 'SIGTERM');
  } catch {
    islem.kill();
  }
}

type Secenekler = { env?: NodeJS.ProcessEnv; cwd?: string };

/** Runs a command to its end and gives back what it printed. */
export function calistir(komut: string, argumanlar: string[], { env, cwd = kok }: Secenekler = {}) {
  const islem = spawn(komut, argumanlar, {
    cwd,
    env: env ?? process.env,
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let cikti = '';
  const ekle = (parca: Buffer) => {
    cikti += parca;
  };
  islem.stdout.on('data', ekle);
  islem.stderr.on('data', ekle);
  const bitis = new Promise<{ kod: number; cikti: string }>((cevap) => {
    islem.on('error', (hata) => cevap({ kod: 1, cikti: `${cikti}\n${hata.message}` }));
    islem.on('close', (kod) => cevap({ kod: kod ?? 1, cikti }));
  });
  return { islem, bitis };
}
