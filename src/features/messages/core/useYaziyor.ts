/*
 * Reads and sets the typing mark of a conversation in the shared store.
 */
import { yaziyorIsaretle } from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { useDurum } from '../../../state/useDurum';

/** Somebody is typing in the conversation. */
export const useYaziyorCek = (konusmaId: string | number) =>
  useDurum((durum) => durum.genelCevap.yaziyorlar[konusmaId] === true);

const kaydet = (konusmaId: string | number, deger: boolean) =>
  void store.dispatch(yaziyorIsaretle([String(konusmaId), deger]));
/**
 * kaydet lives outside the hook, so callers get the same function on each render.
 */
export const useYaziyorKaydet = () => kaydet;
