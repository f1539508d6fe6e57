import { memo, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { klavyeKapat } from '../../device/input/klavyeKapat';
import { butonPayi } from '../button/butonPayi';
import { Dugme } from '../Dugme';
import { AcilirMenuIc } from './AcilirMenuIc';
import type { AcilirMenuIslemleri, AcilirMenuProps } from './acilirMenuProps';

type Durum = {
  isOpen: boolean;
  /** Set while the toolkit holds a sheet; each opening is a new one. */
  acilis: number;
};

const kapali: Durum = { isOpen: false, acilis: 0 };
let acilisSayaci = 0;

function AcilirMenuHam({
  children,
  icerik,
  islemRef,
  className = '',
  onOpen,
  onClose,
  onKapaniyor,
  accessTitle,
  seciliSekme,
  hitSlop,
  disabled,
  nativeNoCloseKeyboardOnOpen,
  nativeOnLongPress,
  ...secenekler
}: AcilirMenuProps) {
  const [{ isOpen, acilis }, setDurum] = useState(kapali);
  // A sheet may be asked to open by the very call that says that it has closed.
  const durum = useRef(kapali);
  const degistir = (yeni: Durum) => {
    durum.current = yeni;
    setDurum(yeni);
  };

  const setVisible = useNonReactiveCallback(() => {
    if (!nativeNoCloseKeyboardOnOpen) klavyeKapat('AcilirMenuNativeSheetHa2m', 'setVisibl2e');
    const onceki = durum.current;
    if (onceki.isOpen) return;
    acilisSayaci++;
    degistir({ isOpen: true, acilis: acilisSayaci });
    // Opened again while the last sheet still slides away: that one has ended.
    if (onceki.acilis) onClose?.();
    onOpen?.();
  });
  const setHiddenVisible = useNonReactiveCallback((_neden?: string) => {
    if (!durum.current.isOpen) return;
    degistir({ ...durum.current, isOpen: false });
    onKapaniyor?.(true);
  });
  const toggle = useNonReactiveCallback((neden?: string) =>
    durum.current.isOpen ? setHiddenVisible(neden) : setVisible(),
  );
  const kapandi = useNonReactiveCallback(() => {
    degistir(kapali);
    onClose?.();
  });

  const islemler = useMemo<AcilirMenuIslemleri>(
    () => ({ setVisible, setHiddenVisible, toggle, getIsOpen: () => durum.current.isOpen }),
    [setVisible, setHiddenVisible, toggle],
  );
  useImperativeHandle(islemRef, () => islemler, [islemler]);

  return (
    <>
      {children != null && (
        <Dugme
          className={`pointer-events-box-only ${className}`}
          accessTitle={accessTitle}
          seciliSekme={seciliSekme}
          hitSlop={hitSlop ?? butonPayi(children)}
          disabled={disabled}
          // Also when it is pressed twice in a row: once the sheet has risen, it lies over the trigger.
          onPress={setVisible}
          nativeOnLongPress={nativeOnLongPress}
        >
          {children}
        </Dugme>
      )}
      {acilis > 0 && (
        <AcilirMenuIc
          key={acilis}
          {...secenekler}
          isOpen={isOpen}
          icerik={icerik}
          kapat={setHiddenVisible}
          onClose={kapandi}
          onKapaniyor={onKapaniyor}
        />
      )}
    </>
  );
}

/** A trigger and the sheet that it opens from the bottom. Closed, it is the trigger and nothing else. */
export const AcilirMenu = memo(AcilirMenuHam);
