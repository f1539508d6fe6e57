const HARFLER = 'abcçdefgğhıijklmnopqrsştuüvwxyz';

/** Numbers the parts of an answer; past the alphabet there is none. */
export const harfler = (sira: number): string | undefined => HARFLER[sira];
