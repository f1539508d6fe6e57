/**
 * Hands callers one shared constant record, with isSite true and empty texts.
 */
const sayfaSeo = {
  isSite: true,
  isKutuphanecilik: false,
  isReklamlar: false,
  isYonetim: false,
  seo: '',
  seo2: '',
  seo3: '',
};

export const useSayfaSeo = () => sayfaSeo;
