/**
 * A clipboard that is written, not read; the promise settles with the write.
 */
export type Pano = { yaz: (metin: string) => Promise<void> };
