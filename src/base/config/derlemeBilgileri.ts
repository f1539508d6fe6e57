import { onizleme } from '../../device/onizleme';
import { ayarlar } from './ayarlar';

export const derlemeBilgileri = {
  beta: onizleme.beta ?? ayarlar.beta,
  dev: __DEV__,
};
