import { noReklamSayfalar } from './genelSlice';
import { sayfaConvertedBox } from './sayfaConvertedBox';
import { store } from './store';

const isaretle = (cevap?: { reklamlariKaldir?: unknown } | null, force = false) => {
  if (!cevap?.reklamlariKaldir && !force) return;
  const sayfa = sayfaConvertedBox.get();
  if (sayfa) store.dispatch(noReklamSayfalar(sayfa));
};

/** Marks the current page as free of ads when a reply asks for it. */
export const useSetNoReklamSayfalari = () => isaretle;
