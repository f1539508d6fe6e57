type Eksen = 'x' | 'y';
/** A list that can be pulled down beyond its top. */
type Yenileyici = { cek: (yol: number) => void; birak: () => void };

/** By the element around the list. */
export const yenileyiciler = new WeakMap<Node, Yenileyici>();

// Points before a press becomes a drag.
const ESIK = 8;
// What is left of a speed after a millisecond, as on phones.
const SUZULME = 0.998;
const EN_YAVAS = 0.05;
const OTURMA = 500;

/** A view that scrolls along an axis, moved by the way that a finger goes. */
function kayanBul(el: HTMLElement, eksen: Eksen) {
  const stil = getComputedStyle(el);
  const [yerAdi, boy, icBoy, tasma] =
    eksen === 'x'
      ? (['scrollLeft', el.clientWidth, el.scrollWidth, stil.overflowX] as const)
      : (['scrollTop', el.clientHeight, el.scrollHeight, stil.overflowY] as const);
  if (icBoy - boy < 1 || !/auto|scroll/.test(tasma)) return null;
  // A list that grows upwards is turned upside down.
  const isaret = new DOMMatrix(stil.transform).d < 0 ? 1 : -1;
  const sayfaliMi = stil.scrollSnapType !== 'none';
  return {
    gidebilirMi: (yol: number) =>
      yol * isaret > 0 ? el[yerAdi] < icBoy - boy - 1 : el[yerAdi] > 0,
    git: (yol: number) => {
      // The browser would settle on a page after every step.
      if (sayfaliMi && eksen === 'x') el.style.scrollSnapType = 'none';
      el[yerAdi] += yol * isaret;
    },
    /** Settles on a page, the next one if it was thrown. */
    oturt: (hiz: number) => {
      if (!sayfaliMi) return false;
      const kayma = Math.max(-0.5, Math.min(0.5, hiz * isaret));
      const yer = Math.round(el[yerAdi] / boy + kayma) * boy;
      // Its "scrollTo" is the toolkit's.
      el.scroll({ [eksen === 'x' ? 'left' : 'top']: yer, behavior: 'smooth' });
      setTimeout(() => el.style.removeProperty('scroll-snap-type'), OTURMA);
      return true;
    },
    bitti: () => el.dispatchEvent(new Event('scrollend')),
  };
}
type Kayan = NonNullable<ReturnType<typeof kayanBul>>;

/** What a drag moves. Nothing, if it belongs to a gesture of the app. */
function suruklenen(bas: Element, eksen: Eksen, yol: number) {
  for (let el: Element | null = bas; el; el = el.parentElement) {
    const kayan = el instanceof HTMLElement ? kayanBul(el, eksen) : null;
    if (kayan?.gidebilirMi(yol)) return { kayan };
    const yenileyici = el.parentNode && yenileyiciler.get(el.parentNode);
    if (yenileyici && eksen === 'y' && yol > 0) return { yenileyici };
  }
  return null;
}

/** In the preview the mouse does what a finger does: it drags lists and strips, throws them and pulls to refresh. */
export function fareyiParmakYap() {
  let basilan: { el: Element; x: number; y: number } | undefined;
  let surus: { eksen: Eksen; bas: number; kayan?: Kayan; yenileyici?: Yenileyici } | undefined;
  let izler: { yer: number; an: number }[] = [];
  let kare = 0;

  const dinle = <O extends keyof WindowEventMap>(ad: O, isle: (olay: WindowEventMap[O]) => void) =>
    window.addEventListener(ad, isle, { capture: true, passive: ad === 'wheel' });
  const dur = () => {
    cancelAnimationFrame(kare);
    kare = 0;
  };

  function suz(kayan: Kayan, ilkHiz: number) {
    let hiz = ilkHiz;
    let onceki = performance.now();
    const adim = (an: number) => {
      const sure = Math.max(0, an - onceki);
      onceki = an;
      kayan.git(hiz * sure);
      hiz *= SUZULME ** sure;
      kare = requestAnimationFrame(adim);
      if (Math.abs(hiz) >= EN_YAVAS && kayan.gidebilirMi(hiz)) return;
      dur();
      kayan.bitti();
    };
    kare = requestAnimationFrame(adim);
  }

  function surusuBaslat({ clientX, clientY, pointerId, pointerType }: PointerEvent) {
    if (!basilan) return;
    const { el, x, y } = basilan;
    const [dx, dy] = [clientX - x, clientY - y];
    if (Math.hypot(dx, dy) < ESIK) return;
    basilan = undefined;
    const yanaMi = Math.abs(dx) > Math.abs(dy);
    const bulunan = suruklenen(el, yanaMi ? 'x' : 'y', yanaMi ? dx : dy);
    if (!bulunan) return;
    const bas = yanaMi ? x : y;
    surus = { ...bulunan, eksen: yanaMi ? 'x' : 'y', bas };
    izler = [{ yer: bas, an: performance.now() }];
    // The app's own gestures and presses let go, as when a phone begins to scroll.
    el.dispatchEvent(new PointerEvent('pointercancel', { pointerId, pointerType, bubbles: true }));
    el.dispatchEvent(new Event('dragstart', { bubbles: true }));
  }

  dinle('pointerdown', ({ target, pointerType, button, clientX: x, clientY: y }) => {
    dur();
    const yazilirMi =
      target instanceof Element && target.closest('input, textarea, [contenteditable]');
    basilan =
      pointerType === 'mouse' && !button && target instanceof Element && !yazilirMi
        ? { el: target, x, y }
        : undefined;
  });
  dinle('wheel', dur);
  dinle('pointermove', (olay) => {
    surusuBaslat(olay);
    if (!surus) return;
    olay.stopImmediatePropagation();
    const yer = surus.eksen === 'x' ? olay.clientX : olay.clientY;
    surus.kayan?.git(yer - (izler.at(-1)?.yer ?? yer));
    surus.yenileyici?.cek(yer - surus.bas);
    izler = [...izler.slice(-4), { yer, an: performance.now() }];
  });
  dinle('pointerup', () => {
    basilan = undefined;
    if (!surus) return;
    const { kayan, yenileyici } = surus;
    surus = undefined;
    const yut = (tik: Event) => tik.stopImmediatePropagation();
    window.addEventListener('click', yut, true);
    setTimeout(() => window.removeEventListener('click', yut, true));
    yenileyici?.birak();
    if (!kayan) return;
    // Held still before it was let go, a list stays.
    const simdi = performance.now();
    const [ilk] = izler;
    const son = izler.at(-1);
    const hiz =
      ilk && son && son.an > ilk.an && simdi - son.an < 60
        ? (son.yer - ilk.yer) / (son.an - ilk.an)
        : 0;
    if (kayan.oturt(hiz)) return;
    if (hiz) suz(kayan, hiz);
    else kayan.bitti();
  });

  // The browser ends a scroll after every step, a finger only once.
  dinle('scrollend', (olay) => {
    if (surus || kare) olay.stopImmediatePropagation();
    // A wheel stops between two pages.
    else if (olay.target instanceof HTMLElement) kayanBul(olay.target, 'y')?.oturt(0);
  });
  // Pictures would be carried away, texts marked; a second click still marks a word.
  dinle('dragstart', (olay) => {
    if (!olay.isTrusted) return;
    olay.preventDefault();
    olay.stopImmediatePropagation();
  });
  let tiklama = 0;
  dinle('mousedown', ({ detail }) => {
    tiklama = detail;
  });
  dinle('selectstart', (olay) => {
    if (basilan && tiklama < 2) olay.preventDefault();
  });
}
