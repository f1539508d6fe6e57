import { durumParcasi } from '../durumParcasi';

/** What is out of publication: "kitaplar:12". */
export const kaldirilanlar = durumParcasi(() => new Set<string>());
export const kaldirildiMi = (turu: string | undefined, id: unknown) =>
  Number(kaldirilanlar().has(`${turu}:${id}`));
