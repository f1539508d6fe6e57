/*
 * Pins the finished style sheet: how many classes it has, what chosen names hold, and where iOS
 * and Android differ. Two sheets are built once from the top bar sizes of each system and only
 * read afterwards, so the tests don't depend on their order. The last test pins those sizes
 * themselves, which the classes for the top bar build on.
 */
import { stilSayfasi } from './stilSayfasi';
import { ustMenuOlculeri } from './ustMenuOlculeri';

const iosMenu = ustMenuOlculeri(true, undefined);
/**
 * The 24 is the status bar, which joins the bar's own 56 to make 80.
 */
const androidMenu = ustMenuOlculeri(false, 24);
const ios = stilSayfasi({ iosP: true, inceCizgi: 0.5, ustMenu: iosMenu });
const android = stilSayfasi({ iosP: false, inceCizgi: 0.5, ustMenu: androidMenu });

// Names with gece: count as classes of their own. A new or removed class changes this number, and
// so does a name that is made twice, since the later one silently takes the key of the earlier.
test('the sheet holds its 1,282 classes', () => {
  expect(Object.keys(ios)).toHaveLength(1282);
});

/**
 * undefined means that the sheet must not have the name. Steps are multiplied by four, with an
 * underscore as decimal point and eksi as minus: ph-7_5 is 7.5 × 4 = 30 and mr-eksi-6 is -24.
 * yuzde makes a percentage, as in w-yuzde-48. Font sizes are taken as they stand, and
 * text-16-metin-kisalt is three lines high: 3 × 21.12 = 63.36.
 */
const siniflar: [ad: string, stil: object | undefined][] = [
  ['p', { padding: 0 }],
  ['p-7', undefined],
  ['p-eksi-1', undefined],
  ['ph-7_5', { paddingLeft: 30, paddingRight: 30 }],
  ['pv-25', { paddingTop: 100, paddingBottom: 100 }],
  ['pl-35', { paddingLeft: 140 }],
  ['pr-yuzde-2', { paddingRight: '2%' }],
  ['mr-eksi-6', { marginRight: -24 }],
  ['mt-eksi-1_25', { marginTop: -5 }],
  ['ml-auto', { marginLeft: 'auto' }],
  ['left', { left: 0 }],
  ['left-eksi-9999', { left: -39996 }],
  ['top-eksi-0_75', { top: -3 }],
  ['top-menu', { top: 56 }],
  ['bottom-alt-menu', { bottom: 48 }],
  ['sticky', { position: 'relative' }],
  ['fixed', { position: 'absolute' }],
  ['z-index-menu-ust', { zIndex: 101 }],
  ['whk-62_5', { width: 250, height: 375 }],
  ['wh', { width: 0, height: 0 }],
  ['h-4_125', { height: 16.5 }],
  ['h-0', { height: 0 }],
  ['max-h-14_625', { maxHeight: 58.5 }],
  ['max-h-auto', { maxHeight: '100%' }],
  ['w-yuzde-48', { width: '48%' }],
  ['flex-center', { alignItems: 'center', justifyContent: 'center' }],
  ['justify-between', { justifyContent: 'space-between' }],
  ['shrink-10', { flexShrink: 10 }],
  ['gap-0_5', { gap: 2 }],
  ['order-3', {}],
  ['opacity-65', { opacity: 0.65 }],
  ['rotate-90', { transform: [{ rotate: '90deg' }] }],
  ['bg-ana', { backgroundColor: '#ffffff' }],
  ['gece:bg-ana', { backgroundColor: '#121212' }],
  ['gece:bg-ana-ters', { backgroundColor: '#ffffff' }],
  ['gece:bg-siyah-gunduz', { backgroundColor: '#000000' }],
  ['border-b', { borderBottomWidth: 0.5 }],
  ['border-h-0', { borderLeftWidth: 0, borderRightWidth: 0 }],
  ['border-l-4', { borderLeftWidth: 4 }],
  ['border-cizgi', { borderColor: '#c8c8c8' }],
  ['border-siyah-gunduz', { borderColor: undefined }],
  ['rounded', { borderRadius: 4 }],
  ['rounded-full', { borderRadius: 9999 }],
  ['rounded-b-10', { borderBottomLeftRadius: 40, borderBottomRightRadius: 40 }],
  ['gece:text-mavi', { color: '#3ea6ff' }],
  ['text-mavi-gunduz', { color: '#1e6ed9' }],
  ['text-mavi-gece', { color: '#3ea6ff' }],
  ['gece:text-beyaz', { color: '#000' }],
  ['text-silik-ters', { color: '#b6b6b6' }],
  ['text-16', { fontSize: 16, lineHeight: 21.12 }],
  ['text-16-metin-kisalt', { height: 63.36 }],
  ['h-text-16', { height: 21.12 }],
  ['leading-none', { lineHeight: 1 }],
  ['letter-tight', { letterSpacing: -0.25 }],
  ['gece:shadow-2xl', undefined],
  [
    'gece:shadow',
    {
      shadowColor: 'rgb(255 255 255 / 0.1)',
      shadowOpacity: 0.1,
      shadowOffset: { width: 0, height: 1 },
      shadowRadius: 1,
    },
  ],
  [
    'gece:text',
    {
      fontFamily: 'Inter-Regular',
      fontSize: 16,
      lineHeight: 21.12,
      fontWeight: '400',
      color: '#fff',
      maxWidth: '100%',
    },
  ],
];
// The strict comparison tells a missing key from one that is undefined: border-siyah-gunduz has to
// carry borderColor, where toEqual would accept an empty record.
test.each(siniflar)('%s', (ad, stil) => {
  expect(ios[ad]).toStrictEqual(stil);
});

/**
 * h-ust-menu follows the full height of each bar, 44 and 80, while top-menu is 56 on both systems.
 */
const sistemeGore: [ad: string, ios: object, android: object][] = [
  [
    'font-bold',
    { fontFamily: 'Inter-Bold', fontWeight: '700' },
    { fontFamily: 'Inter_700Bold', fontWeight: '700' },
  ],
  [
    'font-italic',
    { fontFamily: 'Inter-Italic', fontWeight: '400', fontStyle: 'italic' },
    { fontFamily: 'Inter_400Regular_Italic', fontWeight: '400', fontStyle: 'italic' },
  ],
  [
    'font-lato',
    { fontFamily: 'Lato-Regular', fontWeight: '400' },
    { fontFamily: 'Lato_RegularBold', fontWeight: '400' },
  ],
  ['h-ust-menu', { height: 44 }, { height: 80 }],
  ['h-ust-menu-arti-5', { height: 49 }, { height: 61 }],
  ['top-menu', { top: 56 }, { top: 56 }],
];
test.each(sistemeGore)('%s on each system', (ad, iosStili, androidStili) => {
  // Both systems are compared as one pair, so a failure shows the two side by side.
  expect([ios[ad], android[ad]]).toStrictEqual([iosStili, androidStili]);
});

test('the top bar reaches below the status bar on Android only', () => {
  // With no status bar height given, the guessed 20 goes into the estimate only: the height stays
  // 44, the estimate is 64, and the line adds 1 to make 45.
  expect(iosMenu).toEqual({
    zIndex: 100,
    yukseklikHam: 44,
    guvenliBosluk: 0,
    yukseklik: 44,
    guvenliBoslukTahmini: 20,
    yukseklikTahmini: 64,
    yukseklikArtiCizgi: 45,
  });
  // Here the 24 is given, so height and estimate agree at 56 + 24 = 80, and the line makes it 81.
  expect(androidMenu).toEqual({
    zIndex: 100,
    yukseklikHam: 56,
    guvenliBosluk: 24,
    yukseklik: 80,
    guvenliBoslukTahmini: 24,
    yukseklikTahmini: 80,
    yukseklikArtiCizgi: 81,
  });
});
