/** Calls without a visible effect, where a test can read them. Phones keep no record. */
export const kaydet = (_servis: string, _islem: string, ..._degerler: unknown[]) => {};
