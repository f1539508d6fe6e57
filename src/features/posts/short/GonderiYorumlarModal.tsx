/*
 * Wraps a trigger in a menu whose sheet shows the post's detail view, comments included. The
 * trigger comes from the caller, so this component adds the sheet and the report but no look of
 * its own.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { GonderiDetay } from '../page/GonderiDetay';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

type Props = {
  gonderi: Gonderi;
  disabled?: boolean;
  accessTitle?: string;
  /** The trigger. */
  children: ReactNode;
};

/** Opens the comments of a post over it. */
export function GonderiYorumlarModal({ gonderi, disabled, accessTitle, children }: Props) {
  const { yorumlar } = useCeviri('ortak');
  // Called from the menu's onOpen, so the interaction is reported when the sheet opens and not by
  // the trigger itself.
  const etkilesimEkle = useGonderiEtkilesimEkle();
  return (
    <AcilirMenu
      baslik={yorumlar}
      accessTitle={accessTitle}
      disabled={disabled}
      nativeIsNoDynamic
      onOpen={() => etkilesimEkle({ gonderi, turu: 'youmlariAc' })}
      icerik={() => <GonderiDetay islemId={gonderi.id} tamaminiOku="0" gonderi={gonderi} />}
    >
      {children}
    </AcilirMenu>
  );
}
