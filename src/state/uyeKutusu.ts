import { createStateBox } from '../base/createStateBox';
import { dbGetItem, dbRemoveItem, dbSetItem } from '../base/db';
import { objectEsitMi } from '../base/objectEsitMi';
import type { ApiCevabi } from '../records/ApiCevabi';
import { oturumKoduBox } from './sessionManager';
import { bosUyeBilgileri, type UyeBilgileri } from './uyeBilgileri';

export type UyeDurumu = {
  /** The service's record as it came; the empty one for visitors. */
  ham: UyeBilgileri;
  /** The same, marked as loaded. */
  uye: UyeBilgileri;
  isLoading: boolean;
  /** Surely nobody is signed in. With a stored sign-in only the service can say so. */
  ziyaretciMi: boolean;
};

const ziyaretci: UyeDurumu = {
  ham: bosUyeBilgileri,
  uye: bosUyeBilgileri,
  isLoading: false,
  ziyaretciMi: true,
};

/** Until the service has answered. */
const taninmayan = (oturumKodu: string | null): UyeDurumu => ({
  ...ziyaretci,
  isLoading: true,
  ziyaretciMi: !oturumKodu,
});

/** The last good record of the signed-in member. Views select single fields of it. */
export const uyeKutusu = createStateBox<UyeDurumu>('uye', taninmayan(oturumKoduBox.get()), {
  equals: (eski, yeni) => eski === yeni || objectEsitMi(eski, yeni),
});

const SON_UYE = 'sonUyeId';
/** Whose sign-in the phone keeps: known at a start without a connection too. */
export const sonUyeId = () => dbGetItem<UyeBilgileri['id']>(SON_UYE);

// The record belongs to one sign-in: login, logout and account switch drop it, also without a connection.
oturumKoduBox.subscribe((kod, onceki) => {
  if (onceki) void dbRemoveItem(SON_UYE);
  uyeKutusu.set(taninmayan(kod));
});

export type UyeCevabi = ApiCevabi<{ uye?: UyeBilgileri }>;

/** A failed read says nothing about who is signed in: the last good record stays. */
export function uyeCevabiniIsle(cevap: UyeCevabi | undefined) {
  if (!cevap) return;
  const uye = cevap._sonuc?.uye;
  if (uye?.id && !cevap.hata) {
    if (uye.id !== uyeKutusu.get().uye.id) void dbSetItem(SON_UYE, uye.id);
    uyeKutusu.set({
      ham: uye,
      uye: { ...uye, _isLoadedAndDolu: true },
      isLoading: false,
      ziyaretciMi: false,
    });
  } else if (cevap.bilgi || cevap.hataTuru === 'oturum') {
    uyeKutusu.set(ziyaretci);
  } else if (uyeKutusu.get().isLoading) {
    uyeKutusu.set({ ...uyeKutusu.get(), isLoading: false });
  }
}

type Yoklayici = {
  yenile: (neden?: string) => unknown;
  guncelle: (cevap: UyeCevabi, neden?: string) => void;
};

/** The one reader of the record, while the navigator stands. */
export const uyeYoklayici: { current?: Yoklayici } = {};
