/*
 * Holds the colour pairs and maps a letter to one of them by its place in the alphabet below.
 * Changing the order of either list gives letters other colours.
 */
import type { RenkAdi } from '../icon/ikonProps';

export type RenkCombine = { bg: string; text: RenkAdi; border: string };

export const renkCombineList: RenkCombine[] = [
  'siyah-gunduz',
  'turuncu',
  'mavi',
  'kirmizi',
  'yesil',
].map((renk) => ({ bg: `bg-${renk}`, text: 'beyaz-gunduz', border: `border-${renk}` }));

const harfler = '0123456789abcçdefgğhıijklmnoöprsştuüvyz';
/**
 * 'b' stands at 11, and 11 % 5 gives 1, 'turuncu'. An unknown sign comes as -1 and is raised to 0,
 * the first pair.
 */
const ikili = (sira: number) =>
  renkCombineList[Math.max(0, sira) % renkCombineList.length] as RenkCombine;

const renkler = {
  rastgele: () => ikili(Math.floor(Math.random() * renkCombineList.length)),
  /** The pair of a text, told by its first letter. */
  yaziyaGore: (yazi: string) => ikili(harfler.indexOf([...yazi.charAt(0).toLowerCase()][0] ?? '?')),
};

export const useGetRenkCombine = () => renkler;
