import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import type { ButonSize } from '../../../ui/button/butonBicimleri';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';

export type MenuRef = RefObject<AcilirMenuIslemleri | null>;

type Props = {
  /** Of the record that the menu is about. */
  id?: Sayi;
  size?: ButonSize;
  loading: boolean;
  /** Draws the sheet. */
  children: (menuRef: MenuRef) => ReactNode;
};

/** Three dots that open a sheet. The sheet is made when first opened and stays: its actions go on when it has closed. */
export function NoktaliMenu({ id = '', size, loading, children }: Props) {
  const { secenekler } = useCeviri('ortak');
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const [acilan, setAcilan] = useState<Sayi>();
  useEffect(() => {
    if (acilan !== undefined) menuRef.current?.setVisible();
  }, [acilan]);
  return (
    <>
      <ButonIkon
        variant="cizgi"
        Ikon={IkonMtNoktalarYatay}
        ikonFontSize={20}
        size={size}
        loading={loading}
        accessTitle={secenekler}
        onPress={() => (acilan === id ? menuRef.current?.setVisible() : setAcilan(id))}
      />
      {acilan === id && children(menuRef)}
    </>
  );
}
