import { Kap } from '../../../ui/Kap';

/** The thin bar beside a text that stands out from the post's own words. */
export const MetinCizgisi = ({ renk }: { renk: string }) => (
  <Kap className={`absolute top bottom left-2 w-0_5 border-l-2 rounded ${renk}`} />
);
