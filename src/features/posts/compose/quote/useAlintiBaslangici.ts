import { useEffect, useRef, useState } from 'react';
import { useApiGet } from '../../../../api/useApiGet';
import { metni } from '../../../../base/metni';
import { nu } from '../../../../base/nu';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { taslakAc } from '../../../../forms/taslak';
import { useCeviri } from '../../../../lang/useCeviri';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import type { Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import type { Konu } from '../../../../records/konu';
import type { AlintiBaslangici, AlintiMetinleri, AlintiParams } from './alintiAlanlari';

type Cevap = ApiCevabi & {
  kitap?: Partial<Kitap> | null;
  kitapid?: Sayi | null;
  konuSecili?: Konu | null;
  /** Where the quote is from; it wins over the extra facts. */
  kaynak?: string | null;
} & Partial<Record<'soz' | 'konuId' | 'sayfa' | 'ekbilgi' | 'baslik', Sayi | null>>;

const metin = (...degerler: unknown[]) =>
  String(degerler.find((deger) => deger !== undefined && deger !== null) ?? '');

/** Reads the quote, the draft or the book that the composer begins with. */
export function useAlintiBaslangici({ id, taslakId, kitapId, konuId, baslik }: AlintiParams) {
  const { birHataOlustu } = useCeviri('ortak');
  const apiGet = useApiGet();
  const [hata, setHata] = useState<string>();
  const [baslangic, setBaslangic] = useState<AlintiBaslangici>();
  const [oncekiEkBilgi, setOncekiEkBilgi] = useState('');
  const mesgul = useRef(false);

  const ilkCevap = () => {
    if (id || taslakId) return apiGet<Cevap>('alintiCek', { id: id || 0, taslakId: taslakId || 0 });
    if (nu(konuId)) return apiGet<Cevap>('v2/konular/secili', { konuId });
    return apiGet<Cevap>('v2/kitaplar/jsonCek', { id: kitapId || baslangic?.kitap.id || 0 });
  };
  const yukle = useNonReactiveCallback(async () => {
    if (mesgul.current) return;
    mesgul.current = true;
    setHata(undefined);
    const soruldu = Date.now();
    const cevap = await ilkCevap();
    let kitap = cevap.kitap;
    if (!cevap.hata && !kitap) {
      const aranan = kitapId || cevap.kitapid || baslangic?.kitap.id || 0;
      kitap = (await apiGet<Cevap>('v2/kitaplar/jsonCek', { id: aranan })).kitap;
    }
    mesgul.current = false;
    if (cevap.hata || !kitap) {
      return setHata((cevap.hata && cevap.hataMesaji) || birHataOlustu);
    }
    const { konuSecili } = cevap;
    const yer = `alinti${id}-${taslakId}-${kitapId}`;
    const taslak = await taslakAc<AlintiMetinleri>(yer, !id && !taslakId);
    const kayitli = {
      soz: metin(cevap.soz),
      baslik: metin(cevap.baslik, baslik),
      sayfa: metin(cevap.sayfa),
      ekbilgi: cevap.kaynak || metin(cevap.ekbilgi),
    };
    taslak.basla(kayitli, soruldu);
    setBaslangic({
      kitap,
      konuSecili: nu(konuSecili?.id) ? (konuSecili ?? undefined) : undefined,
      konuId: metin(cevap.konuId, konuId),
      taslak,
    });
    const { ekBilgi } = await apiGet<ApiCevabi & { ekBilgi?: string | null }>(
      'alintiEkBilgiCek',
      { kitapId: kitap.id },
      undefined,
      true,
    );
    setOncekiEkBilgi(metni(ekBilgi));
  });
  useEffect(() => void yukle(), [yukle]);
  return { hata, baslangic, oncekiEkBilgi, yenidenDene: () => void yukle() };
}
