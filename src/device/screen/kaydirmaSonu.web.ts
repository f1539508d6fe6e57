/** The browser's lists leave out the phone's events about fingers and momentum. */
export function kaydirmaSonunuDinle(bitti: () => void) {
  document.addEventListener('scrollend', bitti, true);
  return () => document.removeEventListener('scrollend', bitti, true);
}
