const olaylar = ['wheel', 'touchmove'] as const;

/** The browser's lists don't tell a reader's scrolling from the app's own. */
export function elleKaydirmayiDinle(basladi: () => void) {
  for (const olay of olaylar) document.addEventListener(olay, basladi, { passive: true });
  return () => {
    for (const olay of olaylar) document.removeEventListener(olay, basladi);
  };
}
