/*
 * Picks the `appBilgi` part out of the 'ortak' translations.
 */
import { useCeviri } from '../../lang/useCeviri';

export const useAppBilgi = () => useCeviri('ortak').appBilgi;
