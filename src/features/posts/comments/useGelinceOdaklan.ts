import { useEffect } from 'react';
import { focusHooksInput } from '../../../base/odak';
import type { InputIslemRef } from '../../../forms/inputProps';

const KLAVYEYI_DINLEMEYE_BASLAMA = 100;

/** Focuses the field for a reader who came to write. */
export function useGelinceOdaklan(odaklan: boolean | undefined, alanRef: InputIslemRef) {
  useEffect(() => {
    if (!odaklan) return;
    // A keyboard that rises before the foot of the page follows it would cover the field.
    const bekleyen = setTimeout(() => focusHooksInput(alanRef), KLAVYEYI_DINLEMEYE_BASLAMA);
    return () => clearTimeout(bekleyen);
  }, [odaklan, alanRef]);
}
