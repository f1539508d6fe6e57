/*
 * Draws a drawer row that leads to further rows. In the wide drawer a press flips `acik`, which
 * folds the rows out below; in the narrow one it toggles a pop-up menu through `menuRef`, and
 * `acik` is left alone.
 */
import { memo, type RefObject, useRef, useState } from 'react';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { IkonAsagi, IkonYukari } from '../icon/ikonlar';
import { Kap } from '../Kap';
import { AcilirMenu } from '../sheet/AcilirMenu';
import { AcilirMenuItem } from '../sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../sheet/acilirMenuProps';
import { DrawerItem, type DrawerItemProps } from './DrawerItem';
import { type DrawerAltItem, DrawerItemAlt } from './DrawerItemAlt';

/**
 * The rows are mounted only while open; the titles serve as keys and must differ within a list.
 */
export const DrawerItemAltBase = memo(
  ({ isOpen, dizi }: { isOpen: boolean; dizi: DrawerAltItem[] }) => (
    <Kap className={isOpen ? 'dr' : 'hidden'}>
      {isOpen && dizi.map((oge) => <DrawerItemAlt key={oge.title} {...oge} />)}
    </Kap>
  ),
);

type MenuProps = { menuRef: RefObject<AcilirMenuIslemleri | null>; dizi: DrawerAltItem[] };

/**
 * The same rows as menu entries: an entry's own `onPress` wins over its page, and with neither it
 * gets no handler.
 */
function DrawerItemAltBaseMenuHam({ menuRef, dizi }: MenuProps) {
  const link = useLinkDynamic();
  return (
    <AcilirMenu
      islemRef={menuRef}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll>
          {dizi.map(({ title, active, onPress, sayfa, SagIkon, bilgi }) => (
            <AcilirMenuItem
              key={title}
              title={title}
              active={active}
              onPress={onPress ?? (sayfa ? link(sayfa) : undefined)}
              SagIkon={SagIkon}
              bilgi={bilgi}
              setHiddenVisible={setHiddenVisible}
            />
          ))}
        </AcilirMenuScroll>
      )}
    />
  );
}
export const DrawerItemAltBaseMenu = memo(DrawerItemAltBaseMenuHam);

type Props = DrawerItemProps & {
  altItemler: DrawerAltItem[];
  /**
   * Called when a press folds the rows out, not for a row that starts open nor for the pop-up
   * menu.
   */
  onOpen?: () => void;
  /** The menu's own section is in front: it starts open and stays lit. */
  initialOpen?: boolean;
};

/**
 * `closeDrawer` is taken out of the props on purpose: passed on to DrawerItem, it would shut the
 * drawer at the very press that unfolds the rows.
 */
function DrawerItemMenuHam({
  altItemler,
  onOpen,
  initialOpen = false,
  closeDrawer: _closeDrawer,
  ...satir
}: Props) {
  const { mini, sayi, bilgi } = satir;
  // Read at the first drawing only; a later change of `initialOpen` does not fold anything. A
  // narrow row starts closed, since an open one would lose its count.
  const [acik, setAcik] = useState(initialOpen && !mini);
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const degistir = (istenen?: unknown) => {
    if (mini) return menuRef.current?.toggle();
    // The press may hand over an argument of its own, so only a boolean counts as the wanted side;
    // anything else flips the present one.
    const yeni = typeof istenen === 'boolean' ? istenen : !acik;
    setAcik(yeni);
    if (yeni) onOpen?.();
  };
  // The props after the spread replace the caller's. Count and note give way while the rows are
  // out.
  return (
    <>
      <DrawerItem
        {...satir}
        onPress={degistir}
        sayi={acik ? undefined : sayi}
        bilgi={acik ? undefined : bilgi}
        active={acik || initialOpen}
        IkonSag={acik ? IkonAsagi : IkonYukari}
      />
      {mini ? (
        <DrawerItemAltBaseMenu menuRef={menuRef} dizi={altItemler} />
      ) : (
        <DrawerItemAltBase isOpen={acik} dizi={altItemler} />
      )}
    </>
  );
}

/** A row of the drawer that folds out more rows. */
export const DrawerItemMenu = memo(DrawerItemMenuHam);
