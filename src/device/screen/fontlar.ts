/** The phone app carries its fonts inside. */
export function fontlariYukle() {}
