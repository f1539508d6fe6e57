/*
 * Asks for confirmation, sends the removal and, if it succeeds, publishes the change to the
 * reader's record. The request runs under a key, from which the loading state is read.
 */
import { useIstekGet } from '../../api/useIstekGet';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { gidenIslem, useGiden } from '../../base/gidenIslem';
import { useCeviri } from '../../lang/useCeviri';
import type { Okur } from '../../records/okur';
import { useSetAlertModal } from '../../state/message/useSetAlertModal';

/** Removes a reader from the member's followers, after asking. */
export function useOkurTakipciCikar({
  okur,
  onBasarili,
}: {
  okur: Partial<Okur>;
  onBasarili?: () => void;
}) {
  const { takipciCikar, takipciCikarOnay } = useCeviri('okurlar');
  const { evet, hayir } = useCeviri('ortak');
  const setAlertModal = useSetAlertModal();
  const istekGet = useIstekGet();
  const degisimYayinla = useSetDataDegisim();
  // The id is part of the key, so a removal under way for one reader doesn't show as loading on
  // another.
  const anahtar = `takipciCikar ${okur.id}`;
  const loading = !!useGiden(anahtar);

  const gonder = async () => {
    const { id } = okur;
    const cevap = await istekGet('v2/uyeler/takipler/takipciCikar', { id });
    // On an error the record stays as it was and onBasarili isn't called.
    if (!cevap.hata) {
      degisimYayinla('okur', { id, seniTakipEdiyor: 0, takipciCikarildi: true });
      onBasarili?.();
    }
  };
  const cikar = () =>
    setAlertModal({
      baslik: takipciCikar,
      bilgi: takipciCikarOnay(okur.kadi ?? ''),
      tamamYazisi: evet,
      vazgecYazisi: hayir,
      // Nothing is sent until the question is answered with yes.
      onTamam: () => gidenIslem(anahtar, true, gonder),
    });
  return { cikar, loading };
}
