/*
 * Shows the four reading statuses as buttons, sends the chosen one and removes the book after a
 * confirmation. With a status set, only its button is in sight: the first press unfolds the
 * others, a second press on the same button offers the removal. Each change goes through yolla,
 * which lets one run at a time, publishes the post and book that come back, and has the parent
 * read the record again.
 */
import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useCacheSifirla } from '../../../api/useCacheSil';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Kitap } from '../../../records/kitap';
import { useMesaj } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtAyarlarBos, IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { kitapIslemi } from './kitapIslemi';

type Props = {
  kitapId: Sayi;
  /** -1: not in the library. */
  okumaSayi: number;
  /** Reads the member's state again. */
  yenile: () => void;
  neOkusam?: boolean;
};
type Cevap = ApiCevabi & { sonuclar?: { kitap?: Kitap; gonderi?: Gonderi } };

/**
 * Stands for "no status" in durum, and for a removal when it is passed to yolla.
 */
const YOK = -1;
/**
 * The position is the number sent to the server: 0 okuyacagim, 1 okudum, 2 okuyorum, 3
 * yarimBiraktim. Changing the order would change the meaning of saved statuses.
 */
const durumlar = ['okuyacagim', 'okudum', 'okuyorum', 'yarimBiraktim'] as const;

/** Sets, changes and removes the reading status of a book. */
export function UyeKitapOkuma({ kitapId, okumaSayi, yenile, neOkusam }: Props) {
  // Starts from the prop and is then kept here; the parent's key remounts the component when a
  // reading brings another status.
  const [durum, setDurum] = useState(okumaSayi);
  const [acik, setAcik] = useState(false);
  const apiGet = useApiGet();
  const yayinla = useSetDataDegisim();
  const uyeYenile = useUyeBilgileriYenile();
  const cacheSifirla = useCacheSifirla();
  const setAlertModal = useSetAlertModal();
  const { mesajHata } = useMesaj();
  const { bekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const anahtar = kitapIslemi('kitapOku', kitapId);
  // The status being sent, or undefined. Since 0 is a real status, it has to be compared with
  // undefined and not tested for truth.
  const giden = useGiden<number>(anahtar);

  const yolla = async (yeni: number) => {
    if (gidenVarMi(anahtar)) return mesajHata(bekleyiniz);
    const kaldir = yeni === YOK;
    // Set inside the task but used after it, so that the new reading starts once the change is no
    // longer on its way.
    let okunsunMu = false;
    await gidenIslem(anahtar, yeni, async () => {
      const { hata, sonuclar, cevapsiz } = kaldir
        ? await apiGet<Cevap>('kitapOkuSil', { id: kitapId })
        : await apiGet<Cevap>('kitapOku', {
            id: kitapId,
            durum: yeni,
            neOkusam: neOkusam ? 1 : 0,
          });
      if (kaldir) uyeYenile('UyeKitapOkuma');
      // An error without an answer also asks for a reading, as the server may have made the change
      // all the same. An error that did come as an answer asks for none.
      okunsunMu = !hata || !!cevapsiz;
      if (hata) return;
      if (sonuclar?.gonderi) yayinla('gonderi', sonuclar.gonderi);
      if (sonuclar?.kitap) yayinla('kitap', sonuclar.kitap);
      if (!kaldir) {
        uyeYenile('UyeKitapOkuma');
        cacheSifirla('UyeKitapOkuma');
      }
      // Reached only on success, so after a failure the former status stays on the screen.
      setDurum(yeni);
    });
    if (okunsunMu) yenile();
  };
  // With durum 2 and the buttons folded, pressing 2 unfolds them, pressing 2 again asks about the
  // removal, and pressing 1 sends status 1. Without a status any button sends at once.
  const bas = (basilan: number) => {
    if (basilan !== durum) return void yolla(basilan);
    if (!acik) return setAcik(true);
    setAlertModal({
      baslik: ek('kitabiKaldir'),
      bilgi: ek('kitabiKaldirSorusu'),
      onTamam: () => void yolla(YOK),
    });
  };

  return (
    <Kap className="flex-row flex-wrap justify-between gap-2">
      {durumlar.map((ad, sayi) => {
        const secili = sayi === durum;
        // Without a status all four are shown, since there is no chosen button to unfold them.
        if (!secili && !acik && durum !== YOK) return null;
        // The icon tells what the next press on the chosen button does: settings unfold the
        // choice, the bin asks about the removal.
        const SeciliIkon = acik ? IkonMtCopKutusuBos : IkonMtAyarlarBos;
        return (
          <ButonWithIkon
            key={ad}
            // Half a phone's width holds the longest of them with its icon.
            className="w-yuzde-48 ph-2"
            size="small-medium"
            variant={secili ? undefined : 'mavi-cizgi'}
            Ikon={secili ? SeciliIkon : undefined}
            ikonFontSize={18}
            disabled={giden !== undefined}
            loading={giden === sayi || (giden === YOK && secili)}
            onPress={() => bas(sayi)}
          >
            {ek(ad)}
          </ButonWithIkon>
        );
      })}
    </Kap>
  );
}
