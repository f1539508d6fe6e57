import { ayarlar } from '../../base/config/ayarlar';
import { reklamAgi } from '../../device/system/reklamAgi';

/** The ad unit of a banner: its own, the build's, or else the network's test unit. */
export const reklamBirimi = (id: string | number | undefined, denemeMi: boolean): string =>
  String((!denemeMi && (id || ayarlar.reklamBirimi)) || reklamAgi.testBanneri);
