// Plain JavaScript: it runs before anything is installed.
const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { createHash } = require('node:crypto');
const { join } = require('node:path');

const kok = join(__dirname, '..');
const [ana, ara] = process.versions.node.split('.').map(Number);
if (ana < 20 || (ana === 20 && ara < 19)) {
  console.error(`Lirevo needs Node.js 20.19 or later; this is ${process.version}.`);
  process.exit(1);
}

const kilit = createHash('sha256')
  .update(readFileSync(join(kok, 'package-lock.json')))
  .digest('hex');
const iz = join(kok, 'node_modules', '.lirevo-kilit');
const kuruluMu = existsSync(iz) && readFileSync(iz, 'utf8') === kilit;
if (!kuruluMu) {
  console.log('Installing the packages…');
  try {
    execFileSync('npm', ['ci', '--no-audit', '--no-fund'], { cwd: kok, stdio: 'inherit' });
  } catch {
    console.error(
      'The packages could not be installed. Check the connection and run the command again.',
    );
    process.exit(1);
  }
  writeFileSync(iz, kilit);
}
