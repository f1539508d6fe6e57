/*
 * Puts the new message form in a sheet. It can be given a trigger as `children`, or be opened from
 * outside through `menuRef`, as `YeniMesajAraVeSecModal` does.
 */
import type { ReactNode, RefObject } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import type { Okur } from '../../records/okur';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { Yazi } from '../../ui/Yazi';
import { YeniMesajIcerik } from './list/YeniMesajIcerik';

type Props = {
  /**
   * Partial, so the name may be missing. A reader without `adi` counts as none chosen: `{ id: 7 }`
   * alone brings up the notice and not the form.
   */
  okur: Partial<Okur>;
  /** The new message starts with it. */
  yeniMesajInitial?: string;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  /**
   * `YeniMesajAraVeSecModal` drops its chosen reader here, which takes this whole component away.
   */
  onClose?: () => void;
  /** The trigger. */
  children?: ReactNode;
};

/** Opens a new message to a reader. */
export function YeniMesajModal({ okur, yeniMesajInitial, menuRef, onClose, children }: Props) {
  const { mesajAra } = useCeviri('ortak');
  const ek = useEkMetin();
  return (
    <AcilirMenu
      baslik={mesajAra.yeMeGonder}
      islemRef={menuRef}
      onClose={onClose}
      nativeIsHasInput
      icerik={({ setHiddenVisible }) =>
        okur.adi ? (
          <AcilirMenuScroll>
            <YeniMesajIcerik
              okur={okur}
              yeniMesajInitial={yeniMesajInitial}
              setHiddenVisible={setHiddenVisible}
            />
          </AcilirMenuScroll>
        ) : (
          <Yazi className="p-4">{ek('okurSecilmedi')}</Yazi>
        )
      }
    >
      {children}
    </AcilirMenu>
  );
}
