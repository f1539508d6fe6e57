type Alan = { setSelection?: (start: number, end: number) => void } | null;

/** Puts the caret of a text field at a place in its text. */
export const imleciKoy = (alan: unknown, yer: number) => (alan as Alan)?.setSelection?.(yer, yer);
