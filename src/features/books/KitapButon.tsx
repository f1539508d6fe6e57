import { memo, type ReactNode, type RefObject, useState } from 'react';
import type { Kitap } from '../../records/kitap';
import { ButonWithIkon } from '../../ui/button/ButonWithIkon';
import type { ButonSize } from '../../ui/button/butonBicimleri';
import { IkonMtAsagiYon, IkonMtEkle, IkonMtTamam } from '../../ui/icon/ikonlar';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { kitapMenusuKapandi } from './sheet/kitapIslemi';
import { UyeKitapModalIcerik } from './sheet/UyeKitapModalIcerik';

type Props = {
  kitap: Pick<Kitap, 'id' | 'okumaDurumuButon'>;
  /** In the place of the button. */
  children?: ReactNode;
  onOpen?: () => void;
  menuRef?: RefObject<AcilirMenuIslemleri | null>;
  noAlignSelf?: boolean;
  className?: string;
  size?: ButonSize;
  /** The book comes from the suggestions of what to read. */
  neOkusam?: boolean;
};

function KitapButonHam({
  kitap,
  children,
  onOpen,
  menuRef,
  noAlignSelf,
  className = '',
  size = 'small-medium',
  neOkusam,
}: Props) {
  const { id, okumaDurumuButon } = kitap;
  // Lists reuse their rows: an open sheet stays with the book that it was opened for.
  const [acilanId, setAcilanId] = useState(id);
  if (!okumaDurumuButon) return null;
  const active = okumaDurumuButon.durum !== '0';
  return (
    <AcilirMenu
      className={`${noAlignSelf ? '' : 'self-start max-w-full '}${className}`}
      islemRef={menuRef}
      onOpen={() => {
        setAcilanId(id);
        onOpen?.();
      }}
      onClose={() => void kitapMenusuKapandi(acilanId)}
      icerik={({ setHiddenVisible }) => (
        <UyeKitapModalIcerik
          kitapId={acilanId}
          neOkusam={neOkusam}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      {children ?? (
        <ButonWithIkon
          noPress
          size={size}
          active={active}
          Ikon={active ? IkonMtTamam : IkonMtEkle}
          ikonFontSize={active ? 12 : 18}
          IkonSag={IkonMtAsagiYon}
          ikonSagFontSize={14}
        >
          {okumaDurumuButon.yazi}
        </ButonWithIkon>
      )}
    </AcilirMenu>
  );
}

/** Shows the member's reading status of a book and opens what the member keeps about it. */
export const KitapButon = memo(KitapButonHam);
