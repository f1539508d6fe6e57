import { useSyncExternalStore } from 'react';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import type { StateBox } from '../../../base/createStateBox';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import { useAppFocus } from '../../../state/useAppFocus';
import { KisaVideo } from './KisaVideo';
import type { YakinSayfalar } from './yakinSayfalar';

type Props = { ilkGonderi: Gonderi; ustteBox: StateBox<boolean>; sayfalar: YakinSayfalar };

/** The video that the reader came for, above all others. The list doesn't know whether it can be seen. */
export function AcilanVideo({ ilkGonderi, ustteBox, sayfalar }: Props) {
  const [gonderi = ilkGonderi] = useGuncelKayit('gonderi', ilkGonderi);
  const ustte = useSyncExternalStore(ustteBox.subscribe, ustteBox.get);
  const onPlanda = useAppFocus();
  const odakta = useNativeIsFocused();
  const gorunebilir = onPlanda && odakta;
  return (
    <KisaVideo
      gonderi={gonderi}
      sira={-1}
      sayfalar={sayfalar}
      isOnEkran={ustte && gorunebilir}
      isOnEkranaYakin={gorunebilir}
    />
  );
}
