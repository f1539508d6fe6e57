/*
 * Renders the button that opens a reader's menu and holds the state behind the menu's rows. The
 * rights go from `useOkurMenuBilgisi` into the toggles, and both are handed down to the sheet's
 * content. Opening the sheet is what calls `bilgi.acildi`.
 */
import { useEkMetin } from '../../../../lang/useEkMetin';
import type { ListIslemRef } from '../../../../lists/listeTurleri';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import type { ButonSize, ButonVariant } from '../../../../ui/button/butonBicimleri';
import { IkonMtNoktalarYatay } from '../../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { useOkurTakipciCikar } from '../../useOkurTakipciCikar';
import type { ProfilOkuru } from '../profilOkuru';
import { OkurMenuIcerik } from './OkurMenuIcerik';
import { useOkurMenuBilgisi } from './useOkurMenuBilgisi';
import { useOkurMenuDugmeleri } from './useOkurMenuDugmeleri';

type Props = {
  okur: ProfilOkuru;
  butonSize?: ButonSize;
  butonVariant?: ButonVariant;
  listIslemRef: ListIslemRef;
};

/** All that can be done with a reader besides following. */
export function OkurAcilirMenu({ okur, butonSize, butonVariant, listIslemRef }: Props) {
  const ek = useEkMetin();
  const bilgi = useOkurMenuBilgisi(okur);
  // Spreading `bilgi` hands over `menu`, `degistir` and `yenile`, so a toggle writes its result
  // into the same data that it reads its state from.
  const dugmeler = useOkurMenuDugmeleri({ okur, ...bilgi });
  const takipciCikar = useOkurTakipciCikar({
    okur,
    // The ref is read when the removal succeeds, not when this renders. If no list is attached by
    // then, or it has no `yenile`, nothing is called.
    onBasarili: () => listIslemRef.current?.yenile?.(),
  });
  return (
    <AcilirMenu
      accessTitle={ek('okurSecenekleri')}
      hitSlop={6}
      onOpen={bilgi.acildi}
      icerik={({ setHiddenVisible }) => (
        <OkurMenuIcerik
          okur={okur}
          bilgi={bilgi}
          dugmeler={dugmeler}
          takipciCikar={takipciCikar}
          listIslemRef={listIslemRef}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      <ButonIkon
        active
        size={butonSize}
        variant={butonVariant}
        Ikon={IkonMtNoktalarYatay}
        ikonFontSize={24}
      />
    </AcilirMenu>
  );
}
