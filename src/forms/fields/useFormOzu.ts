/*
 * Keeps a form's values in a ref that also triggers renders, and takes them from typing through
 * checking to sending. Starting values can come at once, from a record fetched later, or from a
 * draft; what was typed is tracked apart, so that late values can be laid under it. Each change of
 * the data is told to onChangeValues and written to the draft once that is open. A submit checks
 * the values, lets one request out at a time, and then calls the result handlers.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { useIstekPost } from '../../api/useIstekPost';
import { emptyObject } from '../../base/emptyObject';
import { getStateRef } from '../../base/getStateRef';
import { gidenIslem, gidenlerBitince } from '../../base/gidenIslem';
import { useLog } from '../../base/log/useLog';
import { metni } from '../../base/metni';
import { objectEsitMi } from '../../base/objectEsitMi';
import { focusHooksInput } from '../../base/odak';
import { useIsMounted } from '../../base/useIsMounted';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useStateRef } from '../../base/useStateRef';
import { useCeviri } from '../../lang/useCeviri';
import { useMesaj } from '../../state/message/useMesaj';
import { useOneGelince } from '../../state/useOneGelince';
import { type Taslak, taslakAc } from '../taslak';
import type { FormCevabi, FormConfig, FormDegeri, FormDegerleri } from './formConfig';
import {
  degeriIsle,
  degerleriYap,
  gonderilecekler,
  ilkHata,
  yazdirilabilenler,
} from './formDegerleri';

const sabitRef = <T>(current: T): RefObject<T> => ({ current });

/** Holds, checks and sends the values of a form. The names of its fields stay the same for its life. */
export function useFormOzu(formConfig: FormConfig) {
  const { sutunlar, initialValues, initialValuesAsync, sayfa = '', queryData } = formConfig;
  const ortak = useCeviri('ortak');
  const { mesajBilgi, mesajHata } = useMesaj();
  const istekPost = useIstekPost();
  const log = useLog('useFormOzu', formConfig.debug ?? false);
  const [dataRef, setData, dataDegisim] = useStateRef(degerleriYap(sutunlar, initialValues), false);
  const [renderKeySayi, setRenderKeySayi] = useState(0);
  const [submiting, setSubmiting] = useState(false);
  const [taslak, setTaslak] = useState<Taslak<FormDegerleri>>();
  const [initialDataAsyncLoading, setInitialDataAsyncLoading] = useState(
    !!initialValuesAsync || !!formConfig.taslak,
  );
  // Tells the two kinds of form apart: with values fetched later it edits a record and its draft
  // holds only the changes; without them it makes something new and its draft holds the texts
  // themselves.
  const duzenlemeMi = !!initialValuesAsync;
  // A ref and not state, because a second submit can come before the next render and must already
  // see it.
  const gidiyorMu = useRef(false);
  const acikMi = useIsMounted();
  // The values set by the reader, by column name. They win over a record that comes later, and
  // decide whether the form counts as changed.
  const [dokunulanlar, setDokunulanlar, dokunma] = useStateRef<FormDegerleri>({}, false);

  const setSutunValue = useNonReactiveCallback((ad: string, deger: FormDegeri) => {
    if (dataRef.current[ad] === deger) return;
    const islenen = degeriIsle(sutunlar[ad], deger);
    setDokunulanlar({ ...dokunulanlar.current, [ad]: islenen });
    setData({ ...dataRef.current, [ad]: islenen });
  });
  const getData = useNonReactiveCallback(() => dataRef.current);
  const getSutunValue = useNonReactiveCallback((ad: string) => dataRef.current[ad]);

  // Made once, so a row gets the same function at every render.
  const [setSutuns] = useState(() =>
    sabitRef(
      Object.fromEntries(
        Object.keys(sutunlar).map((ad) => [ad, (deger: FormDegeri) => setSutunValue(ad, deger)]),
      ),
    ),
  );
  const [refs] = useState(() =>
    sabitRef(Object.fromEntries(Object.keys(sutunlar).map((ad) => [ad, sabitRef<unknown>(null)]))),
  );

  // Rows are keyed by the counter, so raising it mounts them anew and inputs that are handed an
  // initialValue start from the new one.
  const hepsiniKoy = (degerler: FormDegerleri) => {
    setData(degerler);
    setRenderKeySayi((onceki) => onceki + 1);
  };
  // Here a missing column becomes empty, or "0" for a number, and does not fall back on its own
  // initialValue.
  const changeInitialValues = useNonReactiveCallback((degerler: FormDegerleri) =>
    hepsiniKoy(degerleriYap(sutunlar, degerler, false)),
  );

  /** Lays what was typed here over the record. */
  const kayitGeldi = (degerler: FormDegerleri) => {
    // The order of the spreads decides: a record with adi "Eski" and not "Eski not", under a typed
    // adi "Yeni", gives "Yeni" and "Eski not".
    const hepsi = { ...degerleriYap(sutunlar, degerler), ...dokunulanlar.current };
    // When nothing differs the rows are not mounted anew, so a refresh does not disturb someone
    // who is typing.
    if (!objectEsitMi(hepsi, dataRef.current)) hepsiniKoy(hepsi);
  };
  const sonradanGelenler = useNonReactiveCallback(async () => {
    if (!initialDataAsyncLoading) return;
    try {
      const acilan =
        formConfig.taslak && (await taslakAc<FormDegerleri>(formConfig.taslak.yer, !duzenlemeMi));
      // Left while it was being saved and opened again, the form begins with what was saved.
      const surenler = duzenlemeMi && gidenlerBitince(sayfa);
      if (surenler) await surenler;
      const kalan = acilan?.oku().yazilan;
      const degerler = duzenlemeMi ? await initialValuesAsync() : kalan;
      // What was typed over a record that did not come waits for it.
      if (duzenlemeMi && !degerler) return;
      // Set only now, as nothing is written to the draft while this is empty; a record that failed
      // to come therefore leaves the kept changes as they were.
      setTaslak(acilan);
      // What was typed since opening goes over what the draft kept. This has to come before the
      // next step, which lays these values over the record.
      if (duzenlemeMi) setDokunulanlar({ ...kalan, ...dokunulanlar.current });
      if (degerler && !emptyObject(degerler)) kayitGeldi(degerler);
    } finally {
      // Runs after a failure or an early return too, so the form does not stay covered by its
      // loading layer.
      setInitialDataAsyncLoading(false);
    }
  });
  useEffect(() => void sonradanGelenler(), [sonradanGelenler]);
  // Another phone may have changed it.
  useOneGelince(async () => {
    if (initialDataAsyncLoading || gidiyorMu.current) return;
    const degerler = await initialValuesAsync?.(true);
    // Asked again after the wait: a submit may have begun meanwhile, and the values on their way
    // out must not be replaced.
    if (degerler && !gidiyorMu.current) kayitGeldi(degerler);
  });

  const bildir = useNonReactiveCallback(() => formConfig.onChangeValues?.(dataRef.current));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is told once
  useEffect(() => bildir(), [bildir, dataDegisim]);
  const taslagaYaz = useNonReactiveCallback(() => {
    const alanlar = formConfig.taslak?.alanlar ?? [];
    const yazilan = duzenlemeMi ? dokunulanlar.current : dataRef.current;
    // For a record only touched columns pass, so the draft never takes over fields that the reader
    // left alone.
    const yazilanlar = alanlar.filter((ad) => ad in yazilan);
    taslak?.yaz(Object.fromEntries(yazilanlar.map((ad) => [ad, metni(yazilan[ad])])));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is kept
  useEffect(() => taslagaYaz(), [taslagaYaz, taslak, dataDegisim]);
  const bosaldi = useNonReactiveCallback((kalan: FormDegerleri) => {
    // Another view has sent what stands here too, but for what was typed meanwhile.
    if (!gidiyorMu.current) hepsiniKoy(degerleriYap(sutunlar, { ...initialValues, ...kalan }));
  });
  // In a new form only a change of surum empties the fields; typing in another form on the same
  // draft leaves this one as it is.
  useEffect(() => {
    if (!duzenlemeMi) {
      return taslak?.dinle((yeni, eski) => yeni.surum !== eski.surum && bosaldi(yeni.yazilan));
    }
    // Changes of a record outlive the app, not a form that was left.
    return () => taslak?.vazgec();
  }, [taslak, duzenlemeMi, bosaldi]);

  const submit = useNonReactiveCallback(async () => {
    if (gidiyorMu.current) return void mesajHata(ortak.lutfenBekleyiniz);
    const hata = ilkHata(formConfig, dataRef.current, ortak);
    if (hata) {
      mesajHata(hata.mesaj);
      return void focusHooksInput(refs.current[hata.ad]);
    }
    log('submit', sayfa, yazdirilabilenler(sutunlar, dataRef.current));
    // Raised before the first await, so no second call can slip in between the check above and the
    // request.
    gidiyorMu.current = true;
    setSubmiting(true);
    const veri = gonderilecekler(sutunlar, dataRef.current);
    // It shows the reply's own texts.
    const istek = (): Promise<FormCevabi> =>
      gidenIslem(sayfa, true, () => istekPost(sayfa, veri, { params: queryData }));
    const cevap = await (taslak ? taslak.gonder(istek) : istek());
    // Lowered before the handlers run, so that one of them may submit again.
    gidiyorMu.current = false;
    setSubmiting(false);
    // Without a reply neither handler is called, and the typed values stay.
    if (!cevap) return void mesajHata(ortak.lutfenBekleyiniz);
    if (cevap.hata || cevap.hataTuru) {
      formConfig.onSubmitBasarisiz?.(cevap, acikMi.current);
    } else {
      // After success nothing counts as typed any more, so degistiMi turns false; the values
      // themselves remain in the form.
      setDokunulanlar({});
      formConfig.onSubmitBasarili?.(cevap, acikMi.current);
      mesajBilgi(formConfig.onSubmitBasariliMesaj);
    }
    formConfig.onSubmitSonuclandi?.(cevap, acikMi.current);
    return cevap;
  });

  return {
    submit,
    submiting,
    disabled: submiting,
    /** Whether there is anything here that the service hasn't got. */
    degistiMi: !emptyObject(getStateRef(dokunulanlar, dokunma)),
    getData,
    dataRef,
    dataDegisim,
    setSutunValue,
    getSutunValue,
    setSutuns,
    refs,
    changeInitialValues,
    /** Raised when all values were replaced: rows keyed by it start anew. */
    renderKeySayi,
    initialDataAsyncLoading,
    taslak,
  };
}

export type FormReturn = ReturnType<typeof useFormOzu>;
