/*
 * Builds a modal `dialog` element for each call and removes it once it is answered. A button runs
 * its own `onPress`; the Escape key runs `onDismiss`, if the caller allowed cancelling.
 */
import { renkSemasi } from './renkSemasi';
import type { PlatformAlert } from './uyariPenceresiTuru';

const stil = `
.cihaz-penceresi { border: 0; border-radius: 14px; padding: 20px 0 0; width: 270px; font: 13px/1.4 system-ui;
  text-align: center; background: light-dark(#f5f5f7, #2c2c2e); color: light-dark(#000, #fff); box-shadow: 0 12px 48px #0005; }
.cihaz-penceresi::backdrop { background: #0005; }
.cihaz-penceresi h2 { font-size: 17px; margin: 0 16px 4px; }
.cihaz-penceresi p { margin: 0 16px 18px; white-space: pre-line; overflow-wrap: anywhere; }
.cihaz-penceresi div { display: flex; }
.cihaz-penceresi button { flex: 1; border: 0; border-top: 1px solid #8884; background: none; padding: 12px 6px;
  font: 17px system-ui; color: light-dark(#007aff, #0a84ff); cursor: pointer; }
.cihaz-penceresi button + button { border-left: 1px solid #8884; }`;

export const platformAlert: PlatformAlert = (baslik, mesaj, butonlar = [], secenekler = {}) => {
  const pencere = document.createElement('dialog');
  pencere.className = 'cihaz-penceresi';
  // `light-dark()` in the styles picks its colour by this property.
  pencere.style.colorScheme = renkSemasi.oku();
  pencere.setAttribute('role', 'alertdialog');
  const ekle = (etiket: string, metin: string, ust: HTMLElement = pencere) => {
    const oge = document.createElement(etiket);
    oge.textContent = metin;
    ust.append(oge);
    return oge;
  };
  // The styles live inside the window and go away with it.
  ekle('style', stil);
  if (baslik) ekle('h2', baslik);
  ekle('p', mesaj ?? '');
  const satir = ekle('div', '');
  // Without buttons, or with an empty list, a single OK appears that just closes the window.
  for (const { text, onPress, style } of butonlar.length ? butonlar : [{ text: 'OK' }]) {
    const buton = ekle('button', text, satir);
    if (style === 'destructive') buton.style.color = 'light-dark(#d70015, #ff453a)';
    buton.addEventListener('click', () => {
      // The window goes first, so that `onPress` can open the next one.
      pencere.remove();
      onPress?.();
    });
  }
  pencere.addEventListener('cancel', (olay) => {
    // The browser would close the window on Escape; this keeps it open until a button is pressed.
    if (!secenekler.cancelable) return olay.preventDefault();
    pencere.remove();
    secenekler.onDismiss?.();
  });
  document.body.append(pencere);
  // `showModal` throws unless the element is already in the document.
  pencere.showModal();
};
