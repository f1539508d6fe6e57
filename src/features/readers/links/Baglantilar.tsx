/*
 * Keeps a sheet of links in step with the `baglantilar` parameter of the address. Opening sets the
 * parameter and closing removes it; an effect then brings the sheet to the state the address asks
 * for. The address therefore leads, and the sheet follows.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { paramKaldir, useSetParams } from '../../../links/page/useSetParams';
import type { Sayi } from '../../../records/degerler';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { BaglantilarListe } from './BaglantilarListe';
import type { Baglanti } from './baglanti';

type Props = {
  liste: Baglanti[];
  uyeId?: Sayi;
  /** Draws what opens the sheet. */
  buton: (sayfa: { setVisible: () => void }) => ReactNode;
};

/** The sheet of a reader's links. Its screen's address says whether it is open. */
export function Baglantilar({ liste, uyeId, buton }: Props) {
  const { baglantilar: baslik } = useCeviri('okurlar');
  const { baglantilar } = useGetParams<{ baglantilar?: Sayi }>();
  const setParams = useSetParams();
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const acikMi = !!nu(baglantilar);

  // Runs when the parameter changes, whatever changed it. The comparison with `getIsOpen` stops a
  // second call when the sheet already stands as the address says.
  useEffect(() => {
    const menu = menuRef.current;
    if (!menu || menu.getIsOpen() === acikMi) return;
    if (acikMi) menu.setVisible();
    else menu.setHiddenVisible();
  }, [acikMi]);

  // Touches only the address; the effect above does the opening. `setParams` just prepares the
  // change, and `onPress` carries it out.
  const setVisible = () => {
    setParams({ baglantilar: 1 }).onPress();
  };
  return (
    <>
      {buton({ setVisible })}
      <AcilirMenu
        islemRef={menuRef}
        baslik={baslik}
        onClose={() => setParams({ baglantilar: paramKaldir }).onPress()}
        icerik={({ setHiddenVisible }) => (
          <BaglantilarListe liste={liste} uyeId={uyeId} setHiddenVisible={setHiddenVisible} />
        )}
      />
    </>
  );
}
