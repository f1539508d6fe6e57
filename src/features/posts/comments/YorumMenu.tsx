/*
 * Draws the dots beside a comment and opens a sheet with its menu. The entries are chosen in
 * YorumMenuIcerik; the action for editing comes from the context, because the editing sheet lives
 * outside the comment's row.
 */
import { memo, useContext } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { Yorum } from '../../../records/yorum';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { YorumDuzenleContext } from './YorumDuzenleyici';
import { YorumMenuIcerik } from './YorumMenuIcerik';

type Props = { yorum: Yorum; gonderiUyeId?: Sayi };

function YorumMenuHam({ yorum, gonderiUyeId }: Props) {
  const { secenekler } = useCeviri('ortak');
  const uyeId = useUyeId();
  // Without a YorumDuzenleyici above, this is the context's default, which does nothing, and the
  // edit entry would have no effect.
  const duzenle = useContext(YorumDuzenleContext);
  // Guests have no member id and get no menu. The check follows the hooks to keep their order.
  if (!nu(uyeId)) return null;
  return (
    <AcilirMenu
      accessTitle={secenekler}
      hitSlop={8}
      icerik={({ setHiddenVisible }) => (
        <YorumMenuIcerik
          yorum={yorum}
          gonderiUyeId={gonderiUyeId}
          duzenle={() => duzenle(yorum)}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      <Kap className="h-9 justify-center">
        <IkonMtNoktalarYatay fontSize={18} silik />
      </Kap>
    </AcilirMenu>
  );
}

/** The menu of a comment or reply, for members. */
export const YorumMenu = memo(YorumMenuHam);
