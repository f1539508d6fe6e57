import { usePreventRemove } from '@react-navigation/native';
import { useCeviri } from '../../lang/useCeviri';
import { useSetAlertModal } from '../../ui/message/useSetAlertModal';
import { kapanmayiDevral } from './kokNavigasyon';
import { useNav } from './useNav';

/** Asks before a screen with unsaved changes is left. */
export function useGeriDurdur(acik: boolean) {
  const { navigation } = useNav();
  const setAlertModal = useSetAlertModal();
  const { kaydedilmemisDegisikliklerBaslik, kaydedilmemisDegisikliklerBilgi } = useCeviri('ortak');

  usePreventRemove(acik, ({ data: { action } }) => {
    setAlertModal({
      baslik: kaydedilmemisDegisikliklerBaslik,
      bilgi: kaydedilmemisDegisikliklerBilgi,
      onTamam: kapanmayiDevral(() => navigation.dispatch(action)),
    });
  });
}
