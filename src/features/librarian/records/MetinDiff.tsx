import { Kap } from '../../../ui/Kap';

/** The place for the difference of two texts. The app shows none: the texts stand above and below it. */
export const MetinDiff = (_props: { oncesi: string; sonrasi: string; fontSize?: number }) => (
  <Kap />
);
