/**
 * The browser's stack takes covered screens out of the layout. Lists without a size read page after page and lose their
 * place, so they stay laid out, unseen, as on a phone.
 */
export function ortulenEkranlariKoru() {
  const stil = document.createElement('style');
  stil.textContent =
    '[aria-hidden="true"][style*="display: none"]{display:flex!important;visibility:hidden}';
  document.head.append(stil);
}
