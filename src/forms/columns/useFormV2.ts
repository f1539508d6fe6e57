/*
 * Keeps the state of a column form and runs its life: basla loads the record and fills the values,
 * degisti takes changes from the rows, kaydet checks and sends. The columns are computed anew in
 * each drawing from the values and the record, so a change can alter which columns there are.
 * Callbacks read the current values from refs, while drawing uses veriler and bilgiler. The maps
 * of field refs and field errors are changed in place and cause no drawing.
 */
import { type RefObject, useRef, useState } from 'react';
import { useApiGetObj } from '../../api/useApiGet';
import { useApiPost } from '../../api/useApiPost';
import { useDeepEffect } from '../../base/etkiler';
import { getStateRef } from '../../base/getStateRef';
import { gidenIslem, gidenlerBitince } from '../../base/gidenIslem';
import { focusHooksInput } from '../../base/odak';
import { useIsMounted } from '../../base/useIsMounted';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useStateRef } from '../../base/useStateRef';
import { useCeviri } from '../../lang/useCeviri';
import { useMesajHata } from '../../state/message/useMesaj';
import { useOneGelince } from '../../state/useOneGelince';
import type { FormCevabi } from '../fields/formConfig';
import type { AramaIcerigi } from '../search/AramaItem';
import { useGosterilenDeger } from '../useGosterilenDeger';
import type { FormV2Props } from './formV2Props';
import type { FormV2Sutun, Veriler } from './formV2Sutun';
import { bilgilerdenVeriler, ilkSorun, sutunHatasi, tamVeriler } from './formV2Verileri';

type Hata = { metin: string; yenidenDene?: () => void };

const bosKayit: Veriler = {};
/**
 * The mark belongs to no column, so filling the form keeps it. By it kaydet tells form values from
 * anything else it may be called with, such as a press event.
 */
const ilkVeriler: Veriler = { verilerimBen: 1 };
const islevsiz = () => {};

/** What the columns start with: their own defaults, then what the record says. */
function doldur(sutunlar: FormV2Props['sutunlar'], eski: Veriler, bilgiler: Veriler) {
  // The first call comes before the state exists, so the columns get a setter that does nothing.
  const liste = sutunlar({ veriler: eski, bilgiler, setVeriler: islevsiz });
  const metin = sutunHatasi(liste);
  return {
    veriler: bilgilerdenVeriler(liste, bilgiler, eski),
    hata: metin === undefined ? undefined : { metin },
  };
}

const formVerisiMi = (deger: unknown): deger is Veriler =>
  typeof deger === 'object' && !!deger && 'verilerimBen' in deger;

/** Loads, holds, checks and sends the values of a form made of columns. */
export function useFormV2(props: FormV2Props) {
  const { bilgiUrl, bilgiData, defaultBilgiler = bosKayit, submitUrl = '' } = props;
  const ortak = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const apiGet = useApiGetObj();
  const apiPost = useApiPost();
  const [ilk] = useState(() => doldur(props.sutunlar, ilkVeriler, defaultBilgiler));
  const [verilerRef, setVeriler, verilerDegisim] = useStateRef(ilk.veriler, false);
  const [bilgilerRef, setBilgiler, bilgilerDegisim] = useStateRef(defaultBilgiler, false);
  const [hata, setHata] = useState<Hata | undefined>(ilk.hata);
  // Ready at once just when there is neither a record to fetch nor a listener that has to call
  // setLoaded.
  const [loaded, setLoaded] = useState(!bilgiUrl && !props.onBilgiCekildi);
  const [formDisabled, setFormDisabled] = useGosterilenDeger(props.disabled ?? false);
  const [loading, setLoadingHam] = useState(false);
  // A ref changes at once, while `loading` waits for the next drawing; a second press in between
  // is refused by this one.
  const mesgulMu = useRef(false);
  const acikMi = useIsMounted();
  const baslangicNo = useRef(0);
  const [alanlar] = useState(() => new Map<string, RefObject<unknown>>());
  const [hatalar] = useState(() => new Map<string, string>());

  const veriler = getStateRef(verilerRef, verilerDegisim) ?? ilkVeriler;
  const bilgiler = getStateRef(bilgilerRef, bilgilerDegisim) ?? bosKayit;
  const sutunlar = props.sutunlar({ veriler, bilgiler, setVeriler });

  const kayitlar = () => ({
    veriler: verilerRef.current,
    setVeriler,
    bilgiler: bilgilerRef.current,
    setBilgiler,
  });
  const hataAyarla = (metin: string, _ayrinti?: unknown) => setHata({ metin });
  const haberVer = (soruldu?: number) =>
    props.onBilgiCekildi?.({
      ...kayitlar(),
      soruldu,
      formDisabled,
      setFormDisabled,
      setLoaded,
      hataAyarla,
    });

  /** `sessiz`: what stands in the form stays until its record has come anew. */
  const basla = useNonReactiveCallback(async (sessiz = false) => {
    // Each start takes a number. If start 2 begins while start 1 waits for its reply, the counter
    // stands at 2 and the reply of 1 is dropped.
    baslangicNo.current++;
    const no = baslangicNo.current;
    // Values of columns are thrown away and filled again from defaults and the record; those
    // without a column, the mark among them, are carried over. What was typed comes back only if
    // onBilgiCekildi lays it over.
    const uygula = (gelen: Veriler) => {
      const adlar = new Set(sutunlar.map(({ sutun }) => sutun));
      const sutunsuzlar = Object.entries(verilerRef.current).filter(([ad]) => !adlar.has(ad));
      const yeni = doldur(props.sutunlar, Object.fromEntries(sutunsuzlar), gelen);
      setVeriler(yeni.veriler);
      setBilgiler(gelen);
      setHata(yeni.hata);
    };
    if (!bilgiUrl) {
      // The first drawing has them already, and its rows may have changed them since.
      if (no > 1) uygula(defaultBilgiler);
      return haberVer();
    }
    if (!sessiz) {
      setLoaded(false);
      setHata(undefined);
    }
    // Left while it was being saved and opened again, the form begins with what was saved.
    const surenler = gidenlerBitince(submitUrl);
    if (surenler) await surenler;
    const soruldu = Date.now();
    const cevap = await apiGet({
      url: bilgiUrl,
      data: bilgiData,
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    // A quiet reload that fails leaves the form as it stands.
    if (no !== baslangicNo.current || (sessiz && cevap.hata)) return;
    if (cevap.hata) {
      return setHata({ metin: 'Bilgi çekilirken hata oluştu.', yenidenDene: () => void basla() });
    }
    // The order matters: haberVer passes on the values that uygula has just set, and the rows
    // appear after the listener has had its say.
    uygula(cevap);
    haberVer(soruldu);
    setLoaded(true);
  });
  useDeepEffect(() => void basla(), [bilgiUrl, bilgiData, defaultBilgiler]);
  // Another phone may have changed it. Only a form that keeps what was typed can lay it over the record again.
  useOneGelince(() => bilgiUrl && loaded && props.onBilgiCekildi && basla(true));

  const odakla = (sutun: FormV2Sutun | undefined) => {
    const ref = sutun?.inputRef ?? alanlar.get(sutun?.sutun ?? '');
    // The ref may be empty, or hold something without a focus method; the answer lets focusIndex
    // try the next row.
    const varMi = !!(ref?.current as { focus?: unknown } | null | undefined)?.focus;
    if (varMi) focusHooksInput(ref);
    return varMi;
  };
  // Tries the row and, unless sadeceBu, the one after it, but no further.
  const focusIndex = (sira: number, sadeceBu = false) =>
    odakla(sutunlar[sira]) || sadeceBu || odakla(sutunlar[sira + 1]);
  const focusSutun = (ad: string) => void odakla(sutunlar.findLast(({ sutun }) => sutun === ad));

  // Changes both together. As butonRender gets this setter too, a form set to loading from there
  // refuses to send as well.
  const setLoading = useNonReactiveCallback((yeni: boolean) => {
    mesgulMu.current = yeni;
    setLoadingHam(yeni);
  });
  // Goes from the cheapest refusal to the sending: busy, a column's problem, a field's own error,
  // the screen's check. True comes back just for a reply without an error.
  const kaydet = useNonReactiveCallback(async (verilen?: unknown): Promise<boolean> => {
    if (mesgulMu.current) {
      mesajHata(ortak.lutfenBekleyiniz);
      return false;
    }
    // Completed first, so that the checks see exactly what is sent, defaults of untouched columns
    // included.
    const gidecek = tamVeriler(sutunlar, formVerisiMi(verilen) ? verilen : verilerRef.current);
    const sorun = ilkSorun(sutunlar, gidecek, ortak);
    if (sorun) {
      mesajHata(sorun.mesaj);
      focusIndex(sorun.sira, sorun.sadeceBu);
      return false;
    }
    // The data still hold what stood there before.
    const alanHatasi = [...hatalar.values()].find(Boolean);
    if (alanHatasi) {
      mesajHata(alanHatasi);
      return false;
    }
    if (props.ekKontrolHataVarMi?.({ veriler: gidecek, bilgiler, focusSutun })) return false;
    setLoading(true);
    // It tells the reader what the reply says.
    const istek = (): Promise<FormCevabi> =>
      gidenIslem(submitUrl, true, () => apiPost(submitUrl, gidecek));
    const sonuclar = await (props.gonder ? props.gonder(istek) : istek());
    // No reply means that `gonder` didn't send, so neither listener is called and the form is free
    // again.
    if (!sonuclar) {
      setLoading(false);
      mesajHata(ortak.lutfenBekleyiniz);
      return false;
    }
    const bitti = sonuclar.hata ? props.onSubmitHata : props.onSubmitBasarili;
    // `veriler` must come after the spread, to replace the current values with those that were
    // sent.
    bitti?.({
      ...kayitlar(),
      veriler: gidecek,
      sonuclar,
      focusSutun,
      formAcikMi: acikMi.current,
    });
    // Released after the listener: a kaydet called directly inside it is still refused.
    setLoading(false);
    return !sonuclar.hata;
  });

  const degisti = useNonReactiveCallback(
    (sutun: FormV2Sutun, deger: string, secililer?: AramaIcerigi[]) => {
      // Comes before the comparison, so the column hears repeated values too, and a column without
      // a name can still listen.
      sutun.onChangeText?.(deger, secililer);
      if (!sutun.sutun || verilerRef.current[sutun.sutun] === deger) return;
      // Built on the ref, since the values of the last drawing may be older.
      setVeriler({ ...verilerRef.current, [sutun.sutun]: deger });
    },
  );
  const enter = useNonReactiveCallback((sira: number) => {
    // With three rows, row 2 sends. Row 0 leads to row 1, or to row 2 if row 1 has no field to
    // focus.
    if (sira === sutunlar.length - 1) void kaydet();
    else focusIndex(sira + 1);
  });
  /** Where the text field of a column is to be found. */
  const alanRefi = useNonReactiveCallback((ad: string) => {
    // One ref per name for the life of the form: the field fills it, and odakla finds it here.
    const ref = alanlar.get(ad) ?? { current: null };
    alanlar.set(ad, ref);
    return ref;
  });

  const alanHatasi = useNonReactiveCallback((ad: string, mesaj: string) => {
    // An empty message clears the earlier one, because kaydet looks for the first that isn't
    // empty.
    hatalar.set(ad, mesaj);
  });

  return {
    sutunlar,
    veriler,
    setVeriler,
    bilgiler,
    setBilgiler,
    formDisabled,
    setFormDisabled,
    loading,
    setLoading,
    loaded,
    hata,
    kaydet,
    degisti,
    enter,
    alanRefi,
    alanHatasi,
  };
}
