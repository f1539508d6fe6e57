/*
 * Opens the page of folded posts under the heading for posts.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { BirlesikGonderiler } from './BirlesikGonderiler';

export const GonderilerHam = () => (
  <BirlesikGonderiler baslik={useCeviri('gonderiler').gonderilerBaslik} />
);
