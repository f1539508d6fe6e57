/*
 * Compares whole class strings, so a changed order fails as surely as a missing class. In the last
 * case className itself selects the text-alt base, which therefore appears twice.
 */
import { type YaziProps, yaziPropsToClassName } from './yaziPropsToClassName';

// Later classes win, so the order is the meaning.
test.each<[props: YaziProps, classlar: string]>([
  [
    { className: 'mt-1', color: 'silik', fontSize: 14, fb: true },
    'text font-bold text-14 text-silik mt-1',
  ],
  [{ active: true, color: 'siyah' }, 'text text-mavi text-siyah'],
  [{ noTextClass: true, active: true }, 'text-alt text-mavi'],
  [{ className: 'text-alt mt-1' }, 'text-alt text-alt mt-1'],
])('%j', (props, classlar) => {
  expect(yaziPropsToClassName(props)).toBe(classlar);
});
