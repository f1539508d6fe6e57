import { useEffect, useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import { useApiFull } from '../../../api/useApiPost';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useFormOzuTaslagi } from '../../../forms/fields/useFormOzuTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { useMesajHata } from '../../../ui/message/useMesaj';
import { type IstekFormu, istekTuru } from './istekFormu';

/** Holds and sends a reader's request to the librarians. */
export function useIstekGonder(ilk: IstekFormu) {
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const { apiGet, apiPost } = useApiFull();
  const mesajHata = useMesajHata();
  const uyeYenile = useUyeBilgileriYenile();
  const [form, setForm] = useState(ilk);
  const [durum, setDurum] = useState<'yukleniyor' | 'hata' | 'form' | 'gonderildi'>('yukleniyor');
  const [gonderiyor, setGonderiyor] = useState(false);
  const mesgulMu = useRef(false);
  const { turId, icerikId, tabloId } = ilk;
  const taslak = useFormOzuTaslagi(
    `istek-${turId}-${icerikId}-${tabloId}`,
    istekTuru(nu(turId)).alanlar,
  );

  const aciklamaCek = useNonReactiveCallback(async () => {
    const yazilan = await taslak.initialValuesAsync();
    const { hata, mesaj } = await apiGet<ApiCevabi & { mesaj?: string }>('istekAciklama', {
      turId: form.turId,
    });
    setForm((eski) => ({ ...eski, ...yazilan, mesaj: mesaj || false }));
    setDurum(hata ? 'hata' : 'form');
  });
  useEffect(() => void aciklamaCek(), [aciklamaCek]);
  useEffect(() => taslak.onChangeValues(form), [taslak, form]);

  const gonder = useNonReactiveCallback(async () => {
    if (mesgulMu.current) return mesajHata(`${lutfenBekleyiniz}.`);
    if (!form.aciklama) return mesajHata(ek('aciklamaYaziniz'));
    mesgulMu.current = true;
    setGonderiyor(true);
    const { hata } = await apiPost('istekEkle', form);
    mesgulMu.current = false;
    setGonderiyor(false);
    if (hata) return;
    taslak.gonderildi();
    setDurum('gonderildi');
    uyeYenile('istek-gonder');
  });
  const yaz = (yeni: Partial<IstekFormu>) => setForm((eski) => ({ ...eski, ...yeni }));
  return { form, durum, gonderiyor, yaz, gonder };
}
