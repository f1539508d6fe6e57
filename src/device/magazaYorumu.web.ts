import { kaydet } from './kayit.web';

/**
 * Only hands the request to kaydet; being async, it can be awaited by the caller.
 */
export const magazaYorumuIste = async () => kaydet('magazaYorumu', 'iste');
