/*
 * Pins the class strings and colours that the icon and text helpers produce for given props. The
 * platform flags are fixed first, because classFromIkonProps reads them on each call.
 */
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { type YaziProps, yaziPropsToClassName } from '../yaziPropsToClassName';
import { classFromIkonProps, colorFromIkonClassName, type IkonProps } from './ikonProps';

// With iOS on and Android off, topIos counts and topAndroid is ignored.
jest.replaceProperty(platformBilgileri, 'androidP', false);
jest.replaceProperty(platformBilgileri, 'iosP', true);

// In the fourth row topIos is 0, which falls through to topNative: 2 / 4 gives top-0_5, and top: 3
// is not reached.
test.each<[props: IkonProps, classlar: string]>([
  [{}, 'dr svg w-4 h-text-16'],
  [{ fontSize: 20, fontSizeForHeight: 14, top: 2 }, 'dr svg top-0_5 w-5 h-text-14'],
  [{ top: 2, topIos: 3, topAndroid: 1 }, 'dr svg top-0_75 w-4 h-text-16'],
  [{ top: 3, topNative: 2, topIos: 0 }, 'dr svg top-0_5 w-4 h-text-16'],
  [{ top: -1, left: 2, cevir: 180 }, 'dr svg top-eksi-0_25 rotate-180 left-0_5 w-4 h-text-16'],
])('an icon with %p has the box %s', (props, classlar) => {
  expect(classFromIkonProps(props)).toBe(classlar);
});

// The last row uses a name that objects inherit; it must fall back to siyah.
test.each<[props: IkonProps, gunduz: string, gece: string]>([
  [{}, '#000000', '#ffffff'],
  [{ color: 'mavi', activeKirmizi: true }, '#1e6ed9', '#3ea6ff'],
  [{ silik: true, silikV2: true, active: true }, '#1e6ed9', '#3ea6ff'],
  [{ color: 'constructor' as never }, '#000000', '#ffffff'],
])('an icon with %p is %s by day and %s at night', (props, gunduz, gece) => {
  expect(colorFromIkonClassName(props, 'gunduz')).toBe(gunduz);
  expect(colorFromIkonClassName(props, 'gece')).toBe(gece);
});

// The last row shows that a repeated class is kept twice.
test.each<[props: YaziProps, classlar: string]>([
  [
    { className: 'mt-1', color: 'silik', fontSize: 14, fb: true },
    'text font-bold text-14 text-silik mt-1',
  ],
  [{ noTextClass: true, active: true }, 'text-alt text-mavi'],
  [{ className: 'text-alt mt-1' }, 'text-alt text-alt mt-1'],
])('a text with %p has the classes %s', (props, classlar) => {
  expect(yaziPropsToClassName(props)).toBe(classlar);
});
