/*
 * Ties the accounts sheet to a shared flag, so that any component can open it by setting the flag.
 */
import { useEffect, useRef } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useCokluHesapMenu, useSetCokluHesapMenu } from '../../../state/useCokluHesapListe';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { CokluHesapMenuIcerik } from './CokluHesapMenuIcerik';

/** The sheet of the linked accounts, which many places open. */
export function CokluHesapMenu() {
  const { hesaplar } = useCeviri('okurlar');
  const acik = useCokluHesapMenu();
  const setAcik = useSetCokluHesapMenu();
  const islemRef = useRef<AcilirMenuIslemleri>(null);
  // The sheet opens and closes through calls on its ref, so the flag is passed on here. onClose
  // writes false back; otherwise setting true again would be no change and the sheet wouldn't
  // reopen.
  useEffect(() => {
    if (acik) islemRef.current?.setVisible();
    else islemRef.current?.setHiddenVisible();
  }, [acik]);
  return (
    <AcilirMenu
      islemRef={islemRef}
      baslik={hesaplar}
      onClose={() => setAcik(false)}
      icerik={() => <CokluHesapMenuIcerik />}
    />
  );
}
