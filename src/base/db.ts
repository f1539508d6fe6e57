import { kasa } from './platform/kasa';

// Records, flags and drafts stand beside the plain texts, under keys of their own.
const dbAnahtari = (anahtar: string) => `y2_${anahtar}`;

export async function dbSetItem(anahtar: string, deger: unknown): Promise<boolean> {
  try {
    const metin = JSON.stringify(deger);
    if (metin === undefined) return false;
    await kasa.yaz(dbAnahtari(anahtar), metin);
    return true;
  } catch {
    return false;
  }
}

/** The stored value; null when there is none or it is falsy; undefined when it can't be read. */
export async function dbGetItem<T = unknown>(anahtar: string): Promise<T | null | undefined> {
  try {
    const metin = await kasa.oku(dbAnahtari(anahtar));
    return metin ? JSON.parse(metin) || null : null;
  } catch {
    return undefined;
  }
}

export async function dbRemoveItem(anahtar: string): Promise<boolean> {
  try {
    await kasa.sil(dbAnahtari(anahtar));
    return true;
  } catch {
    return false;
  }
}
