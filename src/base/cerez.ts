import { kasa } from './platform/kasa';

/** The stored text, or null: nothing stored, an empty text and an unreadable store are alike. */
export async function cerezCek(anahtar: string): Promise<string | null> {
  try {
    return (await kasa.oku(anahtar)) || null;
  } catch {
    return null;
  }
}

export const cerezKaydet = (anahtar: string, deger: string, ..._web: unknown[]): Promise<void> =>
  kasa.yaz(anahtar, deger);

export const cerezSil = (anahtar: string): Promise<void> => kasa.sil(anahtar);
