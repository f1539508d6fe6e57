import { nu } from '../base/nu';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';

function yaziBoyutu(sira: number) {
  if (sira > 9999) return 11;
  if (sira > 999) return 13;
  return sira > 99 ? 15 : 16;
}

/** The rank at the left of a row, in ranked lists. */
export function SiraSutunu({ b }: { b?: string | number }) {
  const sira = nu(b);
  if (!sira) return null;
  return (
    <Kap className="w-8 self-center items-center">
      {/* Five digits are a little wider than the column. */}
      <Yazi tekSatir fontSize={yaziBoyutu(sira)} className="min-w-10 text-center">
        {sira}
      </Yazi>
    </Kap>
  );
}
