import { metni } from './metni';

/** A reader's user name as it is shown; nothing for a reader without one. */
export const kadiYazisi = (kadi: unknown) => metni(kadi) && `@${kadi}`;
