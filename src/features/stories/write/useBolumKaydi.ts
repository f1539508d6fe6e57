import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useSayfaOnFocus } from '../../../links/page/useSayfaOnFocus';
import { useAppFocus } from '../../../state/useAppFocus';
import { useOneGelince } from '../../../state/useOneGelince';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { acikBolumKaydi, type BolumCevabi, bolumKaydiYap } from './bolumKaydi';
import { ayniMetinlerMi, type BolumMetinleri, kalanAnahtari } from './bolumMetinleri';
import { type BolumBaslangici, gelenBolum, useBolumCek } from './useBolumBaslangici';

/** The chapter in the editor. A draft saves itself, also when its page has gone. */
export function useBolumKaydi(hikayeId: string, ilk: BolumBaslangici) {
  const uyeId = useUyeId();
  const apiPost = useApiV2Post();
  const cek = useBolumCek(hikayeId);
  const degisimYayinla = useSetDataDegisim();
  const onPlanda = useAppFocus();
  const [kayit] = useState(
    () =>
      acikBolumKaydi(hikayeId, ilk.id) ??
      bolumKaydiYap({
        hikayeId,
        anahtar: (id) => kalanAnahtari(uyeId, hikayeId, id),
        ilk,
        gonder: async (data, sessiz) => {
          const cevap = await apiPost<BolumCevabi>({
            url: 'hikayeler/bolumler/ekle',
            data,
            noMesaj: sessiz,
            noGirisPopup: sessiz,
          });
          if (cevap.hikayemItem) degisimYayinla('benimHikayem', cevap.hikayemItem);
          return cevap;
        },
        oku: async (id, sessiz = true) => {
          const cevap = await cek(id, sessiz);
          if (!cevap.hata) return gelenBolum(cevap);
          return { red: cevap.cevapsiz ? '' : metni(cevap.hataMesaji) };
        },
      }),
  );
  const durum = useSyncExternalStore(kayit.gorunen.subscribe, kayit.gorunen.get);
  const { yayindaMi: ilkYayindaMi } = ilk;
  useEffect(() => {
    const birak = kayit.ac(ilkYayindaMi);
    // Words that had waited on the phone.
    void kayit.kaydet();
    return birak;
  }, [kayit, ilkYayindaMi]);
  useEffect(() => {
    if (onPlanda) return;
    // A phone may end an app that is out of sight.
    kayit.sakla();
    void kayit.kaydet();
  }, [onPlanda, kayit]);

  // What the fields begin with: anew when another editor, or another phone, has changed the words.
  const [alanlar, setAlanlar] = useState(() => ({
    key: 0,
    surum: durum.surum,
    ...kayit.get().metinler,
  }));
  const gosterilen = useRef<BolumMetinleri>(alanlar);
  const yaz = useNonReactiveCallback((yeni: Partial<BolumMetinleri>) => {
    // The last letter typed into fields that give way to others would take back what these show.
    if (alanlar.surum !== kayit.get().surum) return;
    kayit.yaz(yeni);
    gosterilen.current = kayit.get().metinler;
  });
  const alanlariYenile = useNonReactiveCallback(() => {
    const { metinler, surum } = kayit.get();
    if (surum === alanlar.surum && ayniMetinlerMi(metinler, gosterilen.current)) return;
    gosterilen.current = metinler;
    setAlanlar(({ key }) => ({ key: key + 1, surum, ...metinler }));
  });
  useSayfaOnFocus(() => void alanlariYenile());
  useEffectOnlyUpdate(() => void alanlariYenile(), [durum.surum]);
  useOneGelince(async () => {
    await kayit.tazele();
    void kayit.kaydet();
  });
  return { durum, kayit, alanlar, yaz };
}
