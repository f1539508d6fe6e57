/*
 * Reads the preview's settings from the page's query string once, when the module loads; a later
 * change of the address is not noticed.
 */
import type { Onizleme } from './onizlemeTuru';

const adres = new URLSearchParams(window.location.search);
const sema = adres.get('scheme');
/**
 * "47,34" gives top 47 and bottom 34; "47" alone leaves bottom at 0. A part that is no number
 * becomes NaN, which `|| 0` below turns into 0.
 */
const [top = 0, bottom = 0] = (adres.get('insets') ?? '').split(',').map(Number);

export const onizleme: Onizleme = {
  os: adres.get('os') === 'android' ? 'android' : 'ios',
  osVersion: adres.get('osVersion') ?? undefined,
  locale: adres.get('locale') ?? undefined,
  scheme: sema === 'dark' || sema === 'light' ? sema : undefined,
  insets: { top: top || 0, bottom: bottom || 0 },
  service: adres.get('service') ?? undefined,
  beta: adres.get('beta') === '1',
  sayfa: adres.get('sayfa') ?? undefined,
};
