// Pages of the web site differ in these; the phone's don't.
const sayfaAyarlari = {
  direktChildren: false,
  noAppBanner: false,
  noAltTab: false,
  noBase: false,
  noDisReklam: false,
  pathname: '',
  baseFlex1: false,
};

export const useSayfaAyarlari = () => sayfaAyarlari;
