import { adresiParcala } from './adresiParcala';
import { haricTutulanPathKuraliniBul } from './linkHaricKurallari';
import { linkHaricVarsayilanHost } from './linkHaricVarsayilanHost';

/**
 * The rule that leaves a web address of the site to browsers. Older Androids know no such rules: they offer the app
 * every address of the site, also one that it has just given away.
 */
export function siteKuraliniBul(adres: string) {
  if (!/^https?:/i.test(adres)) return undefined;
  const { host, yol } = adresiParcala(adres, linkHaricVarsayilanHost);
  if (host?.toLowerCase() !== linkHaricVarsayilanHost) return undefined;
  return haricTutulanPathKuraliniBul(yol, 'android');
}
