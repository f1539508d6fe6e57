import { useMemo } from 'react';
import { useEffectOnlyUpdate } from '../base/etkiler';
import { nu } from '../base/nu';
import { useCeviri } from '../lang/useCeviri';
import { useLinkGirisYap } from '../links/useLinkGirisYap';
import { useLinkHesapAyarlari } from '../links/useLinkHesapAyarlari';
import { useLinkOkurluk } from '../links/useLinkOkurluk';
import { useSetAlertModal } from '../state/message/useSetAlertModal';
import { useUyeId, useUyeSec } from '../state/useUyeBilgileri';
import { uyeKutusu } from '../state/uyeKutusu';
import { useIstekGetCache } from './useIstekGetCache';

export type IslemAdi =
  | 'iletiPaylasma'
  | 'iletiResimEkleme'
  | 'alintiPaylasma'
  | 'incelemePaylasma'
  | 'konuOlusturma'
  | 'hikayeEkle'
  | 'hikayeYayinlama'
  | 'hikayeYorumYapma'
  | 'yorumYapma'
  | 'yabancilaraYorumYapma'
  | 'videoYukleme'
  | 'mesajResmiGonderme'
  | 'profilResmiYukleme'
  | 'icerikResimYukleme';

type IslemIzniCevabi = {
  isHata?: unknown;
  mesajBaslik?: unknown;
  mesaj?: unknown;
  /** The kind of obstacle. */
  sonuc?: unknown;
};

export type IslemIzniSonucu = {
  /** The service refuses the action and says why. */
  isSorun: boolean;
  isKontrolEdildi: boolean;
  mesajBaslik: string;
  mesaj: string;
  /** Opens the page where the obstacle can be removed. */
  aksiyon: () => void;
  aksiyonBaslik: string;
  kontrolEt: (neden?: string) => void;
  /** Explains the refusal in the confirmation sheet. */
  setAlertModal: () => void;
};

type Istek = {
  islem?: IslemAdi;
  /** False asks nothing and allows everything. */
  isOnMountKontrol: boolean;
};

const metin = (deger: unknown) => (typeof deger === 'string' ? deger : '');
const bosIslev = () => {};

/** Whether the member may do something now. Until the service has answered, and when it can't, it is allowed. */
export function useIslemIzni({ islem, isOnMountKontrol }: Istek): IslemIzniSonucu {
  const uyeId = useUyeId();
  const { sonuc, isLoading, yenile } = useIstekGetCache<{ sonuc?: IslemIzniCevabi }>(
    'v2/genel/islemIzinKontrol',
    { islem, uyeId: nu(uyeId) ? uyeId : '' },
    { disabled: !isOnMountKontrol },
  );
  const { eposta_onayla, okur_ol, sikiOkurOl, girisYap } = useCeviri('okurlar');
  const { tamam } = useCeviri('ortak');
  const setAlertModal = useSetAlertModal();
  const hesapAyarlari = useLinkHesapAyarlari();
  const okurluk = useLinkOkurluk(undefined);
  const girisLinki = useLinkGirisYap();

  const karar = sonuc?._sonuc?.sonuc;
  const mesaj = metin(karar?.mesaj);
  const mesajBaslik = metin(karar?.mesajBaslik);
  const engel = karar?.sonuc;
  // The reply of another screen's check may be at hand while this one is switched off.
  const isSorun = isOnMountKontrol && !isLoading && !!karar?.isHata && !!mesaj;
  const epostaOnayi = useUyeSec(({ uye }) => !!uye.epostaOnayi);
  // The address was confirmed on another page, and this one is still open behind it.
  useEffectOnlyUpdate(() => {
    if (isSorun) void yenile();
  }, [epostaOnayi]);

  return useMemo(() => {
    const [aksiyonBaslik, aksiyon] = ((): [string, () => void] => {
      switch (engel) {
        case 'epostaOnayi':
          return [
            eposta_onayla,
            () => hesapAyarlari({ okur: uyeKutusu.get().uye, bolum: 'hesap' }).onPress(),
          ];
        case 'okurluk':
          return [okur_ol, okurluk.onPress];
        case 'sikiOkurluk':
        case 'gunlukLimit':
          return [sikiOkurOl, okurluk.onPress];
        case 'giris':
          return [girisYap, () => girisLinki().onPress()];
        default:
          return [tamam, bosIslev];
      }
    })();
    return {
      isSorun,
      isKontrolEdildi: !isLoading,
      mesajBaslik,
      mesaj,
      aksiyon,
      aksiyonBaslik,
      kontrolEt: yenile,
      setAlertModal: () => {
        if (!isSorun) return;
        setAlertModal({
          baslik: mesajBaslik,
          bilgi: mesaj,
          tamamYazisi: aksiyonBaslik,
          onTamam: aksiyon,
        });
      },
    };
  }, [
    isSorun,
    isLoading,
    mesajBaslik,
    mesaj,
    engel,
    yenile,
    setAlertModal,
    hesapAyarlari,
    okurluk,
    girisLinki,
    eposta_onayla,
    okur_ol,
    sikiOkurOl,
    girisYap,
    tamam,
  ]);
}
