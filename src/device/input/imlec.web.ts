/**
 * Start and end are the same place, so no text is marked. A missing field or method is passed
 * over.
 */
type Alan = { setSelectionRange?: (start: number, end: number) => void } | null;

export const imleciKoy = (alan: unknown, yer: number) =>
  (alan as Alan)?.setSelectionRange?.(yer, yer);
