import { useState } from 'react';
import type { Gonderi } from '../../../api/kayit/gonderi';

/** The post as the rows under it need it: a like of the post draws none of them again. */
export function useSatirGonderisi(gonderi?: Gonderi) {
  const [tutulan, setTutulan] = useState(gonderi);
  const ayniMi =
    tutulan?.id === gonderi?.id &&
    tutulan?.yer === gonderi?.yer &&
    tutulan?.uye?.id === gonderi?.uye?.id;
  if (ayniMi) return tutulan;
  setTutulan(gonderi);
  return gonderi;
}
