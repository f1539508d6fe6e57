/*
 * Checks the style engine from outside: a class string and its surroundings go in, and the
 * flattened style, the flags or the identity of the record are compared. Most cases are rows of
 * one table; separate tests cover the memory, the marking of mistakes and the normalised name.
 * Each test that needs an engine builds a new one, so no remembered style passes from one to the
 * next.
 */
import { StyleSheet } from 'react-native';
import type { OrtamDegerleri } from './dinamikSiniflar';
import { normalizeClassName } from './normalizeClassName';
import { type StilSonucu, stilMotoru } from './stilMotoru';
import { stilSayfasi } from './stilSayfasi';
import { ustMenuOlculeri } from './ustMenuOlculeri';

/**
 * Its estimated height is 44 + 20 = 64, which is why a window of 800 leaves 736 below the top bar.
 */
const ustMenu = ustMenuOlculeri(true, undefined);
/**
 * No konsol here, so unknown names are skipped silently; the test for beta builds adds one.
 */
const ayarlar = {
  sayfa: stilSayfasi({ iosP: true, inceCizgi: 0.5, ustMenu }),
  iosP: true,
  ustMenuYuksekligi: ustMenu.yukseklikTahmini,
  kaydet: <S>(stil: S) => stil,
};
/**
 * Has no breakpoint and no window size. Without a breakpoint md-: applies and md: doesn't; without
 * a window size the classes measured by it give no style.
 */
const gunduz: OrtamDegerleri = { tema: 'gunduz', ust: 0, alt: 0 };
/**
 * Flattens the list with the important styles after the normal ones, so these win whatever their
 * place in the string.
 */
const cizilen = (sonuc: StilSonucu) => StyleSheet.flatten(sonuc.style as object);

/**
 * ortam is laid over the day surroundings, and an explicit undefined counts: tema: undefined takes
 * the theme away.
 */
type Durum = [
  durum: string,
  classlar: string,
  stil: object,
  ortam?: Partial<OrtamDegerleri>,
  basma?: { active?: boolean; focus?: boolean },
];
/**
 * Numbers can be followed by hand: 75vw of 400 is 300, 60vh of 800 is 480, and text-14 has a line
 * height of 14 × 1.32 = 18.48. Of two turns the later counts because both set the one key
 * transform. active: moves a style to the important list, so it beats a later class, and it is
 * removed before the width prefix is read, so active:md-:pt-2 works. Names such as constructor
 * must not be found on the sheet's prototype.
 */
const durumlar: Durum[] = [
  ['the later class wins', 'text-16 text-14', { fontSize: 14, lineHeight: 18.48 }],
  ['the later class wins, turned round', 'text-14 text-16', { fontSize: 16, lineHeight: 21.12 }],
  ['an important class wins from the front', 'border-0__i border', { borderWidth: 0 }],
  [
    'of two turns only the later counts',
    'rotate-90 scale-x-eksi-1',
    { transform: [{ scaleX: -1 }] },
  ],
  ['blanks around and between', '  flex-row \n\t pt-2 ', { flexDirection: 'row', paddingTop: 8 }],
  ['blanks only', '   ', {}],
  ['day', 'bg-ana', { backgroundColor: '#ffffff' }],
  ['night', 'bg-ana', { backgroundColor: '#121212' }, { tema: 'gece' }],
  [
    'a view that reads no theme stays by day',
    'bg-ana',
    { backgroundColor: '#ffffff' },
    { tema: undefined },
  ],
  ['below a breakpoint', 'md-:ph-4', { paddingLeft: 16, paddingRight: 16 }, { bp: 'sm' }],
  ['from the breakpoint on', 'md-:ph-4 md:pt-2', { paddingTop: 8 }, { bp: 'md' }],
  ['no breakpoint read', 'md-:pt-2 md:pb-2', { paddingTop: 8 }],
  ['not pressed', 'bg-ana active:bg-sayfa', { backgroundColor: '#ffffff' }],
  [
    'pressed wins over a later class',
    'active:opacity-65 opacity-50',
    { opacity: 0.65 },
    {},
    { active: true },
  ],
  ['focused', 'focus:border-2 border', { borderWidth: 2 }, {}, { focus: true }],
  [
    'pressed, below a breakpoint',
    'active:md-:pt-2',
    { paddingTop: 8 },
    { bp: 'xs' },
    { active: true },
  ],
  ['systems', 'ios:pt-2 android:pt-4 native:pb-2', { paddingTop: 8, paddingBottom: 8 }],
  ['for the web site only', 'hover:pt-2 focusHover:pt-2 web:pt-2 cursor satirSayisi-7 order-2', {}],
  [
    'window',
    'w-75vw min-h-60vh',
    { width: 300, minHeight: 480 },
    { genislik: 400, yukseklik: 800 },
  ],
  ['window below the top bar', 'h-100vh-eksi-ust-yukseklik', { height: 736 }, { yukseklik: 800 }],
  ['window not read', 'w-100vw h-100vh h-kapak-resmi pt-2', { paddingTop: 8 }],
  ['centre column', 'orta-width-kucuk', { width: 512 }, { orta: 640 }],
  ['cover picture', 'h-kapak-resmi', { height: expect.closeTo(237.037, 3) }, { orta: 640 }],
  ['no inset', 'pb-safe-or-2 pt-safe', { paddingBottom: 8, paddingTop: 0 }],
  [
    'insets',
    'pb-safe-xl pt-safe-or-2 top-safe',
    { paddingBottom: 50, paddingTop: 47, top: 47 },
    { ust: 47, alt: 34 },
  ],
  ['container', 'container', { width: '100%' }],
  [
    'names of the language itself',
    'constructor __proto__ toString hasOwnProperty pt-2',
    { paddingTop: 8 },
  ],
  ['nonsense', 'yok : __i md: active: px-4 💥 pt-2', { paddingTop: 8 }, { bp: 'md' }],
];
test.each(durumlar)('%s', (...[, classlar, stil, ortam, basma]: Durum) => {
  const { ortamBul, stilBul } = stilMotoru(ayarlar);
  const sonuc = stilBul(classlar, ortamBul({ ...gunduz, ...ortam }), basma?.active, basma?.focus);
  expect(cizilen(sonuc) ?? {}).toEqual(stil);
});

// hidden and pointerEvents come back beside the style, and the later pointer-events class wins as
// with styles.
test('classes that are no style', () => {
  const { ortamBul, stilBul } = stilMotoru(ayarlar);
  const genis = ortamBul({ ...gunduz, bp: 'md' });
  const dar = ortamBul({ ...gunduz, bp: 'sm' });
  expect(stilBul('md:hidden', genis).hidden).toBe(true);
  expect(stilBul('md:hidden', dar).hidden).toBe(false);
  expect(stilBul('pointer-events-none pointer-events-box-none', dar).pointerEvents).toBe(
    'box-none',
  );
});

test('a class string seen before gives the same record, until 500 others came', () => {
  const { ortamBul, stilBul, clearStyleCache } = stilMotoru(ayarlar);
  const ortam = ortamBul(gunduz);
  const ilk = stilBul('pt-2 bg-ana', ortam);
  const eski = stilBul('pt-4', ortam);
  // Other blanks and a fresh but equal surroundings object must still lead to the same record.
  expect(stilBul(' pt-2  bg-ana', ortamBul({ ...gunduz }))).toBe(ilk);
  // Any differing value makes new surroundings, even the bottom inset, which neither class reads.
  expect(stilBul('pt-2 bg-ana', ortamBul({ ...gunduz, alt: 34 }))).not.toBe(ilk);
  expect(stilBul('pt-2 bg-ana', ortam, true)).not.toBe(ilk);

  // Each round adds one record to the four made above. At n = 497 there are 501, over the limit of
  // 500, so the 101 used longest ago are dropped and 400 stay.
  for (let n = 0; n < 600; n++) {
    stilBul(`pt-2 yok-${n}`, ortam);
    // This look-up also renews the record's last use, which keeps it through the clearing while
    // pt-4 goes.
    expect(stilBul('pt-2 bg-ana', ortam)).toBe(ilk);
  }
  expect(stilBul('pt-4', ortam)).not.toBe(eski);

  clearStyleCache();
  expect(stilBul('pt-2 bg-ana', ortam)).not.toBe(ilk);
});

test('beta builds paint a mistake red and write it to the console', () => {
  const konsol = { log: jest.fn(), error: jest.fn() };
  const { ortamBul, stilBul } = stilMotoru({ ...ayarlar, konsol });
  // The mark takes the day red even at night. It is made of important styles, so its position
  // beats relative and its colour beats bg-ana.
  const isaret = { backgroundColor: '#c80000', position: 'absolute', left: 0, top: 0 };

  expect(cizilen(stilBul('px-4 relative', ortamBul({ ...gunduz, tema: 'gece' })))).toEqual(isaret);
  expect(konsol.log).toHaveBeenCalledWith('❌❌❌px-4 - px-4 bulunamadı, className: px-4 relative');

  // Without a theme, a class that has a night colour counts as a mistake too, although its name is
  // known.
  expect(cizilen(stilBul('bg-ana', ortamBul({ ust: 0, alt: 0 })))).toEqual(isaret);
  expect(konsol.error).toHaveBeenCalledWith(
    'mevcutTema tema bulunamadı. gece:bg-ana, className: bg-ana',
  );
});

test('the normalised name puts tokens and surroundings in one order', () => {
  const classlar = ' sticky bottom  bg-ana md-:ph-4 border-t border-cizgi pt-2 pb-safe-xl';
  expect(normalizeClassName(classlar, false, false, 'sm', undefined, undefined, 'gece')).toBe(
    'bg-ana border-cizgi border-t bottom md-:ph-4 pb-safe-xl pt-2 sticky __tema_gece__ __bp_"sm"__',
  );
  // 400.5 is rounded to 401, and a size of 0 leaves no mark in the name.
  expect(normalizeClassName('a', true, true, undefined, 400.5, 0)).toBe(
    'a __active__ __focus__ __genislik_401__',
  );
  // Without a class string the result stays empty, even when pressed.
  expect(normalizeClassName(undefined, true)).toBe('');
});
