/*
 * Builds blank message and conversation records for callers to spread and override. Each call
 * makes a new object with its own lists, but uye points at the one shared bosOkurItem, so replace
 * that field rather than change it in place.
 */
import type { Konusma, Mesaj } from '../../../records/konusma';
import { bosOkurItem } from '../../../state/bosOkurItem';

export const bosMesaj = (): Mesaj => ({
  id: '',
  eskiId: '',
  konusmaid: '',
  uye: bosOkurItem,
  mesaj: '',
  mesajIcerikler: [],
  turu: 'yazi',
  renderTuru: 'mesajOkuOge',
  durum: '',
  diger: '',
  silindi: 0,
  isGonderiliyor: false,
  resim: '',
  benimEmoji: '',
  emojiler: { baslik: '', resim: '', sayi: 0 },
  tarihsaat: '',
  tarihsaatTime: 0,
});

/**
 * Both read marks start at '1', the value that stands for read, so a blank conversation does not
 * show as unread.
 */
export const bosKonusma = (konusmaid: string | number): Konusma => ({
  renderTuru: 'mesaj',
  konusmaid,
  arsiv: '0',
  diger: '0',
  silinme: '0',
  mesaj: bosMesaj(),
  sonMesajlar: [],
  uye: bosOkurItem,
  yaziyor: false,
  okunma: '1',
  gorulme: '1',
});

/** A temporary id for a message made on this phone. */
export const rastgeleId = () => Math.floor(Math.random() * 1_000_000);
