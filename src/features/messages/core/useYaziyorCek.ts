import { useDurum } from '../../../state/useDurum';

/** Somebody is typing in the conversation. */
export const useYaziyorCek = (konusmaId: string | number) =>
  useDurum((durum) => durum.genelCevap.yaziyorlar[konusmaId] === true);
