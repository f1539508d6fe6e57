/*
 * Binds useCeviri to the 'reklamlar' texts, so callers need not name them.
 */
import { useCeviri } from '../../lang/useCeviri';

export const useDilReklamlar = () => useCeviri('reklamlar');
