/*
 * Prepares the starting state of the post composer along one of two paths. With an id, the stored
 * post is read from the server and merged into the draft kept under that id. Without one, the
 * 'ileti' draft is opened, its attachments are restored or cleared, and what the opener handed
 * over is filled in. Both paths report through setDurum, and oku keeps them from overlapping; the
 * silent reread calls the first path directly.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { basladigiyla } from '../../../forms/basladigiyla';
import { metniBasla } from '../../../forms/metniBasla';
import { type Taslak, taslakAc } from '../../../forms/taslak';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Konu } from '../../../records/konu';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { useOneGelince } from '../../../state/useOneGelince';
import { type IletiEkleri, type IletiMetinleri, iletiEkleri } from './iletiEkleri';

export type IletiBaslangici = {
  taslak: Taslak<IletiMetinleri>;
  ekler: IletiEkleri;
  gonderi?: Gonderi;
  gonderiId: string;
  /** Frees the words from a post that came back with them. */
  alintiyiBirak?: () => void;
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
/**
 * An empty object means that reading is still going on. In an error, engelMi is true when quoting
 * was refused and false when the request itself failed.
 */
type Durum = { baslangic?: IletiBaslangici; hata?: { metin: string; engelMi: boolean } };

/**
 * An id that nu finds falsy becomes '', which lets the callers chain several candidates with ||.
 */
const idMetni = (id: unknown) => (nu(id) ? String(id) : '');

/** What the composer begins with: the stored post, the draft, or what the opener handed over. */
export function useIletiBaslangici(id: string, devredilen: DevredilenIleti = {}) {
  const { bekleyiniz, birHataOlustu } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGetObj();
  const [durum, setDurum] = useState<Durum>({});
  const mesgul = useRef(false);
  const { gonderi } = devredilen;
  // A topic without a usable id counts as no topic at all.
  const konu = nu(devredilen.konu?.id) ? (devredilen.konu as Konu) : undefined;
  const gonderiId = idMetni(gonderi?.id);
  const verilen = { ileti: devredilen.ileti ?? '', baslik: devredilen.baslik ?? '', konu };

  /** `sessiz`: the writer has pressed nothing. */
  const gonderiyiOku = useNonReactiveCallback(async (sessiz = false) => {
    const soruldu = Date.now();
    const cevap = await apiGet<Cevap>({
      url: 'v2/gonderiler/iletiler/bilgiler',
      data: { id, konuId: idMetni(konu?.id), gonderiId },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    const { alintilamaEngeli, hataMesaji } = cevap;
    // A silent read that fails, is refused or brings no text changes nothing, so the open form is
    // not replaced by an error the writer did not ask for.
    if (sessiz && (cevap.hata || alintilamaEngeli || !metni(cevap.ileti))) return;
    if (cevap.hata || alintilamaEngeli) {
      const metin = (cevap.hata ? hataMesaji : alintilamaEngeli) || birHataOlustu;
      return setDurum({ hata: { metin, engelMi: !cevap.hata } });
    }
    const taslak = await taslakAc<IletiMetinleri>(`ileti-${id}`);
    // An empty string from the server is kept; only null or a missing field falls back to what the
    // opener gave. The topic falls back whenever its id is not usable.
    const kayitli = {
      ileti: metni(cevap.ileti ?? verilen.ileti),
      baslik: metni(cevap.baslik ?? verilen.baslik),
      konu: nu(cevap.konu?.id) ? (cevap.konu ?? undefined) : konu,
    };
    metniBasla(taslak, 'ileti', kayitli, soruldu);
    setDurum({
      baslangic: {
        taslak,
        ekler: iletiEkleri(taslak),
        gonderi: cevap.gonderi ?? gonderi,
        gonderiId: idMetni(cevap.gonderiId) || idMetni(cevap.gonderi?.id) || gonderiId,
      },
    });
  });
  const taslagiOku = useNonReactiveCallback(async () => {
    const taslak = await taslakAc<IletiMetinleri>('ileti', true);
    const { yazilan } = taslak.oku();
    const ekler = iletiEkleri(taslak);
    // Attachments alone do not keep a draft: with text, title and topic all empty, both are
    // cleared. Otherwise the attachments must be restored before ekler.gonderi is read below.
    if (!yazilan.ileti && !yazilan.baslik && !yazilan.konu) {
      // An emptied form is no draft.
      taslak.vazgec();
      ekler.bosalt();
    } else await ekler.geriGetir();
    taslak.basla(basladigiyla(taslak, verilen));
    const baslangic = { taslak, ekler, gonderi, gonderiId };
    // A post handed over by the opener wins over one restored with the draft. Only a restored post
    // gets alintiyiBirak, so only that one can be let go.
    const geriGelen = gonderi ? undefined : ekler.gonderi;
    if (!geriGelen) return setDurum({ baslangic });
    const alintiyiBirak = () => {
      // The post is cleared in ekler as well as in the state; with the state alone, ekler would
      // still hold it.
      ekler.gonderi = undefined;
      setDurum({ baslangic });
    };
    const alinti = { gonderi: geriGelen, gonderiId: idMetni(geriGelen.id), alintiyiBirak };
    setDurum({ baslangic: { ...baslangic, ...alinti } });
  });
  const oku = useNonReactiveCallback(async () => {
    if (mesgul.current) return mesajBilgi(bekleyiniz);
    mesgul.current = true;
    // Takes away the old error or form first, so a retry shows the loading state again.
    setDurum({});
    await (id ? gonderiyiOku() : taslagiOku());
    mesgul.current = false;
  });
  useEffect(() => void oku(), [oku]);
  // What was not touched here follows what another phone has changed.
  useOneGelince(() => id && durum.baslangic && gonderiyiOku(true));
  return { ...durum, yenidenDene: () => void oku() };
}
