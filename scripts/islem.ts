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

/** The first free port from the wanted one on. */
export async function bosPort(istenen: number): Promise<number> {
  for (let port = istenen; port < istenen + 200; port++) if (await bosMu(port)) return port;
  throw new Error(`No free port between ${istenen} and ${istenen + 199}.`);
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
