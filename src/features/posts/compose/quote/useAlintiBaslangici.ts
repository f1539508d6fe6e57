/*
 * Loads what the quote composer starts with: the book, the draft object and, a little later, the
 * extra info text for that book. The first request depends on whether the route names a quote or
 * draft, a topic, or just a book; a second one fetches the book if the first answer lacks it. The
 * stored fields then go into a draft opened under a key made of the route ids, and only after that
 * is baslangic set. Later silent reads through useOneGelince feed newer values into the same
 * draft.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiGetObj } from '../../../../api/useApiGet';
import { metni } from '../../../../base/metni';
import { nu } from '../../../../base/nu';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { basladigiyla } from '../../../../forms/basladigiyla';
import { metniBasla } from '../../../../forms/metniBasla';
import { taslakAc } from '../../../../forms/taslak';
import { konuAlanlari } from '../../../../forms/topic/taslakKonusu';
import { useCeviri } from '../../../../lang/useCeviri';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import type { Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import type { Konu } from '../../../../records/konu';
import { useOneGelince } from '../../../../state/useOneGelince';
import type { AlintiBaslangici, AlintiMetinleri, AlintiParams } from './alintiAlanlari';

type Cevap = ApiCevabi & {
  kitap?: Partial<Kitap> | null;
  kitapid?: Sayi | null;
  konuSecili?: Konu | null;
  /** Where the quote is from; it wins over the extra facts. */
  kaynak?: string | null;
} & Partial<Record<'soz' | 'konuId' | 'sayfa' | 'ekbilgi' | 'baslik', Sayi | null>>;

/**
 * Takes the first value that is neither undefined nor null, so 0 and '' count as given:
 * metin(null, 0) gives '0', and metin(undefined, null) gives ''.
 */
const metin = (...degerler: unknown[]) =>
  String(degerler.find((deger) => deger !== undefined && deger !== null) ?? '');

/** Reads the quote, the draft or the book that the composer begins with. */
export function useAlintiBaslangici({ id, taslakId, kitapId, konuId, baslik }: AlintiParams) {
  const { birHataOlustu } = useCeviri('ortak');
  const apiGet = useApiGetObj();
  const [hata, setHata] = useState<string>();
  const [baslangic, setBaslangic] = useState<AlintiBaslangici>();
  const [oncekiEkBilgi, setOncekiEkBilgi] = useState('');
  // Lock against overlapping loads. It is a ref because a second call must see it at once, without
  // waiting for a render.
  const mesgul = useRef(false);
  const yeniMi = !id && !taslakId;

  /** `sessiz`: the writer has pressed nothing. */
  const alintiyiCek = (sessiz = false) =>
    apiGet<Cevap>({
      url: 'alintiCek',
      data: { id: id || 0, taslakId: taslakId || 0 },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
  const kitabiCek = (kitap: unknown) =>
    apiGet<Cevap>({ url: 'v2/kitaplar/jsonCek', data: { id: kitap || baslangic?.kitap.id || 0 } });
  const ilkCevap = () => {
    if (id || taslakId) return alintiyiCek();
    if (nu(konuId)) return apiGet<Cevap>({ url: 'v2/konular/secili', data: { konuId } });
    return kitabiCek(kitapId);
  };
  // The route fills in only the title and the topic id, and only where the answer has null or
  // nothing; an empty string in the answer is kept.
  const kayitliAlanlar = (cevap: Cevap): AlintiMetinleri => ({
    soz: metin(cevap.soz),
    baslik: metin(cevap.baslik, baslik),
    sayfa: metin(cevap.sayfa),
    ekbilgi: cevap.kaynak || metin(cevap.ekbilgi),
    ...konuAlanlari(cevap.konuSecili, cevap.konuId ?? konuId),
  });
  const yukle = useNonReactiveCallback(async () => {
    if (mesgul.current) return;
    mesgul.current = true;
    setHata(undefined);
    // Taken before the request, so metniBasla learns when the question was asked and not when the
    // answer came.
    const soruldu = Date.now();
    const cevap = await ilkCevap();
    let kitap = cevap.kitap;
    if (!cevap.hata && !kitap) kitap = (await kitabiCek(kitapId || cevap.kitapid)).kitap;
    mesgul.current = false;
    // An answer without an error but still without a book ends here too, with the general error
    // text.
    if (cevap.hata || !kitap) {
      return setHata((cevap.hata && cevap.hataMesaji) || birHataOlustu);
    }
    const yer = `alinti${id}-${taslakId}-${kitapId}`;
    const taslak = await taslakAc<AlintiMetinleri>(yer, yeniMi);
    const kayitli = kayitliAlanlar(cevap);
    if (yeniMi) taslak.basla(basladigiyla(taslak, kayitli));
    else metniBasla(taslak, 'soz', kayitli, soruldu);
    // The form can open from here on; the extra info is asked for afterwards, so writing does not
    // wait for it.
    setBaslangic({ kitap, taslak });
    const { ekBilgi } = await apiGet<ApiCevabi & { ekBilgi?: string | null }>({
      url: 'alintiEkBilgiCek',
      data: { kitapId: kitap.id },
      noMesaj: true,
    });
    setOncekiEkBilgi(metni(ekBilgi));
  });
  useEffect(() => void yukle(), [yukle]);
  // What was not touched here follows what another phone has changed.
  useOneGelince(async () => {
    if (yeniMi || !baslangic) return;
    const soruldu = Date.now();
    const cevap = await alintiyiCek(true);
    // An answer with an empty soz is dropped, so it cannot replace the text in the form.
    if (cevap.soz) metniBasla(baslangic.taslak, 'soz', kayitliAlanlar(cevap), soruldu);
  });
  return { hata, baslangic, oncekiEkBilgi, yenidenDene: () => void yukle() };
}
