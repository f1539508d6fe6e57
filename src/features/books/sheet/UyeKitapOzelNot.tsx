import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { IkonKilitBos } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { NotSatiri } from './NotSatiri';
import { OzelNotIcerik } from './OzelNotIcerik';
import { type OzelNot, ozelNot } from './ozelNot';

type Props = { kitapId: Sayi; notYazi?: string; soruldu?: number };

/** The member's own note on a book, which saves itself. */
export function UyeKitapOzelNot({ kitapId, notYazi, soruldu = 0 }: Props) {
  const ek = useEkMetin();
  const { apiGet, apiPost } = useApiFull();
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const not = ozelNot(`kitapNotu${useUyeId()}-${kitapId}`);
  const durum = useSyncExternalStore(not.dinle, not.oku);

  const ac = useNonReactiveCallback((acilan: OzelNot, yazi: string, zaman: number) =>
    acilan.ac(yazi, zaman, {
      kaydet: (yeni) => apiPost(`kitapNotKaydet?id=${kitapId}`, { not: yeni }),
      sil: () => apiGet('kitapNotSil', { id: kitapId }),
    }),
  );
  useEffect(() => void ac(not, metni(notYazi), soruldu), [ac, not, notYazi, soruldu]);
  useEffect(() => () => void not.kaydet(), [not]);

  return (
    <AcilirMenu
      className="w-full"
      islemRef={menuRef}
      nativeIsHasInput
      nativeNoCloseKeyboardOnOpen
      onClose={not.kaydet}
      icerik={({ setHiddenVisible }) => (
        <OzelNotIcerik not={not} durum={durum} setHiddenVisible={setHiddenVisible} />
      )}
    >
      <NotSatiri
        Ikon={IkonKilitBos}
        yazi={durum.yazi}
        baslik={ek('notum')}
        bos={ek('ozelNotEkle')}
      />
    </AcilirMenu>
  );
}
