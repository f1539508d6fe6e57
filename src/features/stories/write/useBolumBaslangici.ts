/*
 * Loads what a chapter's editor starts from, and gives `useBolumKaydi` the same request for its
 * later readings. Once a member is known, the request waits its turn in the story's queue, then
 * the phone's kept words are read and merged with the answer. The state is empty while loading,
 * and afterwards holds either an error text or a start.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { dbGetItem } from '../../../base/db';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Isaret } from '../../../records/degerler';
import type { HikayeBolumOzet, HikayemItem } from '../../../records/hikaye';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { bolumSirasi, type GelenBolum } from './bolumKaydi';
import { acilisMetinleri, type KalanBolum, kalanAnahtari } from './bolumMetinleri';

type Cevap = ApiCevabi & {
  baslik?: string | null;
  metin_html?: string | null;
  hikayemItem?: HikayemItem | null;
  bolumItem?: HikayeBolumOzet | null;
  isYayinda?: Isaret | null;
};

export const gelenBolum = (cevap: Cevap): GelenBolum => ({
  kayitli: { baslik: metni(cevap.baslik), metinHtml: metni(cevap.metin_html) },
  yayindaMi: !!nu(cevap.isYayinda),
  hikaye: cevap.hikayemItem ?? undefined,
});

/** Asks for a chapter as the service has it; `sessiz`: the writer has pressed nothing. */
export function useBolumCek(hikayeId: string) {
  const apiGet = useApiV2Get();
  return useNonReactiveCallback((id: string, sessiz = false) =>
    apiGet<Cevap>({
      url: 'hikayeler/bolumler/ekleOncesi',
      data: { id, hikayeId },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    }),
  );
}

/** What the editor of a chapter starts from: the service's texts with the words that still wait on the phone. */
export function useBolumBaslangici({ id, hikayeId }: { id: string; hikayeId: string }) {
  const uyeId = useUyeId();
  const cek = useBolumCek(hikayeId);
  // A ref changes at once, without waiting for a render, so a second call during a loading is
  // dropped.
  const mesgul = useRef(false);
  const [durum, setDurum] = useState<{
    hataMesaji?: string;
    baslangic?: Awaited<ReturnType<typeof oku>>;
  }>({});

  // The phone's copy is read after the answer, hence after the saves queued ahead of it. The order
  // of the spreads matters: `acilisMetinleri` replaces the `kayitli` of `gelen`. If the service
  // holds "<p>a</p> " and the phone last knew "<p>a</p>", the words are equal and the phone's form
  // is kept, so the chapter does not look unsaved. `cevapsiz` goes along so that the record asks
  // the service before it sends again.
  const oku = async (cevap: Cevap) => {
    const gelen = gelenBolum(cevap);
    const kalan = await dbGetItem<KalanBolum>(kalanAnahtari(uyeId, hikayeId, id));
    return {
      /** Tells one loading from the next. */
      key: Date.now(),
      id,
      ...gelen,
      ...acilisMetinleri(gelen.kayitli, kalan),
      cevapsiz: kalan?.cevapsiz,
      bolum: cevap.bolumItem ?? undefined,
    };
  };
  const yukle = useNonReactiveCallback(async () => {
    if (mesgul.current) return;
    mesgul.current = true;
    setDurum({});
    // Leaving the last editor may still be saving this very chapter.
    const cevap = await bolumSirasi(hikayeId, () => cek(id));
    setDurum(
      cevap.hata ? { hataMesaji: metni(cevap.hataMesaji) } : { baslangic: await oku(cevap) },
    );
    mesgul.current = false;
  });
  const uyeMi = !!nu(uyeId);
  useEffect(() => {
    if (uyeMi) void yukle();
  }, [uyeMi, yukle]);
  return { ...durum, yukle: () => void yukle() };
}

export type BolumBaslangici = NonNullable<ReturnType<typeof useBolumBaslangici>['baslangic']>;
