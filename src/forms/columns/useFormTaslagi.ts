import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { metni } from '../../base/metni';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { ayniIdlerMi } from '../content/ayniIdlerMi';
import type { AramaIcerigi } from '../search/AramaItem';
import { useTaslak } from '../useTaslak';
import type { FormV2Props } from './formV2Props';
import type { FormV2Sutun } from './formV2Sutun';

/** One column; a picker's also holds what its chips show. */
type Alan = { deger: string; secili?: AramaIcerigi[] };
const dinleyicisiz = () => () => {};
type Dinleyici = (deger: string, secililer?: AramaIcerigi[]) => void;

const cipi = ({ id, adi, baslik, resim }: AramaIcerigi): AramaIcerigi => ({
  id,
  adi,
  baslik,
  resim,
});

/**
 * Keeps a half-filled form on the phone: through a closed screen, a new start, a sign-out. `yeniMi`: each sending makes
 * something new. `soruldu`: when its owner asked for the record, if that was after the form had opened.
 */
export function useFormTaslagi(form: string, yeniMi = false, soruldu = 0) {
  const taslak = useTaslak<Record<string, Alan>>(form, yeniMi);
  const [acildi] = useState(Date.now);
  const [surum, setSurum] = useState(0);
  const [dinleyiciler] = useState(() => new Map<string, Dinleyici>());
  const [kendiDinleyicileri] = useState(() => new Map<string, FormV2Sutun['onChangeText']>());
  const [seciliSutunlar] = useState(() => new Map<string, string>());
  const gonderiyorMu = useRef(false);
  const [geriGelen, setGeriGelen] = useState<typeof taslak>();
  useEffect(() => {
    const { degistiMi, giden } = taslak?.oku() ?? {};
    if (degistiMi && !giden) setGeriGelen(taslak);
    return taslak?.dinle((yeni, eski) => {
      // The view that has sent it goes on with what it shows.
      if (yeni.surum === eski.surum || gonderiyorMu.current) return;
      setGeriGelen(undefined);
      setSurum(yeni.surum);
    });
  }, [taslak]);

  const cevapsizMi = useSyncExternalStore(taslak?.dinle ?? dinleyicisiz, () => {
    const { giden, gidenIzler } = taslak?.oku() ?? {};
    return yeniMi && !giden && !!gidenIzler;
  });

  /** Lays the draft over what the form has loaded. */
  const onBilgiCekildi = useNonReactiveCallback<NonNullable<FormV2Props['onBilgiCekildi']>>(
    ({ veriler, setVeriler, bilgiler, setBilgiler, setLoaded, soruldu: formSordu }) => {
      const onceki = taslak?.oku().kayitli ?? {};
      const kayitli = Object.entries(veriler).map(([ad, deger]) => {
        const alan = { deger: String(deger ?? '') };
        // Its picker has told what it begins with, and doesn't tell it again.
        const bilinen = onceki[ad]?.secili && ayniIdlerMi(metni(onceki[ad].deger), alan.deger);
        return [ad, bilinen ? onceki[ad] : alan];
      });
      taslak?.basla(Object.fromEntries(kayitli), soruldu || formSordu || acildi);
      const yeniVeriler = { ...veriler };
      const yeniBilgiler = { ...bilgiler };
      for (const [ad, alan] of Object.entries(taslak?.oku().degerler ?? {})) {
        const deger = metni(alan?.deger);
        if (deger === String(veriler[ad] ?? '')) continue;
        yeniVeriler[ad] = deger;
        if (!Array.isArray(alan?.secili)) continue;
        // Rows that are folded while the record has nothing in them open by it.
        yeniBilgiler[ad] = deger;
        yeniBilgiler[seciliSutunlar.get(ad) ?? ad] = alan.secili;
      }
      setVeriler(yeniVeriler);
      setBilgiler(yeniBilgiler);
      setLoaded(true);
    },
  );
  const yaz = useNonReactiveCallback((ad: string, deger: string, secililer?: AramaIcerigi[]) => {
    if (!taslak) return;
    const { kayitli, yazilan } = taslak.oku();
    const alan = secililer ? { deger, secili: secililer.map(cipi) } : { deger };
    // A picker tells its ids when it is drawn, in an order of its own.
    const ilkMi = !!secililer && !kayitli[ad]?.secili && !yazilan[ad];
    if (ilkMi) taslak.basla({ [ad]: alan });
    else taslak.yaz({ [ad]: alan });
  });
  /** The same function in every drawing: a new one would draw the row again. */
  const dinleyici = (ad: string) => {
    const yeni: Dinleyici =
      dinleyiciler.get(ad) ??
      ((...degerler) => {
        kendiDinleyicileri.get(ad)?.(...degerler);
        yaz(ad, ...degerler);
      });
    dinleyiciler.set(ad, yeni);
    return yeni;
  };
  return {
    hazirMi: !!taslak,
    geriGeldiMi: !!taslak && geriGelen === taslak,
    /** What is new here has left, and nobody has answered: the service may have it. */
    cevapsizMi,
    /** A new one makes the form anew. */
    surum,
    temizle: () => taslak?.vazgec(),
    onBilgiCekildi,
    gonder: useNonReactiveCallback<NonNullable<FormV2Props['gonder']>>(async (istek) => {
      gonderiyorMu.current = true;
      const cevap = await taslak?.gonder(istek);
      gonderiyorMu.current = false;
      return cevap;
    }),
    sutunlariIzle: (sutunlar: FormV2Sutun[]) =>
      sutunlar.map((s) => {
        // No password is kept.
        if (!s.sutun || s.hidden || s.secureTextEntry) return s;
        if (s.seciliSutun) seciliSutunlar.set(s.sutun, s.seciliSutun);
        kendiDinleyicileri.set(s.sutun, s.onChangeText);
        return { ...s, onChangeText: dinleyici(s.sutun) };
      }),
  };
}
