import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { useApiPost } from '../../../api/useApiPost';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { createStateBox } from '../../../base/createStateBox';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useTriger } from '../../../forms/useTriger';
import { useAppFocus } from '../../../state/useAppFocus';
import {
  ayniMetinlerMi,
  type IncelemeMetinleri,
  type IncelemeVerisi,
  idMetni,
  incelemeMetinleri,
} from './incelemeVerisi';

const TASLAK_BEKLEMESI = 800;
const KAYDEDILDI_SURESI = 3000;

const yollar = {
  taslak: 'v2/uye/kitap/incelemeTaslakGuncelle',
  inceleme: 'kitapIncelemeKaydet',
};

const ilkKayit = (veri: IncelemeVerisi) => ({
  metinler: incelemeMetinleri(veri),
  /** What the service has. */
  kayitli: incelemeMetinleri(veri),
  yorumAyari: '0',
  islemId: idMetni(veri.islemId),
  giden: undefined as keyof typeof yollar | undefined,
  taslakBekliyor: false,
  sonHataMi: false,
  kaydedildiMi: false,
});
type Kayit = ReturnType<typeof ilkKayit>;

/** A review under the member's hands. It saves itself until it is published, also when its page has gone. */
export function useIncelemeKaydi(kitapId: string, veri: IncelemeVerisi) {
  const apiPost = useApiPost();
  const gonderiYayinla = useSetGonderiDegisim();
  const onPlanda = useAppFocus();
  // Outlives the page: what was typed last may still wait for the save before it.
  const [kutu] = useState(() => createStateBox('inceleme', ilkKayit(veri)));
  const kayit = useSyncExternalStore(kutu.subscribe, kutu.get);
  const [taslakBaslat] = useTriger(TASLAK_BEKLEMESI);
  const kaydedildiSayaci = useRef<ReturnType<typeof setTimeout>>(undefined);
  const degistir = (yeni: Partial<Kayit>) => kutu.update((eski) => ({ ...eski, ...yeni }));

  const gonder = async (turu: keyof typeof yollar) => {
    const { metinler, yorumAyari } = kutu.get();
    degistir({ giden: turu, taslakBekliyor: false });
    const cevap = await apiPost<ApiCevabi & { gonderi?: Gonderi | null }>(
      yollar[turu],
      { ...metinler, yorumAyari },
      { kitapId, id: kitapId },
    );
    const gonderi = cevap.hata ? undefined : cevap.gonderi;
    if (gonderi) gonderiYayinla(gonderi);
    if (cevap.hata) {
      degistir({ giden: undefined, sonHataMi: true });
    } else {
      degistir({
        giden: undefined,
        sonHataMi: false,
        kayitli: metinler,
        islemId: idMetni(gonderi?.id) || kutu.get().islemId,
        kaydedildiMi: true,
      });
      clearTimeout(kaydedildiSayaci.current);
      kaydedildiSayaci.current = setTimeout(
        () => degistir({ kaydedildiMi: false }),
        KAYDEDILDI_SURESI,
      );
    }
    if (kutu.get().taslakBekliyor) taslagiKaydet();
    return gonderi ?? undefined;
  };
  const taslagiKaydet = useNonReactiveCallback(() => {
    const { metinler, kayitli, islemId, giden } = kutu.get();
    if (giden) return degistir({ taslakBekliyor: true });
    if (islemId || !metinler.inceleme || ayniMetinlerMi(metinler, kayitli)) return;
    void gonder('taslak');
  });

  useEffect(() => taslagiKaydet, [taslagiKaydet]);
  useEffect(() => {
    // A phone may end an app that is out of sight.
    if (!onPlanda) taslagiKaydet();
  }, [onPlanda, taslagiKaydet]);

  const yaz = useNonReactiveCallback((yeni: Partial<IncelemeMetinleri>) => {
    const { metinler, islemId } = kutu.get();
    const sonraki = { ...metinler, ...yeni };
    if (ayniMetinlerMi(sonraki, metinler)) return;
    degistir({ metinler: sonraki });
    if (!islemId) taslakBaslat(taslagiKaydet);
  });
  const { metinler, kayitli } = kayit;
  return {
    ...kayit,
    yayindaMi: !!kayit.islemId,
    degistiMi: !ayniMetinlerMi(metinler, kayitli),
    yaz,
    yorumAyariSec: (yorumAyari: string) => degistir({ yorumAyari }),
    mesgulMu: () => !!kutu.get().giden,
    kaydet: () => gonder('inceleme'),
  };
}
