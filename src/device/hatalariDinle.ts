/**
 * Puts a listener in front of React Native's global error handler: oldu hears of the error first,
 * then the earlier handler gets it with its fatal flag. Where there is no ErrorUtils, nothing
 * happens.
 */
type GenelHatalar = {
  getGlobalHandler: () => (hata: unknown, olumcul?: boolean) => void;
  setGlobalHandler: (isleyici: (hata: unknown, olumcul?: boolean) => void) => void;
};

/** Hears of errors that nothing caught. */
export function hatalariDinle(oldu: (hata: unknown) => void) {
  const { ErrorUtils } = globalThis as { ErrorUtils?: GenelHatalar };
  // Read before the new handler is set, or the new one would call itself for ever.
  const onceki = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((hata, olumcul) => {
    oldu(hata);
    onceki?.(hata, olumcul);
  });
}
