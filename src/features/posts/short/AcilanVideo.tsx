import { useSyncExternalStore } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import type { Gonderi } from '../../../records/gonderi';
import { useAppFocus } from '../../../state/useAppFocus';
import { Kap } from '../../../ui/Kap';
import type { AcilanGorunurlugu } from './acilanGorunurluguYap';
import { KisaVideo } from './KisaVideo';
import type { YakinSayfalar } from './yakinSayfalar';

type Props = {
  ilkGonderi: Gonderi;
  acilanGorunurlugu: AcilanGorunurlugu;
  sayfalar: YakinSayfalar;
  /** Deleted or archived, it leaves its place to the list. */
  onGitti: () => void;
};

/** The video that the reader came for, above all others. The list doesn't know whether it can be seen. */
export function AcilanVideo({ ilkGonderi, acilanGorunurlugu, sayfalar, onGitti }: Props) {
  const [gonderi = ilkGonderi] = useGuncelKayit('gonderi', ilkGonderi);
  const ustte = useSyncExternalStore(acilanGorunurlugu.subscribe, acilanGorunurlugu.get);
  const onPlanda = useAppFocus();
  const odakta = useNativeIsFocused();
  const gorunebilir = onPlanda && odakta;
  return (
    <Kap onResize={({ height }) => height || onGitti()}>
      <KisaVideo
        gonderi={gonderi}
        sira={-1}
        sayfalar={sayfalar}
        isOnEkran={ustte && gorunebilir}
        isOnEkranaYakin={gorunebilir}
      />
    </Kap>
  );
}
