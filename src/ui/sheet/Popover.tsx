/*
 * Combines a trigger with a sheet that holds one text and, on request, a button below it.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../button/Buton';
import { IkonBilgi } from '../icon/ikonlar';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';
import { AcilirMenu } from './AcilirMenu';
import { AcilirMenuScroll } from './AcilirMenuScroll';

type Props = {
  baslik?: string;
  bilgi?: string;
  /**
   * Replaces the info icon as the trigger; it is not shown inside the sheet.
   */
  children?: ReactNode;
  className?: string;
  /**
   * Needed only for a button with the default label, since a non-empty butonBaslik brings up the
   * button by itself.
   */
  isButonVar?: boolean;
  butonBaslik?: string;
  /**
   * Takes the place of setHiddenVisible on the button, so with it a press does not by itself close
   * the sheet.
   */
  butonOnPress?: () => void;
};

/** An info sign that opens a short explanation. */
export function Popover({
  baslik,
  bilgi,
  children,
  className,
  isButonVar,
  butonBaslik,
  butonOnPress,
}: Props) {
  const { tamam } = useCeviri('ortak');
  return (
    <AcilirMenu
      baslik={baslik}
      className={className}
      accessTitle={baslik}
      hitSlop={12}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pv-1">
          <Yazi silik className="mv-1">
            {bilgi}
          </Yazi>
          {(isButonVar || !!butonBaslik) && (
            <Kap>
              <Buton onPress={butonOnPress ?? setHiddenVisible}>{butonBaslik || tamam}</Buton>
            </Kap>
          )}
        </AcilirMenuScroll>
      )}
    >
      {children ?? <IkonBilgi />}
    </AcilirMenu>
  );
}
