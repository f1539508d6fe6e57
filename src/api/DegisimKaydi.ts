/** A record that changed: its kind and the fields that are new, or the bare id of what was removed. */
export type DegisimKaydi = [yeniTuru: string, veri: unknown];

/** Whether something changed, the new value if so, and what to log. */
export type DegisimSonucu<T> = [degisti: boolean, yeni: T | undefined, debug: { message: string }];
