export type Tarayici = {
  /** A browser over the app; closing it leads back to the same screen. */
  uygulamadaAc: (adres: string) => void;
  /** The phone's browser, or the app that the address belongs to. */
  sistemdeAc: (adres: string) => void;
  /** A browser and nothing else: the phone must not hand the address back to this app. */
  tarayicidaAc: (adres: string) => Promise<void>;
};

/** Addresses come from texts and replies: nothing but web pages may open. */
export const webAdresiMi = (adres: string) => /^https?:\/\//i.test(adres);
