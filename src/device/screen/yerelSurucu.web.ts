/**
 * Browsers have no native animation driver, so JavaScript moves the views.
 */
export const yerelSurucu = false;
