/*
 * Loads the report of one member's year and turns it into pages for a slider. Until a record
 * arrives, a plain screen shows a spinner or a message, with the top buttons still in place. The
 * pages are derived from the record in state and are rebuilt only when it changes.
 */
import { useMemo, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { emptyNumber } from '../../../base/emptyNumber';
import { useIlkEffect } from '../../../base/etkiler';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { OkumaRaporuKaydi } from '../../../records/okumaRaporu';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { EkranGoruntusuSlider } from '../capture/EkranGoruntusuSlider';
import { EkranGoruntusuUstButonlar } from '../capture/EkranGoruntusuUstButonlar';
import type { SliderSayfasi } from '../capture/SliderSayfasi';
import { raporSayfalari } from './raporSayfalari';

const sayfasiz: SliderSayfasi[] = [];

/** What a member read in a year, to be swiped through, saved and shared. */
export function OkumaRaporu() {
  const { uyeId, sene } = useGetParamsV2<{ uyeId: string; sene: string }>(
    'okuma-raporu/[uyeId]/[sene]',
  );
  // One empty parameter is enough to stop the request. The spinner then never starts, and the
  // message gets no retry button, since another try would end the same way.
  const eksikMi = emptyNumber(uyeId) || emptyNumber(sene);
  const apiGet = useApiGet();
  const [loading, setLoading] = useState(!eksikMi);
  const [hedef, setHedef] = useState<OkumaRaporuKaydi>();
  const sayfalar = useMemo(() => (hedef ? raporSayfalari(hedef) : sayfasiz), [hedef]);

  const yukle = async () => {
    if (eksikMi) return;
    setLoading(true);
    const cevap = await apiGet<ApiCevabi & { hedef?: OkumaRaporuKaydi }>('okumaHedefiDetay', {
      uyeId,
      sene,
    });
    // Unless both are present, the record stays unset and the message offers a retry.
    if (cevap.bilgi && cevap.hedef) setHedef(cevap.hedef);
    setLoading(false);
  };
  useIlkEffect(() => void yukle());

  if (!hedef) {
    return (
      <Kap className="flex-1 bg-ana">
        {loading ? <Yukleniyor /> : <MesajYaz butonOnPress={eksikMi ? undefined : yukle} />}
        <EkranGoruntusuUstButonlar isSlider />
      </Kap>
    );
  }
  return <EkranGoruntusuSlider progressBarGoster sayfalar={sayfalar} paylasimKonu={hedef.konu} />;
}
