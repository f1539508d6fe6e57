import { Kap } from '../../../../ui/Kap';

/** A bar that is filled from the left. */
export const YuzdeCubugu = ({ yuzde, className }: { yuzde: number; className: string }) => (
  <Kap className={`bg-gri rounded-full overflow-hidden ${className}`}>
    <Kap
      className="h-full bg-text-silik rounded-full"
      style2={{ width: `${Math.min(Math.max(yuzde, 0), 100)}%` }}
    />
  </Kap>
);
