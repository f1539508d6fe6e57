import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Gonderi } from '../../../api/kayit/gonderi';
import type { Konu } from '../../../api/kayit/konu';
import { useApiPost } from '../../../api/useApiPost';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { createStateBox } from '../../../base/createStateBox';
import { dbYazici } from '../../../base/dbYazici';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useTriger } from '../../../forms/useTriger';
import { useAppFocus } from '../../../state/useAppFocus';
import { useOturumSuruyorMu } from '../../../state/useOturumSuruyorMu';
import { useUyeId } from '../../../state/useUyeBilgileri';
import {
  ayniMetinlerMi,
  type IncelemeMetinleri,
  type IncelemeVerisi,
  idMetni,
  incelemeMetinleri,
  type KalanInceleme,
  kalanAnahtari,
  kalaniKat,
} from './incelemeVerisi';

const TASLAK_BEKLEMESI = 800;
const KAYDEDILDI_SURESI = 3000;

const yollar = {
  taslak: 'v2/uye/kitap/incelemeTaslakGuncelle',
  inceleme: 'kitapIncelemeKaydet',
};

const ilkKayit = (veri: IncelemeVerisi, kalan?: KalanInceleme | null) => ({
  metinler: kalaniKat(incelemeMetinleri(veri), kalan),
  /** What the service has. */
  kayitli: incelemeMetinleri(veri),
  konu: kalan?.konu ?? veri.seciliKonu,
  yorumAyari: '0',
  islemId: idMetni(veri.islemId),
  giden: undefined as keyof typeof yollar | undefined,
  taslakBekliyor: false,
  sonHataMi: false,
  kaydedildiMi: false,
  /** The member has left the changes of a published review behind. */
  vazgecildiMi: false,
});
type Kayit = ReturnType<typeof ilkKayit>;

function kutuYap(anahtar: string, ilk: Kayit) {
  const kutu = createStateBox('inceleme', ilk);
  const sakla = dbYazici(anahtar, () => {
    const { metinler, kayitli, konu, vazgecildiMi } = kutu.get();
    return !vazgecildiMi && !ayniMetinlerMi(metinler, kayitli) && { metinler, kayitli, konu };
  });
  kutu.subscribe((yeni, eski) => {
    const { metinler, kayitli, vazgecildiMi } = eski;
    if (
      yeni.metinler !== metinler ||
      yeni.kayitli !== kayitli ||
      yeni.vazgecildiMi !== vazgecildiMi
    ) {
      sakla();
    }
  });
  return kutu;
}

type Istek = { kitapId: string; veri: IncelemeVerisi; kalan?: KalanInceleme | null };

/** A review under the member's hands. It saves itself until it is published, also when its page has gone. */
export function useIncelemeKaydi({ kitapId, veri, kalan }: Istek) {
  const uyeId = useUyeId();
  const apiPost = useApiPost();
  const gonderiYayinla = useSetGonderiDegisim();
  const onPlanda = useAppFocus();
  const oturumSuruyorMu = useOturumSuruyorMu();
  // Outlives the page: what was typed last may still wait for the save before it.
  const [kutu] = useState(() => kutuYap(kalanAnahtari(uyeId, kitapId), ilkKayit(veri, kalan)));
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
    if (!oturumSuruyorMu()) return;
    void gonder('taslak');
  });

  const birak = useNonReactiveCallback(() => {
    // Nobody was asked about the changes: they stay on the phone.
    if (!oturumSuruyorMu()) return;
    const { islemId, giden } = kutu.get();
    if (islemId && !giden) degistir({ vazgecildiMi: true });
    else taslagiKaydet();
  });
  useEffect(() => {
    taslagiKaydet();
    return birak;
  }, [taslagiKaydet, birak]);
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
    konuSec: (konu?: Konu) => {
      degistir({ konu });
      yaz({ konuId: idMetni(konu?.id) });
    },
    yorumAyariSec: (yorumAyari: string) => degistir({ yorumAyari }),
    mesgulMu: () => !!kutu.get().giden,
    kaydet: () => gonder('inceleme'),
  };
}
