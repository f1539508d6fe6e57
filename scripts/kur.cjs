// Plain JavaScript: it runs before anything is installed.
const { execFileSync } = require('node:child_process');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const kok = join(__dirname, '..');
const [ana, ara] = process.versions.node.split('.').map(Number);
if (ana < 20 || (ana === 20 && ara < 19)) {
  console.error(`Lirevo needs Node.js 20.19 or later; this is ${process.version}.`);
  process.exit(1);
}

/** What is to be installed, or was: npm leaves a record of it among the packages. */
const paketler = (dosya) => JSON.parse(readFileSync(join(kok, dosya), 'utf8')).packages;

function kuruluMu() {
  const kilit = paketler('package-lock.json');
  try {
    const kurulan = paketler('node_modules/.package-lock.json');
    return Object.entries(kilit).every(
      ([yol, { version, optional }]) => !yol || optional || kurulan[yol]?.version === version,
    );
  } catch {
    return false;
  }
}

if (!kuruluMu()) {
  console.log('Installing the packages…');
  try {
    execFileSync('npm', ['ci', '--no-audit', '--no-fund'], { cwd: kok, stdio: 'inherit' });
  } catch {
    console.error(
      'The packages could not be installed. Check the connection and run the command again.',
    );
    process.exit(1);
  }
}
