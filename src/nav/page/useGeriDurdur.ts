import { usePreventRemove } from '@react-navigation/native';
import { useCeviri } from '../../lang/useCeviri';
import { useSetAlertModal } from '../../ui/message/useSetAlertModal';
import { kapanmayiDevral, ustundekileriKapat } from './kokNavigasyon';
import { useNav } from './useNav';
import { useNavRoute } from './useNavRoute';

/** Asks before a screen with unsaved changes is left. */
export function useGeriDurdur(acik: boolean) {
  const { navigation } = useNav();
  const { key: rotaKey } = useNavRoute();
  const setAlertModal = useSetAlertModal();
  const { kaydedilmemisDegisikliklerBaslik, kaydedilmemisDegisikliklerBilgi } = useCeviri('ortak');

  usePreventRemove(acik, ({ data: { action } }) => {
    const onTamam = kapanmayiDevral(() => navigation.dispatch(action));
    ustundekileriKapat(rotaKey, action);
    setAlertModal({
      baslik: kaydedilmemisDegisikliklerBaslik,
      bilgi: kaydedilmemisDegisikliklerBilgi,
      onTamam,
    });
  });
}
