import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';

type GenelHatalar = {
  getGlobalHandler: () => (hata: unknown, olumcul?: boolean) => void;
  setGlobalHandler: (isleyici: (hata: unknown, olumcul?: boolean) => void) => void;
};

type Motor = {
  enablePromiseRejectionTracker?: (ayarlar: {
    allRejections: boolean;
    onUnhandled: (id: number, hata: unknown) => void;
  }) => void;
};

const EN_COK_BEKLEME = 2000;

/** Hears of errors that nothing caught. */
export function hatalariDinle(oldu: (hata: unknown) => Promise<void> | undefined) {
  const { ErrorUtils, HermesInternal } = globalThis as {
    ErrorUtils?: GenelHatalar;
    HermesInternal?: Motor;
  };
  const onceki = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((hata, olumcul) => {
    const bildirildi = oldu(hata);
    const surdur = () => onceki?.(hata, olumcul);
    if (!olumcul || !bildirildi) return surdur();
    // The phone closes the app in there, and a report on its way with it.
    const sure = new Promise<void>((doldu) => setTimeout(doldu, EN_COK_BEKLEME));
    Promise.race([bildirildi, sure]).then(surdur);
  });
  // A development build shows failed promises itself, and only one can listen.
  if (derlemeBilgileri.dev) return;
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, hata) => oldu(hata),
  });
}
