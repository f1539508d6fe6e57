/*
 * Opens a sheet with the report form when its children are pressed. It takes `onTamam` out of the
 * props and puts its own in place, so a finished report closes this sheet before the caller hears
 * of it.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { HikayeSikayetIcerik, type HikayeSikayetIcerikProps } from './HikayeSikayetIcerik';

/** Makes whatever it holds a button that reports a story or one of its chapters. */
export function HikayeSikayetEt({
  children,
  onTamam,
  ...sikayet
}: HikayeSikayetIcerikProps & { children: ReactNode }) {
  const { hikayeyiSikayetEt } = useCeviri('ortak');
  return (
    <AcilirMenu
      baslik={hikayeyiSikayetEt}
      nativeIsHasInput
      icerik={({ setHiddenVisible }) => (
        <HikayeSikayetIcerik
          {...sikayet}
          onTamam={() => {
            setHiddenVisible();
            // Comes second so that a caller with a sheet of its own, such as `SikayetMenusu`,
            // closes that one after this one.
            onTamam?.();
          }}
        />
      )}
    >
      {children}
    </AcilirMenu>
  );
}
