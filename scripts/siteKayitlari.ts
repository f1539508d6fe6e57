import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import uygulama from '../app.config';
import { haricPatternleriniHazirla, type LinkHedefi } from '../src/links/routes/linkHaricKurallari';

// npx tsx scripts/siteKayitlari.ts FOLDER
// Writes the two files that the web site serves under /.well-known, by which phones learn which of its addresses
// open the app. APPLE_TEAM_ID and ANDROID_SHA256 (separated by commas) name who may sign it.
const [klasor = 'well-known'] = process.argv.slice(2);
const { APPLE_TEAM_ID = '', ANDROID_SHA256 = '' } = process.env;
if (!APPLE_TEAM_ID || !ANDROID_SHA256) {
  console.error('Set APPLE_TEAM_ID and ANDROID_SHA256 first.');
  process.exit(1);
}

// The first entry that fits an address decides.
const adresler = (hedef: LinkHedefi) => [
  ...haricPatternleriniHazirla(hedef).map(({ pattern }) => ({ '/': pattern, exclude: true })),
  { '/': '*' },
];

const izin = 'delegate_permission/common.handle_all_urls';
const dosyalar = {
  'apple-app-site-association': {
    applinks: {
      details: [
        {
          appIDs: [`${APPLE_TEAM_ID}.${uygulama.ios?.bundleIdentifier}`],
          components: adresler('ios'),
        },
      ],
    },
  },
  'assetlinks.json': [
    {
      relation: [izin],
      target: {
        namespace: 'android_app',
        package_name: uygulama.android?.package,
        sha256_cert_fingerprints: ANDROID_SHA256.split(','),
      },
      relation_extensions: {
        [izin]: {
          dynamic_app_link_components: adresler('android'),
        },
      },
    },
  ],
};

mkdirSync(klasor, { recursive: true });
for (const [ad, icerik] of Object.entries(dosyalar)) {
  writeFileSync(join(klasor, ad), `${JSON.stringify(icerik, null, 2)}\n`);
}
