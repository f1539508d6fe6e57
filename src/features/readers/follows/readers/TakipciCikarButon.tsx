/*
 * Puts two actions side by side for one follower: a button that opens the message dialog, and an
 * icon that removes the follower. The dialog is steered through a ref, the removal through
 * useOkurTakipciCikar.
 */
import { useRef } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import type { Okur } from '../../../../records/okur';
import { Buton } from '../../../../ui/button/Buton';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import { IkonMtCarpi } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import type { AcilirMenuIslemleri } from '../../../../ui/sheet/acilirMenuProps';
import { YeniMesajModal } from '../../../messages/YeniMesajModal';
import { useOkurTakipciCikar } from '../../useOkurTakipciCikar';

/** Writes to a follower of the member, or removes them. */
export function TakipciCikarButon({ okur }: { okur: Okur }) {
  const { mesajGonder, takipciCikar } = useCeviri('okurlar');
  // Null until YeniMesajModal has filled it, hence the optional call in the press handler.
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  // loading goes to the icon alone, so the message button does not show the progress of a removal.
  const { cikar, loading } = useOkurTakipciCikar({ okur });
  return (
    <Kap className="flex-row items-center gap-1">
      <Buton size="small-medium" variant="gri" onPress={() => menuRef.current?.setVisible()}>
        {mesajGonder}
      </Buton>
      <YeniMesajModal okur={okur} yeniMesajInitial="" menuRef={menuRef} />
      <ButonIkon
        size="small-medium"
        variant="text-siyah"
        Ikon={IkonMtCarpi}
        ikonFontSize={18}
        loading={loading}
        onPress={cikar}
        accessTitle={takipciCikar}
      />
    </Kap>
  );
}
