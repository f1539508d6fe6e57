import { useState } from 'react';
import type { Gonderi } from '../../../records/gonderi';

const okunanlar = ({ id, yer, uye }: Partial<Gonderi> = {}) => `${id} ${yer} ${uye?.id}`;

/** The post as the rows under it need it: a like of the post draws none of them again. */
export function useSatirGonderisi(gonderi?: Gonderi) {
  const [tutulan, setTutulan] = useState(gonderi);
  if (okunanlar(tutulan) === okunanlar(gonderi)) return tutulan;
  setTutulan(gonderi);
  return gonderi;
}
