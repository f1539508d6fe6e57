import { getStyleStyles } from './getStyleStyles';

test('the sheet holds its 1,281 classes', () => {
  expect(Object.keys(getStyleStyles)).toHaveLength(1281);
});

const siniflar: [ad: string, stil: object][] = [
  ['p', { padding: 0 }],
  ['ph-7_5', { paddingLeft: 30, paddingRight: 30 }],
  ['pv-25', { paddingTop: 100, paddingBottom: 100 }],
  ['mr-eksi-6', { marginRight: -24 }],
  ['mt-eksi-1_25', { marginTop: -5 }],
  ['left', { left: 0 }],
  ['left-eksi-9999', { left: -39996 }],
  ['top-eksi-0_75', { top: -3 }],
  ['whk-62_5', { width: 250, height: 375 }],
  ['h-4_125', { height: 16.5 }],
  ['max-h-14_625', { maxHeight: 58.5 }],
  ['max-h-auto', { maxHeight: '100%' }],
  ['sticky', { position: 'relative' }],
  ['gap-0_5', { gap: 2 }],
  ['opacity-65', { opacity: 0.65 }],
  ['bg-ana', { backgroundColor: '#ffffff' }],
  ['gece:bg-ana', { backgroundColor: '#121212' }],
  ['gece:bg-ana-ters', { backgroundColor: '#ffffff' }],
  ['border-cizgi', { borderColor: '#c8c8c8' }],
  ['border-l-4', { borderLeftWidth: 4 }],
  ['rounded-b-10', { borderBottomLeftRadius: 40, borderBottomRightRadius: 40 }],
  ['rounded-full', { borderRadius: 9999 }],
  ['gece:text-mavi', { color: '#3ea6ff' }],
  ['text-mavi-gunduz', { color: '#1e6ed9' }],
  ['text-mavi-gece', { color: '#3ea6ff' }],
  ['text-silik-ters', { color: '#b6b6b6' }],
  ['rotate-90', { transform: [{ rotate: '90deg' }] }],
  ['font-bold', { fontFamily: 'Inter-Bold', fontWeight: '700' }],
  ['z-index-menu-ust', { zIndex: 101 }],
  ['h-ust-menu-ham', { height: 44 }],
];
test.each(siniflar)('%s', (ad, stil) => {
  expect(getStyleStyles[ad]).toEqual(stil);
});

test('a text of 16 points stands on lines of 21.12', () => {
  expect(getStyleStyles['text-16']).toEqual({ fontSize: 16, lineHeight: 21.12 });
  expect(getStyleStyles['text-16-metin-kisalt-uzun']).toEqual({ height: 105.60000000000001 });
});
