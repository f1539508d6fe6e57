/*
 * Answers with the preview's locale alone when one is set, otherwise with the browser's languages
 * in their order.
 */
import { onizleme } from '../../base/platform/onizleme';
import type { YerelDil } from './yerelDilTuru';

export const yerelDiller = (): YerelDil[] =>
  (onizleme.locale ? [onizleme.locale] : navigator.languages).map((languageCode) => ({
    languageCode,
  }));
