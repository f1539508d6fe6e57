import { useEffect, useState } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { type Taslak, taslakAc } from '../../../forms/taslak';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import type { IstekFormu } from './istekFormu';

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
  const [taslak, setTaslak] = useState<Taslak<IstekFormu>>();

  const aciklamaCek = useNonReactiveCallback(async () => {
    setDurum('yukleniyor');
    const { turId, icerikId, tabloId } = ilk;
    const acilan = await taslakAc<IstekFormu>(`istek-${turId}-${icerikId}-${tabloId}`, true);
    setTaslak(acilan);
    const { hata, mesaj } = await apiGet<ApiCevabi & { mesaj?: string }>('istekAciklama', {
      turId,
    });
    setForm((eski) => ({ ...eski, ...acilan.oku().yazilan, mesaj: mesaj || false }));
    setDurum(hata ? 'hata' : 'form');
  });
  useEffect(() => void aciklamaCek(), [aciklamaCek]);
  const bosaldi = useNonReactiveCallback(() => setForm(({ mesaj }) => ({ ...ilk, mesaj })));
  useEffect(
    // Sent from another view, it must not be sent from here as well.
    () => taslak?.dinle((yeni, eski) => yeni.surum !== eski.surum && bosaldi()),
    [taslak, bosaldi],
  );

  const gonder = useNonReactiveCallback(async () => {
    if (!form.aciklama) return mesajHata(ek('aciklamaYaziniz'));
    setGonderiyor(true);
    const cevap = await taslak?.gonder(() => apiPost('istekEkle', form));
    setGonderiyor(false);
    if (!cevap) return mesajHata(`${lutfenBekleyiniz}.`);
    if (cevap.hata) return;
    setDurum('gonderildi');
    uyeYenile('istek-gonder');
  });
  const yaz = (yeni: Partial<IstekFormu>) => {
    setForm((eski) => ({ ...eski, ...yeni }));
    taslak?.yaz(yeni);
  };
  return { form, durum, gonderiyor, yaz, gonder, yenidenDene: () => void aciklamaCek() };
}
