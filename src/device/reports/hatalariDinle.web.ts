/**
 * Passes uncaught errors and rejected promises to `oldu`, ignoring its result.
 */
export function hatalariDinle(oldu: (hata: unknown) => void) {
  window.addEventListener('error', ({ error }) => oldu(error));
  window.addEventListener('unhandledrejection', ({ reason }) => oldu(reason));
}
