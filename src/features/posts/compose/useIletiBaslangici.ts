import { useEffect, useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Sayi } from '../../../api/kayit/degerler';
import type { Gonderi } from '../../../api/kayit/gonderi';
import type { Konu } from '../../../api/kayit/konu';
import { useApiGet } from '../../../api/useApiGet';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useMesajBilgi } from '../../../ui/message/useMesaj';
import type { IletiTaslaklari } from './iletiTaslagi';

export type IletiBaslangici = {
  ileti: string;
  baslik: string;
  konu?: Konu;
  gonderi?: Gonderi;
  gonderiId: string;
  /** What an edit had come to when the app ended. */
  yazilan?: Partial<Record<'ileti' | 'baslik', string>> | null;
  /** Comes from a draft: it can be sent as it is. */
  taslakMi?: boolean;
};

export type DevredilenIleti = Partial<Record<'ileti' | 'baslik', string>> & {
  konu?: Partial<Konu>;
  gonderi?: Gonderi;
};
type Cevap = ApiCevabi & {
  alintilamaEngeli?: string;
  konu?: Konu | null;
  ileti?: string | null;
  baslik?: string | null;
  konuId?: Sayi | null;
  gonderi?: Gonderi | null;
  gonderiId?: Sayi | null;
};
type Durum = { baslangic?: IletiBaslangici; hata?: { metin: string; engelMi: boolean } };

const idMetni = (id: unknown) => (nu(id) ? String(id) : '');

/** What the composer begins with: the stored post, the draft, or what the opener handed over. */
export function useIletiBaslangici(
  id: string,
  taslaklar: IletiTaslaklari,
  devredilen: DevredilenIleti = {},
) {
  const { bekleyiniz, birHataOlustu } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  const [durum, setDurum] = useState<Durum>({});
  const mesgul = useRef(false);
  const { gonderi } = devredilen;
  const konu = nu(devredilen.konu?.id) ? (devredilen.konu as Konu) : undefined;
  const verilen: IletiBaslangici = {
    ileti: devredilen.ileti ?? '',
    baslik: devredilen.baslik ?? '',
    konu,
    gonderi,
    gonderiId: idMetni(gonderi?.id),
  };

  const gonderiyiOku = useNonReactiveCallback(async () => {
    const alanlar = { id, konuId: idMetni(konu?.id), gonderiId: verilen.gonderiId };
    const cevap = await apiGet<Cevap>('v2/gonderiler/iletiler/bilgiler', alanlar);
    const { alintilamaEngeli, hataMesaji } = cevap;
    if (cevap.hata || alintilamaEngeli) {
      const metin = (cevap.hata ? hataMesaji : alintilamaEngeli) || birHataOlustu;
      return setDurum({ hata: { metin, engelMi: !cevap.hata } });
    }
    const gelen = nu(cevap.konu?.id) ? (cevap.konu ?? undefined) : undefined;
    const yazilan = await taslaklar.duzenleme.initialValuesAsync();
    setDurum({
      baslangic: {
        yazilan,
        ileti: String(cevap.ileti ?? verilen.ileti),
        baslik: String(cevap.baslik ?? verilen.baslik),
        konu: gelen ?? konu,
        gonderi: cevap.gonderi ?? gonderi,
        gonderiId: idMetni(cevap.gonderiId) || idMetni(cevap.gonderi?.id) || verilen.gonderiId,
      },
    });
  });
  const taslagiOku = useNonReactiveCallback(async () => {
    const taslak = await taslaklar.yeni.oku();
    setDurum({
      baslangic: {
        ...verilen,
        ileti: taslak?.ileti || verilen.ileti,
        baslik: taslak?.baslik || verilen.baslik,
        konu: taslak?.konu ?? konu,
        taslakMi: !!taslak,
      },
    });
  });
  const oku = useNonReactiveCallback(async () => {
    if (mesgul.current) return mesajBilgi(bekleyiniz);
    mesgul.current = true;
    setDurum({});
    await (id ? gonderiyiOku() : taslagiOku());
    mesgul.current = false;
  });
  useEffect(() => void oku(), [oku]);
  return { ...durum, yenidenDene: () => void oku() };
}
