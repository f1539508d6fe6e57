import { getLocales } from 'expo-localization';
import type { YerelDil } from './yerelDilTuru';

/** The phone's preferred languages, the first one first. */
export const yerelDiller = (): YerelDil[] => getLocales();
