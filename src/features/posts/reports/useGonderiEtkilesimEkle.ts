import { use } from 'react';
import { RaporlarContext } from './raporlar';

/** Tells the service, a second later, what a member did with a post. */
export const useGonderiEtkilesimEkle = () => use(RaporlarContext).etkilesimEkle;
