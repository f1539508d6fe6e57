import { setDynamicModalVisible } from '../../state/dynamicModalSlice';
import { store } from '../../state/store';

type ModalSecenekleri = {
  key?: string;
  props?: object;
  baslik?: string;
  modalListesi?: unknown[];
};

const goster = (visible: boolean, secenekler: ModalSecenekleri = {}) => {
  const { key, props, baslik, modalListesi } = secenekler;
  store.dispatch(setDynamicModalVisible({ visible, key, props, baslik, modalListesi }));
};

/** Dialogs of the web site; in the app no view shows them. */
export const useSetDynamicModal = () => goster;
