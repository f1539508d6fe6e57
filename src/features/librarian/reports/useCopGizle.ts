import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { platformAlert } from '../../../device/screen/platformAlert';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';

// A row that was hidden stays so, whichever of the list's views shows it next.
const gizlenenler = new Set<string>();

/** Hides a removed post from the member's bin. */
export function useCopGizle(id: Sayi) {
  // Read in every drawing: a reused row shows its new record at once.
  'use no memo';
  const { evet, hayir } = useCeviri('gonderiler');
  const { gizle: gizleYazisi } = useCeviri('ortak');
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const uyeYenile = useUyeBilgileriYenile();
  const anahtar = `copGizle ${id}`;
  const gizleniyor = !!useGiden(anahtar);
  const [, setGizlenen] = useState<string>();
  const gizle = () =>
    gidenIslem(anahtar, true, async () => {
      const cevap = await apiGet('copGizle', { copId: id });
      if (cevap.hata) return;
      gizlenenler.add(anahtar);
      setGizlenen(anahtar);
      uyeYenile('cop');
    });
  const sor = () =>
    platformAlert(
      gizleYazisi,
      ek('devamSorusu'),
      [
        { text: hayir, style: 'cancel' },
        { text: evet, onPress: () => void (gidenVarMi(anahtar) || gizle()) },
      ],
      { cancelable: true },
    );
  return { gizlendi: gizlenenler.has(anahtar), gizleniyor, sor };
}
