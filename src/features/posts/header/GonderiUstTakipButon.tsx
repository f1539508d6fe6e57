import { memo } from 'react';
import type { Okur } from '../../../records/okur';
import { Kap } from '../../../ui/Kap';
import { OkurTakipButon } from '../../readers/OkurTakipButon';

function GonderiUstTakipButonHam({ okur }: { okur?: Partial<Okur> }) {
  const durum = okur?.takipButon && String(okur.takipButon.takipDurumu);
  // Followed, or asked to.
  if (!durum || durum === '2' || durum === '3') return null;
  return (
    <Kap className="pr-4">
      <OkurTakipButon
        key={okur.id}
        okur={okur}
        size="small-medium"
        variant="gri"
        isGeriTakipEtYazisi={false}
      />
    </Kap>
  );
}

/** Offers to follow the author on the page of a post. */
export const GonderiUstTakipButon = memo(GonderiUstTakipButonHam);
