// Runs in the captcha's page. It tells the app what happens in texts like {"verify": [token]}.
type Pencere = Window & {
  /**
   * Present inside the app's web view. Where it is missing, messages go to the parent window.
   */
  ReactNativeWebView?: { postMessage: (metin: string) => void };
  /**
   * Optional, because the widget's script is loaded asynchronously and may come after this code.
   */
  grecaptcha?: { render?: (yer: string, ayarlar: object) => void };
  CAPTCHA: { siteKey: string; size: string; theme: string };
};
const pencere = window as unknown as Pencere;
const ARALIK = 1000;

function haberVer(ad: string, ...degerler: unknown[]) {
  // The values are sent as an array even when there are none, as in {"expire":[]};
  // captchaMesajiniIsle ignores anything but arrays.
  const metin = JSON.stringify({ [ad]: degerler });
  if (pencere.ReactNativeWebView) pencere.ReactNativeWebView.postMessage(metin);
  else window.parent.postMessage(metin, '*');
}

/** Tells when the widget's own window with its pictures has faded out. */
function kapanmayiIzle() {
  const deneme = setInterval(() => {
    const cerceve = [...document.querySelectorAll('iframe')].find(({ src }) =>
      src.includes('recaptcha/api2/bframe'),
    );
    const kutu = cerceve?.parentElement?.parentElement;
    // The widget adds its frame some time after drawing, so the search is repeated until the box
    // is there.
    if (!kutu) return;
    clearInterval(deneme);
    let onceki = kutu.style.opacity;
    new MutationObserver(() => {
      const { opacity } = kutu.style;
      // The style can change again while the box stays hidden. Comparing with the opacity before
      // tells one fading once.
      if (opacity !== onceki && Number(opacity) === 0) haberVer('close');
      onceki = opacity;
    }).observe(kutu, { attributes: true, attributeFilter: ['style'] });
  }, ARALIK);
}

function ciz(): boolean {
  // False means that the widget's script is not ready and the caller should try again.
  if (!pencere.grecaptcha?.render) return false;
  pencere.grecaptcha.render('recaptcha-container', {
    sitekey: pencere.CAPTCHA.siteKey,
    size: pencere.CAPTCHA.size,
    theme: pencere.CAPTCHA.theme,
    callback: (jeton: string) => haberVer('verify', jeton),
    'expired-callback': () => haberVer('expire'),
    'error-callback': (hata: unknown) => haberVer('error', hata),
  });
  haberVer('load');
  kapanmayiIzle();
  return true;
}

// Tries at once and then each second, until the first success stops the timer.
if (!ciz()) {
  const bekleyis = setInterval(() => {
    if (ciz()) clearInterval(bekleyis);
  }, ARALIK);
}

/**
 * Makes this a module, so that its names stay out of the global scope.
 */
export {};
