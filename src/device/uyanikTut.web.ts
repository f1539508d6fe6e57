/*
 * Passes the call on to kaydet by name and touches no browser function itself.
 */
import { kaydet } from './kayit';

export const uyanikTut = () => kaydet('uyanikTut', 'tut');
