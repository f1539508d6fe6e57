import { createStateBox } from '../base/createStateBox';
import { dbGetItem, dbRemoveItem, dbSetItem } from '../base/db';
import { nu } from '../base/nu';
import { objectEsitMi } from '../base/objectEsitMi';
import type { ApiCevabi } from '../records/ApiCevabi';
import { oturumKoduBox, sessionManager } from './sessionManager';
import { bosUyeBilgileri, type UyeBilgileri } from './uyeBilgileri';

export type UyeDurumu = {
  /** The service's record as it came; the empty one for visitors. */
  ham: UyeBilgileri;
  /** The same, marked as loaded. */
  uye: UyeBilgileri;
  /** The service has not answered yet: the record, if there is one, is what the phone remembers. */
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

const SON_UYE = 'sonUye';
let saklanan: UyeBilgileri | undefined;

function sakla(uye?: UyeBilgileri) {
  if (uye && objectEsitMi(uye, saklanan)) return;
  saklanan = uye;
  void (uye ? dbSetItem(SON_UYE, uye) : dbRemoveItem(SON_UYE));
}

async function hatirla() {
  const [uye, girisVarMi] = await Promise.all([
    dbGetItem<UyeBilgileri>(SON_UYE),
    sessionManager.isGirisVar(),
  ]);
  const durum = uyeKutusu.get();
  if (!uye || !nu(uye.id) || !girisVarMi || durum.uye.id || durum.ziyaretciMi) return;
  saklanan = uye;
  uyeKutusu.set({ ...durum, ham: uye, uye });
}
let okuma: Promise<void> | undefined;
/** A start without an answer, or with a slow one, goes on with the member whose sign-in the phone keeps. */
export const uyeyiHatirla = () => {
  okuma ??= hatirla();
  return okuma;
};

// The record belongs to one sign-in: login, logout and account switch drop it, also without a connection.
oturumKoduBox.subscribe((kod, onceki) => {
  if (onceki) sakla();
  uyeKutusu.set(taninmayan(kod));
});

export type UyeCevabi = ApiCevabi<{ uye?: UyeBilgileri }>;

/** A failed read says nothing about who is signed in: the last good record stays. */
export function uyeCevabiniIsle(cevap: UyeCevabi | undefined) {
  if (!cevap) return;
  const uye = cevap._sonuc?.uye;
  if (uye?.id && !cevap.hata) {
    sakla(uye);
    uyeKutusu.set({
      ham: uye,
      uye: { ...uye, _isLoadedAndDolu: true },
      isLoading: false,
      ziyaretciMi: false,
    });
  } else if (cevap.bilgi || cevap.hataTuru === 'oturum') {
    if (saklanan) sakla();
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
