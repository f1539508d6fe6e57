import type { RouterCacheDegeri } from '../LinkNesnesi';

// They start something (a reply, a focus) and must not start it again when the page opens anew.
const birKezlikler = new Set(['yanitYazText', 'yanitYazFocus', 'yeniMesaj', 'yorumYazFocus']);

export const birKezlikVarMi = (deger: object) =>
  Object.keys(deger).some((alan) => birKezlikler.has(alan));

/** What a link handed over, without the fields that serve once. */
export const birKezliksiz = (deger: object): RouterCacheDegeri =>
  Object.fromEntries(Object.entries(deger).filter(([alan]) => !birKezlikler.has(alan)));
