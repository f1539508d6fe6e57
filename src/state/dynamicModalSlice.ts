/*
 * Holds the modal on show and the stack of those opened before it, replaced together in one
 * action.
 */
import { dilimYap } from '../base/dilimYap';

type Modal = { visible: boolean; key?: string; baslik?: string; props?: object };
type ModalIstegi = Modal & { modalListesi?: unknown[] };
export type DynamicModalDurumu = { dynamic: ModalIstegi };

const bos: DynamicModalDurumu = {
  dynamic: { visible: false, key: '', baslik: '', props: {}, modalListesi: [] },
};

const { actions, reducer } = dilimYap('dynamicModal', bos, {
  setDynamicModalVisible: ({ dynamic }: DynamicModalDurumu, istek: ModalIstegi) => {
    // Opening A and then B gives [A, B]; a request with `visible: false` empties the stack. A list
    // sent with the request wins over both.
    const acilan = istek.visible ? [...(dynamic.modalListesi ?? []), istek] : [];
    return { dynamic: { ...dynamic, ...istek, modalListesi: istek.modalListesi ?? acilan } };
  },
});

export const dynamicModalReducer = reducer;
export const { setDynamicModalVisible } = actions;
