import { useEffect, useState, useSyncExternalStore } from 'react';
import { useApiPostObj } from '../../../api/useApiPost';
import { useProfilimiYenile } from '../../../api/useProfilimiYenile';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { objectEsitMi } from '../../../base/objectEsitMi';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useYinele } from '../../../base/useYinele';
import type { Taslak } from '../../../forms/taslak';
import { useTriger } from '../../../forms/useTriger';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import type { Konu } from '../../../records/konu';
import { useAppFocus } from '../../../state/useAppFocus';
import { type Inceleme, type IncelemeVerisi, idMetni } from './incelemeVerisi';

const TASLAK_BEKLEMESI = 800;
const KAYDEDILDI_SURESI = 3000;

const yollar = {
  taslak: 'v2/uye/kitap/incelemeTaslakGuncelle',
  inceleme: 'kitapIncelemeKaydet',
};

type Istek = {
  kitapId: string;
  taslak: Taslak<Inceleme>;
  /** What the service had; until that has come, nobody knows whether the review is published. */
  okunan?: IncelemeVerisi;
  /** Asks it again. */
  oku: (sessiz?: boolean) => Promise<void>;
};

/** A review under the member's hands. It saves itself until it is published, also when its page has gone. */
export function useIncelemeKaydi({ kitapId, taslak, okunan, oku }: Istek) {
  const apiPost = useApiPostObj();
  const gonderiYayinla = useSetGonderiDegisim();
  const profilimiYenile = useProfilimiYenile();
  const onPlanda = useAppFocus();
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  const { degerler, giden, hataMi, cevapsiz } = durum;
  const [yorumAyari, yorumAyariSec] = useState('0');
  const [kaydedildiMi, setKaydedildiMi] = useState(false);
  const [taslakBaslat] = useTriger(TASLAK_BEKLEMESI);
  const [kaydedildiBaslat] = useTriger(KAYDEDILDI_SURESI);
  useEffectOnlyUpdate(() => {
    if (giden) return;
    setKaydedildiMi(!hataMi);
    kaydedildiBaslat(() => setKaydedildiMi(false));
  }, [giden]);

  const gonder = async (turu: keyof typeof yollar, sessiz = false) => {
    const { inceleme, baslik, konuId, islemId } = taslak.oku().degerler;
    const cevap = await taslak.gonder(
      () =>
        apiPost<ApiCevabi & { gonderi?: Gonderi | null }>({
          url: yollar[turu],
          data: { inceleme, baslik, konuId, yorumAyari },
          getData: { kitapId, id: kitapId },
          noMesaj: sessiz,
          // A draft saves itself: nobody is asked to sign in over the text.
          noGirisPopup: turu === 'taslak',
        }),
      turu,
    );
    if (!cevap?.gonderi || cevap.hata) return undefined;
    gonderiYayinla(cevap.gonderi);
    if (!islemId) profilimiYenile();
    taslak.basla({ islemId: idMetni(cevap.gonderi.id) });
    return cevap.gonderi;
  };
  /** Known to be no post yet: a publishing that nobody has answered may have made it one. */
  const taslakMi = (son: typeof durum) =>
    !!okunan && son.cevapsiz !== 'inceleme' && !son.degerler.islemId && !!son.degerler.inceleme;
  const taslagiKaydet = useNonReactiveCallback(async (sessiz = false): Promise<void> => {
    const son = taslak.oku();
    if (son.giden || !son.degistiMi || !taslakMi(son)) return;
    await gonder('taslak', sessiz);
    // Typed meanwhile.
    if (!objectEsitMi(taslak.oku().degerler, son.degerler)) await taslagiKaydet(sessiz);
  });
  useEffect(() => {
    if (okunan) void taslagiKaydet();
  }, [okunan, taslagiKaydet]);
  useEffect(() => () => void taslagiKaydet(), [taslagiKaydet]);
  // The line may be back before the next key.
  useYinele(cevapsiz, () => taslagiKaydet(true));
  useEffect(() => {
    if (cevapsiz === 'inceleme') void oku(true);
  }, [cevapsiz, oku]);
  useEffect(() => {
    // A phone may end an app that is out of sight.
    if (!onPlanda) void taslagiKaydet();
  }, [onPlanda, taslagiKaydet]);

  const yaz = useNonReactiveCallback((yeni: Partial<Inceleme>) => {
    const { degerler: onceki } = taslak.oku();
    taslak.yaz(yeni);
    if (taslak.oku().degerler !== onceki) taslakBaslat(() => void taslagiKaydet());
  });
  return {
    degerler,
    giden,
    hataMi,
    kaydedildiMi,
    yayindaMi: !!degerler.islemId,
    taslakMi: taslakMi(durum),
    degistiMi: durum.degistiMi,
    yaz,
    konuSec: (konu?: Konu) => yaz({ konu, konuId: idMetni(konu?.id) }),
    yorumAyariSec,
    kaydet: () => gonder('inceleme'),
  };
}
