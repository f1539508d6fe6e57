/*
 * Passes on the dynamic part of the shared dynamicModal state.
 */
import { useDurum } from '../../state/useDurum';

export const useDynamicModal = () => useDurum((durum) => durum.dynamicModal.dynamic);
