/** Changes the site's address; in the app the screen stays. */
export function yonlendir(_adres: string) {}
