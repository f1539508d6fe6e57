import { useEffect, useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Konusma } from '../../../api/kayit/konusma';
import type { Okur } from '../../../api/kayit/okur';
import { useApiFull } from '../../../api/useApiPost';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Input } from '../../../forms/Input';
import { IcerikListLight } from '../../../forms/search/IcerikListLight';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkMesajlarKonusmaDetay } from '../../../nav/links/useLinkMesajlarKonusmaDetay';
import { useLinkOkurluk } from '../../../nav/links/useLinkOkurluk';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useModalKapatHepsi } from '../../../ui/sheet/useModalKapatHepsi';

type Props = { okur: Partial<Okur>; yeniMesajInitial?: string; setHiddenVisible: () => void };
type Cevap = ApiCevabi & Partial<Konusma> & { engel?: unknown };

/** Leads to the conversation with a reader, or begins it. */
export function YeniMesajIcerik({ okur, yeniMesajInitial = '', setHiddenVisible }: Props) {
  const { iletisimGonder } = useCeviri('ortak');
  const ek = useEkMetin();
  const { apiGet, apiPost } = useApiFull();
  const konusmaLinki = useLinkMesajlarKonusmaDetay();
  const okurlukLinki = useLinkOkurluk(undefined);
  const hepsiniKapat = useModalKapatHepsi();
  const acikMi = useIsMounted();
  const mesaj = useRef(yeniMesajInitial);
  const [loading, setLoading] = useState(true);
  const [engel, setEngel] = useState<string>();
  const [gonderiyor, setGonderiyor] = useState(false);
  const id = encodeURIComponent(okur.id ?? '');

  /** The thread must not lie under a sheet. */
  const konusmayaGit = ({ konusmaid, ...konusma }: Cevap, yeniMesaj?: string) => {
    if (!konusmaid || !acikMi.current) return;
    hepsiniKapat();
    konusmaLinki({ konusma: { ...konusma, konusmaid }, yeniMesaj }).onPress();
    setHiddenVisible();
  };
  const konusmayiBul = useNonReactiveCallback(async () => {
    const cevap = await apiGet<Cevap>(`mesajKonusmaId?id=${id}`);
    if (cevap.konusmaid) return konusmayaGit(cevap, mesaj.current);
    setLoading(false);
    if (typeof cevap.engel === 'string') setEngel(cevap.engel);
  });
  useEffect(() => void konusmayiBul(), [konusmayiBul]);

  const gonder = async () => {
    setGonderiyor(true);
    const veri = { mesaj: mesaj.current, id: okur.id };
    const cevap = await apiPost<Cevap>(`yeniMesaj?id=${id}`, veri);
    setGonderiyor(false);
    if (!cevap.hata) konusmayaGit(cevap);
  };

  if (loading) return <Yukleniyor className="pv-10" />;
  if (engel !== undefined) {
    return (
      <MesajYaz
        noMenuIci
        baslik={engel}
        butonBaslik={ek('dahaFazlaBilgi')}
        butonOnPress={okurlukLinki}
      />
    );
  }
  return (
    <Kap className="ph-4 pb-4 gap-3">
      <IcerikListLight
        turu="okurlar"
        resim={okur.resim}
        baslik={okur.adi}
        bilgi={okur.kadi && `@${okur.kadi}`}
      />
      <Input
        cokluSatir
        placeholder={ek('mesajiniz')}
        initialValue={yeniMesajInitial}
        disabled={gonderiyor}
        onChangeText={(yazi) => {
          mesaj.current = yazi;
        }}
      />
      <Buton className="self-end" loading={gonderiyor} onPress={() => void gonder()}>
        {iletisimGonder}
      </Buton>
    </Kap>
  );
}
