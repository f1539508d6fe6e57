/*
 * Selects `dynamicModal.dynamic` from the app state through `useDurum`.
 */
import { useDurum } from '../app/useDurum';

export const useDynamicModal = () => useDurum((durum) => durum.dynamicModal.dynamic);
