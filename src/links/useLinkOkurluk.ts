import { useMemo } from 'react';
import { useLinkSabitEkran } from './useLinkSabitEkran';

/** The reader level of a reader. */
export function useLinkOkurluk(id: string | number | undefined) {
  const link = useLinkSabitEkran<{ id: typeof id }>('Rizuvi2r');
  return useMemo(() => link({ id }), [link, id]);
}
