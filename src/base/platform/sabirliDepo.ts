import type { Kasa } from './kasaTuru';

// In milliseconds.
const ARA = 300;
const EN_UZUN = 8000;

async function dene(oku: () => Promise<string | null>, kalanHak = 2): Promise<string | null> {
  try {
    return await oku();
  } catch (hata) {
    if (!kalanHak) throw hata;
    await new Promise((coz) => setTimeout(coz, ARA));
    return dene(oku, kalanHak - 1);
  }
}

const sureli = <T>(islem: Promise<T>) =>
  new Promise<T>((coz, reddet) => {
    const saat = setTimeout(() => reddet(new Error('The store does not answer')), EN_UZUN);
    islem.then(coz, reddet).finally(() => clearTimeout(saat));
  });

/** A phone's store may fail for a moment, which must cost nobody their sign-in, or not answer: the whole app would wait. */
export const sabirliDepo = ({ oku, yaz, sil }: Kasa): Kasa => ({
  oku: (anahtar) => sureli(dene(() => oku(anahtar))),
  yaz: (anahtar, deger) => sureli(yaz(anahtar, deger)),
  sil: (anahtar) => sureli(sil(anahtar)),
});
