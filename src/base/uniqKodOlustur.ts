const rastgele36 = () => Math.random().toString(36).slice(2);

/** A short code for things that live on this device: time first, then chance. */
export const uniqKodOlustur = () =>
  (Date.now().toString(36) + rastgele36().slice(0, 9)).slice(0, 16).toUpperCase();
