import { useSyncExternalStore } from 'react';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import type { StateBox } from '../../../base/createStateBox';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import { useAppFocus } from '../../../state/useAppFocus';
import { DikeyGonderi } from './DikeyGonderi';

type Props = { ilkGonderi: Gonderi; uxYer: string; ustteBox: StateBox<boolean> };

/** The video that the reader came for, above all others. The list doesn't know whether it can be seen. */
export function AcilanVideo({ ilkGonderi, uxYer, ustteBox }: Props) {
  const [gonderi = ilkGonderi] = useGuncelKayit('gonderi', ilkGonderi);
  const ustte = useSyncExternalStore(ustteBox.subscribe, ustteBox.get);
  const onPlanda = useAppFocus();
  const odakta = useNativeIsFocused();
  const gorunebilir = onPlanda && odakta;
  return (
    <DikeyGonderi
      gonderiVeri={gonderi}
      uxYer={uxYer}
      isOnEkran={ustte && gorunebilir}
      isOnEkranaYakin={gorunebilir}
    />
  );
}
