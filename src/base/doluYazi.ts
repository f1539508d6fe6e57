import { metni } from './metni';

/** A text around values of a reply: doluYazi`${puan}/10`. Empty where one of them is missing, 0 or no text. */
export const doluYazi = (parcalar: TemplateStringsArray, ...degerler: unknown[]): string =>
  degerler.every((deger) => deger && metni(deger))
    ? String.raw({ raw: parcalar }, ...degerler)
    : '';
