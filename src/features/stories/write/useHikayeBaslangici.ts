/*
 * Loads the form of a story and keeps it in a `taslak` that outlasts single requests. A loading
 * asks the service, opens the `taslak`, and hands it the converted answer through `metniBasla`.
 * Later quiet requests feed that same `taslak` and set no state, so the form keeps its `key`.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { metniBasla } from '../../../forms/metniBasla';
import type { AramaIcerigi } from '../../../forms/search/AramaItem';
import { type Taslak, taslakAc } from '../../../forms/taslak';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useOneGelince } from '../../../state/useOneGelince';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { hikayeDegistiMi } from './hikayeEksigi';
import type { HikayeAlanlari, HikayeTaslagi } from './hikayeTaslagi';

export type HikayeSecenegi = {
  id?: Sayi;
  label?: string;
  baslik?: string;
  adi?: string;
  /** Explains terms of rights. */
  aciklama?: string;
};

type Cevap = ApiCevabi & {
  seciliKonular?: AramaIcerigi[] | null;
  kategoriler?: HikayeSecenegi[] | null;
  telifler?: HikayeSecenegi[] | null;
  hedefKitleler?: HikayeSecenegi[] | null;
  diller?: HikayeSecenegi[] | null;
} & { [Alan in keyof HikayeAlanlari]?: Sayi | null };

/**
 * Ids may come as numbers or null, while the form holds text, so each goes through `metni`. The
 * adult mark becomes strictly 0 or 1.
 */
const kayitliAlanlar = (cevap: Cevap): HikayeTaslagi => ({
  baslik: metni(cevap.baslik),
  aciklama: metni(cevap.aciklama),
  konularId: metni(cevap.konularId),
  kategoriId: metni(cevap.kategoriId),
  telifId: metni(cevap.telifId),
  hedefKitleId: metni(cevap.hedefKitleId),
  dilId: metni(cevap.dilId),
  yetiskinIcerikMi: nu(cevap.yetiskinIcerikMi) ? 1 : 0,
  konular: doluOgeler(cevap.seciliKonular),
});

const baslangicYap = (cevap: Cevap, taslak: Taslak<HikayeTaslagi>) => ({
  /** Tells one loading from the next. */
  key: Date.now(),
  taslak,
  kategoriler: doluOgeler(cevap.kategoriler),
  telifler: doluOgeler(cevap.telifler),
  hedefKitleler: doluOgeler(cevap.hedefKitleler),
  diller: doluOgeler(cevap.diller),
});
export type HikayeBaslangici = ReturnType<typeof baslangicYap>;

/** What the form of a story starts from. */
export function useHikayeBaslangici(id: string) {
  const uyeId = useUyeId();
  const apiGet = useApiV2Get();
  const mesgul = useRef(false);
  const [durum, setDurum] = useState<{ hataMesaji?: string; baslangic?: HikayeBaslangici }>({});
  const yukle = useNonReactiveCallback(async () => {
    if (mesgul.current) return;
    mesgul.current = true;
    // Clears an earlier error but keeps a form that is already there, so it stays while loading
    // again.
    setDurum(({ baslangic }) => ({ baslangic }));
    // Taken before the request leaves: `metniBasla` gets the time of asking, however long the
    // answer takes.
    const soruldu = Date.now();
    const cevap = await apiGet<Cevap>({ url: 'hikayeler/ekleOncesi', data: { id } });
    // The id is part of the name: "12" gives `hikaye12`, while a new story has the bare `hikaye`
    // and passes true.
    const taslak = await taslakAc<HikayeTaslagi>(`hikaye${id}`, !id);
    if (!cevap.hata) metniBasla(taslak, 'aciklama', kayitliAlanlar(cevap), soruldu);
    // Read after `metniBasla`, so the comparison sees its result. Just title, description and
    // topics count here: a difference in language alone still ends in `vazgec`.
    const { degerler, kayitli } = taslak.oku();
    // Nobody was asked about the rest when the form was left.
    if (!cevap.hata && !hikayeDegistiMi(degerler, kayitli)) taslak.vazgec();
    mesgul.current = false;
    // The error text is shown only when no form has been loaded before.
    setDurum(({ baslangic }) => {
      if (!cevap.hata) return { baslangic: baslangicYap(cevap, taslak) };
      // What stands in the form stays.
      return baslangic ? { baslangic } : { hataMesaji: metni(cevap.hataMesaji) };
    });
  });
  // Fields that were not touched follow what another phone has changed.
  useOneGelince(async () => {
    // A new story has nothing at the service to follow, and before the first loading there is no
    // `taslak` to fill.
    const { taslak } = durum.baslangic ?? {};
    if (!id || !taslak) return;
    const soruldu = Date.now();
    const cevap = await apiGet<Cevap>({
      url: 'hikayeler/ekleOncesi',
      data: { id },
      noMesaj: true,
      noGirisPopup: true,
    });
    // An answer without a title leaves the form as it is.
    if (cevap.baslik) metniBasla(taslak, 'aciklama', kayitliAlanlar(cevap), soruldu);
  });
  // Turns false once a start exists. After a failed first loading it stays true, which by itself
  // does not run the effect again; the returned `yukle` serves for another try.
  const yuklensinMi = !!nu(uyeId) && !durum.baslangic;
  useEffect(() => {
    if (yuklensinMi) void yukle();
  }, [yuklensinMi, yukle]);
  return { ...durum, yukle: () => void yukle() };
}
