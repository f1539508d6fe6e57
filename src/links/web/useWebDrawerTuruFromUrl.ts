/**
 * Returns one fixed drawer record, 'lirevo', without reading an address.
 */
const siteCekmecesi = {
  drawerTuru: 'lirevo',
  isYonetim: false,
  isReklamlar: false,
  isKutuphanecilik: false,
  isLirevo: true,
} as const;

export const useWebDrawerTuruFromUrl = () => siteCekmecesi;
