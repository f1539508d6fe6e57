/*
 * Opens a sheet with the adult content switch when its children are pressed.
 */
import type { ReactNode } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { HikayeYetiskinAyarla } from './HikayeYetiskinAyarla';

type Props = { children: ReactNode; hitSlop?: number };

/** Makes whatever it holds a button for the settings of discovery. Visitors have none. */
export function HikayelerYetiskinMenu({ children, hitSlop }: Props) {
  const ek = useEkMetin();
  // Names the button as well as the sheet, since the children may be a bare icon, as in
  // `HikayelerListe`.
  const baslik = ek('hikayeKesfetmeAyarlari');
  // The hook runs at each drawing although it stands in a condition, so the order of hooks holds.
  // Nothing may return above it.
  if (!useUyeDurum()) return null;
  return (
    <AcilirMenu
      baslik={baslik}
      accessTitle={baslik}
      hitSlop={hitSlop}
      icerik={() => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2">
          <HikayeYetiskinAyarla />
        </AcilirMenuScroll>
      )}
    >
      {children}
    </AcilirMenu>
  );
}
