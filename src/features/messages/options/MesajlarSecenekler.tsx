import type { ReactNode, RefObject } from 'react';
import type { Konusma } from '../../../records/konusma';
import { IkonMtNoktalarDikey } from '../../../ui/icon/ikonlar';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { Scroll } from '../../../ui/Scroll';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { KonusmaSecenekleri } from './KonusmaSecenekleri';

type Props = {
  konusma: Konusma;
  /** A sheet; else the entries stand in the page. */
  fromListe?: boolean;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  /** The trigger. */
  children?: ReactNode;
  className?: string;
  accessTitle?: string;
};

export function MesajlarSecenekler({ konusma, fromListe, menuRef, children, ...tetik }: Props) {
  if (!fromListe) {
    return (
      <Scroll>
        <KonusmaSecenekleri konusma={konusma} />
      </Scroll>
    );
  }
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
