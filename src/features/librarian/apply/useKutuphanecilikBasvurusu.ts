import { useEffect, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Sayi } from '../../../api/kayit/degerler';
import { useApiFull } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useMesajHata } from '../../../ui/message/useMesaj';
import { useSetAlertModal } from '../../../ui/message/useSetAlertModal';

const YOL = 'kutuphanecilik/islemler/basvuru';
type Oncesi = ApiCevabi & { mesaj?: string; basvuruId?: Sayi };
type Durum = { loading: boolean; mesaj?: string; basvuruId?: Sayi };

/** A member's application to become a librarian: made, or withdrawn while nobody has decided. */
export function useKutuphanecilikBasvurusu() {
  const { apiGet, apiPost } = useApiFull();
  const mesajHata = useMesajHata();
  const setAlertModal = useSetAlertModal();
  const [durum, setDurum] = useState<Durum>({ loading: true });
  const [aciklama, setAciklama] = useState('');
  const [gonderiyor, setGonderiyor] = useState(false);
  const [kaldiriyor, setKaldiriyor] = useState(false);

  const yukle = useNonReactiveCallback(async () => {
    setAciklama('');
    setDurum({ loading: true });
    const { mesaj, hataMesaji, basvuruId } = await apiGet<Oncesi>(`${YOL}-oncesi`, {}, false, true);
    setDurum({ loading: false, mesaj: mesaj || hataMesaji, basvuruId });
  });
  useEffect(() => void yukle(), [yukle]);

  const basvur = useNonReactiveCallback(async () => {
    if (gonderiyor) return mesajHata('Lütfen bekleyiniz');
    setGonderiyor(true);
    const { tamam } = await apiPost(`${YOL}-tamam`, { aciklama });
    if (tamam) void yukle();
    setGonderiyor(false);
  });
  const kaldir = useNonReactiveCallback(async () => {
    if (kaldiriyor) return;
    setKaldiriyor(true);
    const { tamam } = await apiGet(`${YOL}-kaldir`, { id: durum.basvuruId });
    if (tamam) void yukle();
    setKaldiriyor(false);
  });
  const kaldirmayiSor = () =>
    setAlertModal({
      baslik: 'Onayla',
      bilgi: 'Devam etmek istedğinize emin misiniz?',
      tamamYazisi: 'Tamam',
      vazgecYazisi: 'Vazgeç',
      onTamam: () => void kaldir(),
    });
  return { ...durum, aciklama, setAciklama, gonderiyor, basvur, kaldirmayiSor };
}
