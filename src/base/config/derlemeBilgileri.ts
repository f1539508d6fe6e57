/*
 * Settles the build's flags; a preview's `beta` wins over the setting, even when false.
 */
import { onizleme } from '../platform/onizleme';
import { ayarlar } from './ayarlar';

export const derlemeBilgileri = {
  beta: onizleme.beta ?? ayarlar.beta,
  dev: __DEV__,
};
