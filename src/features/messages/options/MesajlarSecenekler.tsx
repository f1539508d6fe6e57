/*
 * Puts the options of a conversation into a sheet that opens from the given trigger, or from a
 * button with dots when there is none.
 */
import type { ReactNode, RefObject } from 'react';
import type { Konusma } from '../../../records/konusma';
import { IkonMtNoktalarDikey } from '../../../ui/icon/ikonlar';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { KonusmaSecenekleri } from './KonusmaSecenekleri';

type Props = {
  konusma: Konusma;
  /**
   * Gives the caller a way to open the sheet without its trigger.
   */
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  /** The trigger. */
  children?: ReactNode;
  className?: string;
  accessTitle?: string;
};

/** The options of a conversation in the list, in a sheet. */
export function MesajlarSecenekler({ konusma, menuRef, children, ...tetik }: Props) {
  // `fromListe` is set here, so archiving or removing does not step back a screen. The sheet's own
  // `setHiddenVisible` goes to the rows, which can then close it.
  return (
    <AcilirMenu
      {...tetik}
      islemRef={menuRef}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-2">
          <KonusmaSecenekleri fromListe konusma={konusma} setHiddenVisible={setHiddenVisible} />
        </AcilirMenuScroll>
      )}
    >
      {children ?? <HeaderButon IkonComponent={IkonMtNoktalarDikey} ikonFontSize={28} />}
    </AcilirMenu>
  );
}
