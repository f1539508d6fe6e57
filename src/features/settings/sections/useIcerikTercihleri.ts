/*
 * Loads the member's content preferences on mount and sends changes to single rows. A refused
 * change triggers a quiet reload, so the rows go back to what the service holds.
 */
import { useEffect, useState } from 'react';
import { type IstekGetAyarlari, useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { useMesajHata } from '../../../state/message/useMesaj';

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
  const mesajHata = useMesajHata();
  const { girisYapmanizGerek } = useCeviri('ortak');
  const [loading, setLoading] = useState(true);
  const [hataliMi, setHataliMi] = useState(false);
  // List and time are set together, and after a failed load both stay as they were. `soruldu` is
  // the moment the request left, not when its answer came, so a change made in between can be told
  // to be newer than the list.
  const [gelen, setGelen] = useState({ liste: [] as IcerikTuruTercihi[], soruldu: 0 });

  const yukle = useNonReactiveCallback(async (ayarlar?: IstekGetAyarlari) => {
    const soruldu = Date.now();
    const { hata, _sonuc } = await istekGet<{ liste?: IcerikTuruTercihi[] }>(
      `${yol}/liste`,
      {},
      ayarlar,
    );
    setLoading(false);
    setHataliMi(!!hata);
    if (!hata) setGelen({ liste: doluOgeler(_sonuc?.liste), soruldu });
  });
  useEffect(() => void yukle(), [yukle]);

  const ayarla = useNonReactiveCallback(async (turId: Sayi | undefined, tercih: number) => {
    // One row's change doesn't cancel another's.
    const cevap = await istekGet(`${yol}/ayarla`, { turId, tercih }, { abortOnceki: false });
    if (cevap.hataTuru === 'oturum' && !cevap.hataMesaji) mesajHata(girisYapmanizGerek);
    // The refusal has been told.
    if (cevap.hata) void yukle(sessiz);
    return cevap;
  });
  const yenidenDene = () => {
    setLoading(true);
    void yukle();
  };
  // `yenidenDene` is a function just when the last load failed and there are no rows to show;
  // otherwise it is false.
  return { loading, ...gelen, ayarla, yenidenDene: hataliMi && !gelen.liste.length && yenidenDene };
}
