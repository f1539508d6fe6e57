/*
 * Asks the service whether the member may apply, sends the application, and withdraws it after a
 * question. Sending and withdrawing run under one key, so they cannot overlap, and each success
 * leads back to the first enquiry, which decides what the page shows next. The words are kept as a
 * draft under that same key until the service accepts them.
 */
import { useEffect, useState } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { gidenIslem, gidenlerBitince, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeId } from '../../../state/useUyeBilgileri';

const YOL = 'kutuphanecilik/islemler/basvuru';
type Oncesi = ApiCevabi & { mesaj?: string; basvuruId?: Sayi };
type Durum = { loading: boolean; mesaj?: string; basvuruId?: Sayi; cevapsiz?: number };

/** A member's application to become a librarian: made, or withdrawn while nobody has decided. */
export function useKutuphanecilikBasvurusu() {
  const { lutfenBekleyiniz, tamam, vazgec } = useCeviri('ortak');
  const ek = useEkMetin();
  const { apiGet, apiPost } = useApiFull();
  const mesajHata = useMesajHata();
  const setAlertModal = useSetAlertModal();
  const [durum, setDurum] = useState<Durum>({ loading: true });
  const anahtar = `basvuruTaslak${useUyeId()}`;
  const [aciklama, taslak] = useYaziTaslagi(anahtar);
  const gonderiyor = !!useGiden(anahtar);

  const yukle = useNonReactiveCallback(async () => {
    // Replaces the whole state, so the old message and application id are gone while the new
    // answer is awaited.
    setDurum({ loading: true });
    // A page opened again while a request is under way would otherwise ask too early and hear how
    // things stood before it.
    await gidenlerBitince(anahtar);
    const cevap = await apiGet<Oncesi>(`${YOL}-oncesi`, {}, false, true);
    const { mesaj, hataMesaji, basvuruId, cevapsiz } = cevap;
    // An error text is shown where the service's message would be, so a failed enquiry that
    // carries one does not open the form.
    setDurum({ loading: false, mesaj: mesaj || hataMesaji, basvuruId, cevapsiz });
  });
  useEffect(() => void yukle(), [yukle]);

  // Here and in `kaldir`, `yukle` is started but not awaited: it waits for this very request to
  // end, so awaiting it would leave both waiting for ever.
  const gonder = useNonReactiveCallback(async () => {
    const cevap = await apiPost(`${YOL}-tamam`, { aciklama });
    if (cevap.tamam) taslak.gonderildi(aciklama);
    // Without an answer it may have been made all the same: the page tells, before it could be made twice.
    if (cevap.tamam || cevap.cevapsiz) void yukle();
  });
  const basvur = () => {
    if (gidenVarMi(anahtar)) mesajHata(lutfenBekleyiniz);
    else void gidenIslem(anahtar, true, gonder);
  };
  const kaldir = useNonReactiveCallback(async () => {
    const cevap = await apiGet(`${YOL}-kaldir`, { id: durum.basvuruId });
    if (cevap.tamam) void yukle();
  });
  const kaldirmayiSor = () =>
    setAlertModal({
      baslik: ek('onaylaBaslik'),
      bilgi: ek('devamEdilsinMi'),
      tamamYazisi: tamam,
      vazgecYazisi: vazgec,
      // The key is checked when the member confirms, not when the question opens, as a request may
      // have started in between; the press then does nothing.
      onTamam: () => void (gidenVarMi(anahtar) || gidenIslem(anahtar, true, kaldir)),
    });
  return {
    ...durum,
    yenidenDene: () => void yukle(),
    aciklama,
    setAciklama: taslak.yaz,
    gonderiyor,
    basvur,
    kaldirmayiSor,
  };
}
