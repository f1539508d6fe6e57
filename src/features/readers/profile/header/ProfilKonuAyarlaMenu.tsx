import { type ReactNode, useEffect, useState } from 'react';
import { useIstekGet } from '../../../../api/useIstekGet';
import { gidenIslem, gidenlerBitince } from '../../../../base/gidenIslem';
import { useIsMounted } from '../../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { InputSwitchV2 } from '../../../../forms/InputSwitchV2';
import { useCeviri } from '../../../../lang/useCeviri';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';

const KAYIT = 'profilKonuAyari';

type Sonuc = { isAyarAcik?: unknown };
/** `acikMi`: the reader still has the sheet before them. */
type Degisti = (acikMi: boolean) => void;
type Props = { onChanged: Degisti; setHiddenVisible: () => void };

function ProfilKonuAyarla({ onChanged, setHiddenVisible }: Props) {
  const m = useCeviri('okurlar');
  const istekGet = useIstekGet();
  const [acikMi, setAcikMi] = useState(false);
  const [disabled, setDisabled] = useState(true);
  const gorunurMu = useIsMounted();

  const oku = useNonReactiveCallback(async () => {
    await gidenlerBitince(KAYIT);
    const { _sonuc } = await istekGet<Sonuc>('v2/uyeler/profil/konuAyarCek', {});
    // Pressed before it is known, it would show what the member has not chosen.
    if (!_sonuc) return;
    setAcikMi(!!_sonuc.isAyarAcik);
    setDisabled(false);
  });
  useEffect(() => void oku(), [oku]);

  const degistir = async (yeni: boolean) => {
    const onceki = acikMi;
    setAcikMi(yeni);
    const { hata, hataTuru, _sonuc } = await istekGet<Sonuc>('v2/uyeler/profil/konuAyarla', {
      isAcik: yeni ? 1 : 0,
    });
    // Another press has taken the place of this one.
    if (hataTuru === 'abort') return;
    if (hata) return setAcikMi(onceki);
    setAcikMi(!!_sonuc?.isAyarAcik);
    onChanged(gorunurMu.current);
    if (gorunurMu.current) setHiddenVisible();
  };
  return (
    <AcilirMenuScroll contentClassName="ph-4 pt-2">
      <InputSwitchV2
        baslik={m.profilKonuGosterimBaslik}
        bilgi={m.profilKonuGosterimBilgi}
        value={acikMi}
        disabled={disabled}
        onValueChange={(yeni) => void gidenIslem(KAYIT, true, () => degistir(yeni))}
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
