/*
 * Holds a screen back while `acik` is true and asks the reader first. The blocked action is kept
 * in a closure, and modals above the screen are popped so that the question can show. Only
 * `onTamam` sends the action again.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useCeviri } from '../../lang/useCeviri';
import { useSetAlertModal } from '../../state/message/useSetAlertModal';
import { kapanmayiDevral, ustundekileriKapat } from './kokNavigasyon';
import { useNav } from './useNav';
import { useNavRoute } from './useNavRoute';

/** Asks before a screen with unsaved changes is left. `birakildi` is told when the reader gives them up. */
export function useGeriDurdur(acik: boolean, birakildi?: () => void) {
  const { navigation } = useNav();
  const { key: rotaKey } = useNavRoute();
  const setAlertModal = useSetAlertModal();
  const { kaydedilmemisDegisikliklerBaslik, kaydedilmemisDegisikliklerBilgi } = useCeviri('ortak');

  usePreventRemove(acik, ({ data: { action } }) => {
    // Claims the pending step while `kapatipGec` is still inside its `kapat()` call; any later,
    // that step would have run or been dropped already.
    const kapat = kapanmayiDevral(() => navigation.dispatch(action));
    ustundekileriKapat(rotaKey, action);
    setAlertModal({
      baslik: kaydedilmemisDegisikliklerBaslik,
      bilgi: kaydedilmemisDegisikliklerBilgi,
      onTamam: () => {
        // Runs before the dispatch, while the screen is still in its stack.
        birakildi?.();
        kapat();
      },
    });
  });
}
