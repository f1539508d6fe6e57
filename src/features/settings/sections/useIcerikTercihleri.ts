import { useEffect, useState } from 'react';
import { type IstekGetAyarlari, useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';

export type IcerikTuruTercihi = {
  turId?: Sayi;
  baslik?: string;
  aciklama?: string;
  emojiler?: string[];
  mevcutTercih?: Sayi;
};

const sessiz = { noHataMesaji: true, noBilgiMesaji: true };
const yol = 'v2/uyeler/ayarlar/icerikTurleriTercihleri';

/** What the feed should bring more or less of. */
export function useIcerikTercihleri() {
  const istekGet = useIstekGet();
  const [loading, setLoading] = useState(true);
  const [hataliMi, setHataliMi] = useState(false);
  const [liste, setListe] = useState<IcerikTuruTercihi[]>([]);

  const yukle = useNonReactiveCallback(async (ayarlar?: IstekGetAyarlari) => {
    const { hata, _sonuc } = await istekGet<{ liste?: IcerikTuruTercihi[] }>(
      `${yol}/liste`,
      {},
      ayarlar,
    );
    setLoading(false);
    setHataliMi(!!hata);
    if (!hata) setListe(doluOgeler(_sonuc?.liste));
  });
  useEffect(() => void yukle(), [yukle]);

  const ayarla = useNonReactiveCallback(async (turId: Sayi | undefined, tercih: number) => {
    // One row's change doesn't cancel another's.
    const cevap = await istekGet(`${yol}/ayarla`, { turId, tercih }, { abortOnceki: false });
    // The refusal has been told.
    if (cevap.hata) void yukle(sessiz);
    return cevap;
  });
  const yenidenDene = () => {
    setLoading(true);
    void yukle();
  };
  return { loading, liste, ayarla, yenidenDene: hataliMi && !liste.length && yenidenDene };
}
