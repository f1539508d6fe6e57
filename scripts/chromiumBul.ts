/*
 * Finds a browser by the CHROMIUM variable, then by the usual command names, and as a last resort
 * installs one with apt-get as root.
 */
import { calistir } from './islem';

/** The browser of the journeys and measurements; installed where that is allowed. */
export async function chromiumBul(): Promise<string | undefined> {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const ara = async () => {
    const { bitis } = calistir('sh', [
      '-c',
      'command -v chromium chromium-browser google-chrome | head -n 1',
    ]);
    return (await bitis).cikti.trim() || undefined;
  };
  const bulunan = await ara();
  if (bulunan) return bulunan;
  // getuid does not exist on Windows; the optional call then gives undefined, and nothing is
  // installed.
  if (process.getuid?.() === 0) {
    console.log('Installing Chromium…');
    const { bitis } = calistir('sh', [
      '-c',
      'apt-get update -q && apt-get install -y -q --no-install-recommends chromium',
    ]);
    await bitis;
    return ara();
  }
  return undefined;
}
