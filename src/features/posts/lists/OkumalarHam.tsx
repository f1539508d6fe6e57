/*
 * Opens the page of folded posts under the heading for readings.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { BirlesikGonderiler } from './BirlesikGonderiler';

export const OkumalarHam = () => <BirlesikGonderiler baslik={useCeviri('ortak').okumalar} />;
