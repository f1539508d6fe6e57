/*
 * Looks up a platform's bundle in the metadata of the export and returns its path.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { kok } from '../../scripts/islem';

/** The bundle that phones get, as text. */
export function paketBul(os: 'android' | 'ios'): string {
  const bilgi = join(kok, 'dist/metadata.json');
  // Missing metadata ends in the same error as a missing bundle, which names the command to run.
  const { fileMetadata } = existsSync(bilgi) ? JSON.parse(readFileSync(bilgi, 'utf8')) : {};
  const paket: string = fileMetadata?.[os]?.bundle ?? '';
  if (paket.endsWith('.js')) return join(kok, 'dist', paket);
  throw new Error(
    `dist/ has no bundle for ${os}: npx expo export --platform all --no-minify --no-bytecode`,
  );
}
