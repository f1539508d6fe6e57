import type { ApiCevabi } from '../api/ApiCevabi';
import { createStateBox } from '../base/createStateBox';
import { objectEsitMi } from '../base/objectEsitMi';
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

// The record belongs to one sign-in: login, logout and account switch drop it, also without a connection.
oturumKoduBox.subscribe((kod) => uyeKutusu.set(taninmayan(kod)));

export type UyeCevabi = ApiCevabi<{ uye?: UyeBilgileri }>;

/** A failed read says nothing about who is signed in: the last good record stays. */
export function uyeCevabiniIsle(cevap: UyeCevabi | undefined) {
  if (!cevap) return;
  const uye = cevap._sonuc?.uye;
  if (uye?.id && !cevap.hata) {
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

/** The member's id, once it is known who is signed in; none for a visitor, nor without a connection. */
export const uyeIdBilinince = () =>
  new Promise<UyeBilgileri['id']>((coz) => {
    const bak = ({ uye, isLoading, ziyaretciMi }: UyeDurumu) => {
      if (isLoading && !ziyaretciMi) return;
      birak();
      coz(uye.id);
    };
    const birak = uyeKutusu.subscribe(bak);
    bak(uyeKutusu.get());
  });

type Yoklayici = {
  yenile: (neden?: string) => unknown;
  guncelle: (cevap: UyeCevabi, neden?: string) => void;
};

/** The one reader of the record, while the navigator stands. */
export const uyeYoklayici: { current?: Yoklayici } = {};
