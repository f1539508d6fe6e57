const bosTarihler = new Set<unknown>(['0', '0000-00-00 00:00:00', '0000-00-00']);

/** The service writes dates that never were in several ways. */
export const emptyDate = (deger: unknown): boolean => !deger || bosTarihler.has(deger);
