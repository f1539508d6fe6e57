import { useYukseklikHam } from '../../../style/useWindowSizes';

/** The height of a full-screen post, in points. */
export const useDikeyYukseklik = () => useYukseklikHam() || 500;
