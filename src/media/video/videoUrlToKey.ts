import { trim } from '../../base/trim';

/** A video's address as a key: "/videolar/klip 1.mp4/" is "videolar_klip_1.mp4". Empty without an address. */
export function videoUrlToKey(adres: unknown): string {
  if (typeof adres !== 'string' || adres === '0') return '';
  return String(trim(adres, '/'))
    .replace(/[^A-Za-z0-9._-]+/g, '_')
    .replace(/_+/g, '_')
    .replace(/^_|_$/g, '');
}
