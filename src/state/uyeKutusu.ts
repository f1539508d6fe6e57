import { createStateBox } from '../base/createStateBox';
import { dbGetItem, dbRemoveItem, dbSetItem } from '../base/db';
import { objectEsitMi } from '../base/objectEsitMi';
import type { ApiCevabi } from '../records/ApiCevabi';
import { oturumKoduBox } from './sessionManager';
import { bosUyeBilgileri, type UyeBilgileri } from './uyeBilgileri';

/** What the phone keeps of the signed-in member: enough for the first screens of a start without an answer. */
export type SonUye = Pick<
  UyeBilgileri,
  'id' | 'kadi' | 'adi' | 'resim' | 'akisKitapAyari' | 'takiplerAyar'
>;

export type UyeDurumu = {
  /** The service's record as it came; the empty one for visitors. */
  ham: UyeBilgileri;
  /** The same, marked as loaded. */
  uye: UyeBilgileri;
  isLoading: boolean;
  /** Surely nobody is signed in. With a stored sign-in only the service can say so. */
  ziyaretciMi: boolean;
  /** Whom the phone last knew, until the service has answered. Undefined: not read yet. */
  hatirlanan?: SonUye | null;
};

const ziyaretci: UyeDurumu = {
  ham: bosUyeBilgileri,
  uye: bosUyeBilgileri,
  isLoading: false,
  ziyaretciMi: true,
  hatirlanan: null,
};

/** Until the service has answered. */
const taninmayan = (oturumKodu: string | null, hatirlanan: UyeDurumu['hatirlanan']): UyeDurumu => ({
  ...ziyaretci,
  isLoading: true,
  ziyaretciMi: !oturumKodu,
  hatirlanan,
});

/** The last good record of the signed-in member. Views select single fields of it. */
export const uyeKutusu = createStateBox<UyeDurumu>(
  'uye',
  taninmayan(oturumKoduBox.get(), undefined),
  {
    equals: (eski, yeni) => eski === yeni || objectEsitMi(eski, yeni),
  },
);

const SON_UYE = 'sonUye';
const sonUye = () => dbGetItem<SonUye>(SON_UYE);
/** Whose sign-in the phone keeps: known at a start without a connection too. */
export const sonUyeId = async () => (await sonUye())?.id;

let okuma: Promise<SonUye | null> | undefined;
/** Read once, before the first view: its requests depend on the member. */
export function uyeyiHatirla() {
  okuma ??= sonUye().then((uye) => {
    const hatirlanan = uye ?? null;
    uyeKutusu.update((eski) => (eski.hatirlanan === undefined ? { ...eski, hatirlanan } : eski));
    return hatirlanan;
  });
  return okuma;
}

function uyeyiSakla({ id, kadi, adi, resim, akisKitapAyari, takiplerAyar }: UyeBilgileri) {
  const yeni: SonUye = { id, kadi, adi, resim, akisKitapAyari, takiplerAyar };
  if (objectEsitMi(yeni, saklanan)) return;
  saklanan = yeni;
  void dbSetItem(SON_UYE, yeni);
}
let saklanan: SonUye | undefined;

// The record belongs to one sign-in: login, logout and account switch drop it, also without a connection.
oturumKoduBox.subscribe((kod, onceki) => {
  if (onceki) {
    saklanan = undefined;
    void dbRemoveItem(SON_UYE);
  }
  uyeKutusu.set(taninmayan(kod, onceki ? null : uyeKutusu.get().hatirlanan));
});

export type UyeCevabi = ApiCevabi<{ uye?: UyeBilgileri }>;

/** A failed read says nothing about who is signed in: the last good record stays. */
export function uyeCevabiniIsle(cevap: UyeCevabi | undefined) {
  if (!cevap) return;
  const uye = cevap._sonuc?.uye;
  if (uye?.id && !cevap.hata) {
    uyeyiSakla(uye);
    uyeKutusu.set({
      ham: uye,
      uye: { ...uye, _isLoadedAndDolu: true },
      isLoading: false,
      ziyaretciMi: false,
      hatirlanan: null,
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
