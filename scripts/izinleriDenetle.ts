import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

// npx tsx scripts/izinleriDenetle.ts FOLDER: looks through the native projects that were written there.
// A package brings English reasons for the permissions it asks; readers must get ours, in their language.
const ios = join(process.argv[2] ?? '.', 'ios/Lirevo');
const izinler = readFileSync(join(ios, 'Info.plist'), 'utf8').match(/NS\w+UsageDescription/g) ?? [];
const eksikler = readdirSync(join(ios, 'Supporting'))
  .filter((klasor) => klasor.endsWith('.lproj'))
  .flatMap((klasor) => {
    const metinler = readFileSync(join(ios, 'Supporting', klasor, 'InfoPlist.strings'), 'utf8');
    return izinler.filter((izin) => !metinler.includes(izin)).map((izin) => `${izin} in ${klasor}`);
  });
if (!izinler.length || eksikler.length) {
  console.error(`src/lang/izinMetinleri.ts lacks ${eksikler.join(', ') || 'everything'}`);
  process.exit(1);
}
