/*
 * Only records the request; the preview shows no rating dialog.
 */
import { kaydet } from '../system/kayit.web';

export const magazaYorumuIste = async () => kaydet('magazaYorumu', 'iste');
