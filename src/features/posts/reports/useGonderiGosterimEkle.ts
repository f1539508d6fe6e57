import { use } from 'react';
import { RaporlarContext } from './raporlar';

/** Tells the service that a post was on the screen. */
export const useGonderiGosterimEkle = () => use(RaporlarContext).gosterimEkle;
