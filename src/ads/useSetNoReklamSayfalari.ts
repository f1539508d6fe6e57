import { noReklamSayfalar } from '../app/genelSlice';
import { store } from '../app/store';
import { sayfaConvertedBox } from '../nav/sayfaConvertedBox';

const isaretle = (cevap?: { reklamlariKaldir?: unknown } | null, force = false) => {
  if (!cevap?.reklamlariKaldir && !force) return;
  const sayfa = sayfaConvertedBox.get();
  if (sayfa) store.dispatch(noReklamSayfalar(sayfa));
};

/** Marks the current page as free of ads when a reply asks for it. */
export const useSetNoReklamSayfalari = () => isaretle;
