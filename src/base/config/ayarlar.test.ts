/**
 * Loads the settings anew under chosen environment variables and checks which values stop the
 * start. `oku` lays the variables over `process.env`, requires the module and hands back its
 * settings; a throw while it loads reaches the test.
 */
const oku = (ortam: Record<string, string>) => {
  const eski = { ...process.env };
  Object.assign(process.env, ortam);
  try {
    let sonuc: Record<string, unknown> = {};
    // Settings are worked out while their module loads, so it needs an empty registry here; a
    // cached copy would still hold an earlier test's values.
    jest.isolateModules(() => {
      sonuc = require('./ayarlar').ayarlar;
    });
    return sonuc;
  } finally {
    // The copy lacks the added names, so none leaks into the next test, even after a throw.
    process.env = eski;
  }
};

const bozuklar: [ad: string, deger: string][] = [
  ['EXPO_PUBLIC_API_URL', 'api.example.com'],
  ['EXPO_PUBLIC_SITE_URL', 'https://'],
  ['EXPO_PUBLIC_BETA', 'yes'],
  ['EXPO_PUBLIC_CAPTCHA_KEY', 'short'],
  ['EXPO_PUBLIC_REKLAM_BIRIMI', 'short'],
  ['EXPO_PUBLIC_INSTAGRAM_KIMLIGI', 'lirevo'],
  ['EXPO_PUBLIC_GUNCELLEME_URL', 'http://updates.example.com'],
  // An ad unit's id in the place of the app's.
  ['EXPO_PUBLIC_REKLAM_IOS', 'ca-app-pub-3940256099942544/2934735716'],
];

test.each(bozuklar)('a malformed %s stops the start with its name', (ad, deger) => {
  expect(() => oku({ [ad]: deger })).toThrow(ad);
});

// Once an API address is given, the site no longer falls back on the local one.
test('a real service without its site stops the start', () => {
  const ortam = { EXPO_PUBLIC_API_URL: 'https://api.example.com' };
  expect(() => oku(ortam)).toThrow('EXPO_PUBLIC_SITE_URL');
});

test('an address may end with a slash', () => {
  const ortam = {
    EXPO_PUBLIC_API_URL: 'https://api.example.com/',
    EXPO_PUBLIC_SITE_URL: 'https://example.com',
  };
  // `resimUrl` is not given and takes `apiUrl` after its slash was cut.
  expect(oku(ortam)).toMatchObject({
    apiUrl: 'https://api.example.com',
    resimUrl: 'https://api.example.com',
  });
});
