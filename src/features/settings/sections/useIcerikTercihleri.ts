import { useEffect, useRef, useState } from 'react';
import { type IstekGetAyarlari, useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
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
  const [mesguller, setMesguller] = useState<ReadonlySet<string>>(new Set());
  const mesgulRef = useRef(mesguller);

  const mesgulYap = (anahtar: string, mesgul: boolean) => {
    const yeni = new Set(mesgulRef.current);
    if (mesgul) yeni.add(anahtar);
    else yeni.delete(anahtar);
    mesgulRef.current = yeni;
    setMesguller(yeni);
  };

  const yukle = useNonReactiveCallback(async (ayarlar?: IstekGetAyarlari) => {
    const { hata, _sonuc } = await istekGet<{ liste?: IcerikTuruTercihi[] }>(
      `${yol}/liste`,
      {},
      ayarlar,
    );
    setLoading(false);
    setHataliMi(!!hata);
    if (hata) return;
    const gelenler = doluOgeler(_sonuc?.liste);
    setListe((eski) =>
      gelenler.map((gelen) =>
        // The reader's last press counts until its own reply.
        mesgulRef.current.has(`${gelen.turId}`)
          ? (eski.find(({ turId }) => `${turId}` === `${gelen.turId}`) ?? gelen)
          : gelen,
      ),
    );
  });
  useEffect(() => void yukle(), [yukle]);

  const tercihiYaz = (id: string, mevcutTercih: Sayi | undefined) =>
    setListe((eski) =>
      eski.map((satir) => (`${satir.turId}` === id ? { ...satir, mevcutTercih } : satir)),
    );

  const degistir = useNonReactiveCallback(async (satir: IcerikTuruTercihi, tercih: number) => {
    const id = `${satir.turId}`;
    if (mesgulRef.current.has(id)) return;
    mesgulYap(id, true);
    tercihiYaz(id, tercih);
    // One row's change doesn't cancel another's.
    const { hata } = await istekGet(
      `${yol}/ayarla`,
      { turId: satir.turId, tercih },
      { abortOnceki: false },
    );
    if (hata) tercihiYaz(id, satir.mevcutTercih);
    mesgulYap(id, false);
    // The refusal has been told.
    if (hata) void yukle(sessiz);
  });

  const satirlar = liste.map((satir) => ({
    ...satir,
    tercih: nu(satir.mevcutTercih),
    loading: mesguller.has(`${satir.turId}`),
    onChange: (tercih: number) => void degistir(satir, tercih),
  }));
  const yenidenDene = () => {
    setLoading(true);
    void yukle();
  };
  return { loading, satirlar, yenidenDene: hataliMi && !liste.length && yenidenDene };
}
