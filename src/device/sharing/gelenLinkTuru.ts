export type GelenLink = {
  /** Hears of each arrival once, the address that opened the app included. */
  dinle: (geldi: (adres: string) => void) => () => void;
};

/** Keeps arrivals that nobody heard (the navigator was being rebuilt) for the next listener. */
export function gelenLinkKutusu() {
  const bekleyenler: string[] = [];
  let dinleyici: ((adres: string) => void) | undefined;
  return {
    geldi: (adres: string) => {
      if (dinleyici) dinleyici(adres);
      else bekleyenler.push(adres);
    },
    dinle: (yeni: (adres: string) => void) => {
      dinleyici = yeni;
      for (const adres of bekleyenler.splice(0)) yeni(adres);
      return () => {
        if (dinleyici === yeni) dinleyici = undefined;
      };
    },
  };
}
