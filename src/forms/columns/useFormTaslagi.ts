import { useEffect, useState } from 'react';
import { useUyeId } from '../../state/useUyeBilgileri';
import type { AramaIcerigi } from '../search/AramaItem';
import { type FormTaslagi, formTaslagiAc } from './formTaslagi';
import type { FormV2Props } from './formV2Props';
import type { FormV2Sutun } from './formV2Sutun';

type Dinleyici = (deger: string, secililer?: AramaIcerigi[]) => void;

/** Lays the draft over what the form has loaded. */
const geriGetir =
  (taslak: FormTaslagi, seciliSutunlar: Map<string, string>): FormV2Props['onBilgiCekildi'] =>
  ({ veriler, setVeriler, bilgiler, setBilgiler, setLoaded }) => {
    taslak.basla(veriler);
    const yeniVeriler = { ...veriler };
    const yeniBilgiler = { ...bilgiler };
    for (const [ad, { deger, secili }] of Object.entries(taslak.alanlar())) {
      yeniVeriler[ad] = deger;
      if (!secili) continue;
      // Rows that are folded while the record has nothing in them open by it.
      yeniBilgiler[ad] = deger;
      yeniBilgiler[seciliSutunlar.get(ad) ?? ad] = secili;
    }
    setVeriler(yeniVeriler);
    setBilgiler(yeniBilgiler);
    setLoaded(true);
  };

/** Keeps a half-filled form on the phone: through a closed screen, a new start, a sign-out. */
export function useFormTaslagi(form: string) {
  const anahtar = `${form}-${useUyeId()}`;
  const [acilan, setAcilan] = useState<{ anahtar: string; taslak: FormTaslagi }>();
  const [surum, setSurum] = useState(0);
  const [dinleyiciler] = useState(() => new Map<string, Dinleyici>());
  const [seciliSutunlar] = useState(() => new Map<string, string>());
  useEffect(() => {
    let gectiMi = false;
    void formTaslagiAc(anahtar).then((taslak) => {
      if (gectiMi) return;
      dinleyiciler.clear();
      setAcilan({ anahtar, taslak });
    });
    return () => {
      gectiMi = true;
    };
  }, [anahtar, dinleyiciler]);
  const taslak = acilan?.anahtar === anahtar ? acilan.taslak : undefined;

  /** The same function in every drawing: a new one would draw the row again. */
  const dinleyici = (ad: string) => {
    const eski = dinleyiciler.get(ad);
    if (eski) return eski;
    const yeni: Dinleyici = (deger, secililer) => taslak?.yaz(ad, deger, secililer);
    dinleyiciler.set(ad, yeni);
    return yeni;
  };
  return {
    hazirMi: !!taslak,
    geriGeldiMi: !!taslak?.doluMu && surum === 0,
    /** A new one makes the form anew. */
    surum,
    sil: () => taslak?.sil(),
    temizle: () => {
      taslak?.sil();
      setSurum(surum + 1);
    },
    onBilgiCekildi: taslak && geriGetir(taslak, seciliSutunlar),
    sutunlariIzle: (sutunlar: FormV2Sutun[]) =>
      sutunlar.map((s) => {
        if (!s.sutun || s.hidden) return s;
        if (s.seciliSutun) seciliSutunlar.set(s.sutun, s.seciliSutun);
        return { ...s, onChangeText: dinleyici(s.sutun) };
      }),
  };
}
