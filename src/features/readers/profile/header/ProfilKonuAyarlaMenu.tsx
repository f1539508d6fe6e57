/*
 * Wraps a menu entry so that pressing it opens a second sheet with a single switch.
 * `useAyarAnahtari` reads and saves the setting, and after a save the caller hears of it before
 * the sheet closes.
 */
import type { ReactNode } from 'react';
import { useIsMounted } from '../../../../base/useIsMounted';
import { InputSwitchV2 } from '../../../../forms/InputSwitchV2';
import { useAyarAnahtari } from '../../../../forms/useAyarAnahtari';
import { useCeviri } from '../../../../lang/useCeviri';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';

/** `acikMi`: the reader still has the sheet before them. */
type Degisti = (acikMi: boolean) => void;
type Props = { onChanged: Degisti; setHiddenVisible: () => void };

function ProfilKonuAyarla({ onChanged, setHiddenVisible }: Props) {
  const m = useCeviri('okurlar');
  // A ref and not a value, because the save may finish after the sheet has gone; it has to be read
  // at that moment.
  const gorunurMu = useIsMounted();
  // Each pair is a service path and the field that holds the setting. The field has a different
  // name when read and when saved.
  const anahtar = useAyarAnahtari({
    okuma: ['v2/uyeler/profil/konuAyarCek', 'isAyarAcik'],
    kayit: ['v2/uyeler/profil/konuAyarla', 'isAcik'],
    onKaydedildi: () => {
      // Goes first, so that the sheet underneath can close too. The ref is read again afterwards,
      // since that may already have removed this one.
      onChanged(gorunurMu.current);
      if (gorunurMu.current) setHiddenVisible();
    },
  });
  return (
    <AcilirMenuScroll contentClassName="ph-4 pt-2">
      <InputSwitchV2
        {...anahtar}
        baslik={m.profilKonuGosterimBaslik}
        bilgi={m.profilKonuGosterimBilgi}
      />
    </AcilirMenuScroll>
  );
}

/** Makes its child open the switch that shows the member's topics on the profile. */
export function ProfilKonuAyarlaMenu({
  children,
  onChanged,
}: {
  children: ReactNode;
  onChanged: Degisti;
}) {
  const { profilKonuAyarlariBaslik } = useCeviri('okurlar');
  // Without a member's state nothing is drawn, the wrapped entry included.
  if (!useUyeDurum()) return null;
  return (
    <AcilirMenu
      baslik={profilKonuAyarlariBaslik}
      icerik={({ setHiddenVisible }) => (
        <ProfilKonuAyarla onChanged={onChanged} setHiddenVisible={setHiddenVisible} />
      )}
    >
      {children}
    </AcilirMenu>
  );
}
