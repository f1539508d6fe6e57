/*
 * Records the request and asks nothing of the browser here.
 */
import { kaydet } from '../system/kayit';

export const uyanikTut = () => kaydet('uyanikTut', 'tut');
