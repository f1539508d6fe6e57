/*
 * Looks up on opening whether there is a conversation with the reader: if so it closes the sheets
 * and goes there with the typed text, if not it shows a form for the first message. The draft, the
 * send under way and a text that got no answer are all filed under one key of member and reader,
 * so a later opening finds them again. The lookup waits for a send with the same key to end. After
 * a missing answer the next send looks again before it posts, so a message that did arrive is not
 * sent twice.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { doluOgeler } from '../../../base/doluOgeler';
import { gidenIslem, gidenlerBitince, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { metni } from '../../../base/metni';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Input } from '../../../forms/Input';
import { IcerikListLight } from '../../../forms/search/IcerikListLight';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkMesajlarKonusmaDetay } from '../../../links/useLinkMesajlarKonusmaDetay';
import { useLinkOkurluk } from '../../../links/useLinkOkurluk';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Konusma, Mesaj } from '../../../records/konusma';
import type { Okur } from '../../../records/okur';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useModalKapatHepsi } from '../../../ui/sheet/useModalKapatHepsi';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';
import { getirileniYaz } from '../thread/mesajTaslagi';

type Props = { okur: Partial<Okur>; yeniMesajInitial?: string; setHiddenVisible: () => void };
/**
 * Lookup and send both answer in this shape. A `konusmaid` means that the conversation exists; an
 * `engel` that is a string takes the place of the form.
 */
type Cevap = ApiCevabi & Partial<Konusma> & { engel?: unknown };

/** First messages that got no answer, by the place they were written in: they may have begun the conversation. */
const cevapsizler = new Map<string, string>();

/** Leads to the conversation with a reader, or begins it. */
export function YeniMesajIcerik({ okur, yeniMesajInitial = '', setHiddenVisible }: Props) {
  const { iletisimGonder } = useCeviri('ortak');
  const ek = useEkMetin();
  const { apiGet, apiPost } = useApiFull();
  const konusmaLinki = useLinkMesajlarKonusmaDetay();
  const okurlukLinki = useLinkOkurluk(undefined);
  const hepsiniKapat = useModalKapatHepsi();
  const konusmaDegisti = useSetKonusmaDegisim();
  const acikMi = useIsMounted();
  const uyeId = useUyeId();
  const anahtar = `yeniMesaj-${uyeId}-${okur.id}`;
  const [yazi, taslak] = useYaziTaslagi(anahtar, yeniMesajInitial);
  // What was typed at an earlier opening stays, after it.
  useEffect(() => getirileniYaz(anahtar, yeniMesajInitial), [anahtar, yeniMesajInitial]);
  const [loading, setLoading] = useState(true);
  const [engel, setEngel] = useState<string>();
  // Read from the sends under way and not from local state, so a sheet that is closed and opened
  // again in the middle of a send still shows it.
  const gonderiyor = !!useGiden(anahtar);
  /** There may be a conversation that nobody has told of. */
  const bilinmiyorMu = useRef(false);
  const id = encodeURIComponent(okur.id ?? '');

  /** The thread must not lie under a sheet. */
  const konusmayaGit = ({ konusmaid, ...konusma }: Cevap, yeniMesaj?: string) => {
    // After unmounting, the answer must not pull the person away from wherever they are now.
    if (!konusmaid || !acikMi.current) return;
    hepsiniKapat();
    konusmaLinki({ konusma: { ...konusma, konusmaid }, yeniMesaj }).onPress();
    setHiddenVisible();
  };
  /** Opens the conversation if there is one, with what was typed here. */
  const konusmayiBul = useNonReactiveCallback(async () => {
    // A lookup without an answer is remembered as unknown, not as "no conversation". The form
    // opens in both cases, and `gonder` asks again first if it was unknown.
    const cevap = await apiGet<Cevap>(`mesajKonusmaId?id=${id}`);
    bilinmiyorMu.current = !!cevap.cevapsiz;
    if (!cevap.konusmaid) {
      setLoading(false);
      if (typeof cevap.engel === 'string') setEngel(cevap.engel);
      return cevap;
    }
    // The `yazi` of this closure may date from before the request, so the current text is read
    // from the draft.
    const yazilan = taslak.oku();
    // This has to come before the draft and the unanswered text are cleared: if the sheet was
    // closed during the request, both stay for the next opening.
    if (!acikMi.current) return cevap;
    taslak.gonderildi(yazilan);
    const cevapsiz = cevapsizler.get(anahtar);
    cevapsizler.delete(anahtar);
    // Tells whether the unanswered message arrived after all: a last message of this member with
    // the same text, blanks at the ends aside. "Merhaba " in the thread matches an unanswered
    // "Merhaba". With nothing unanswered the right side is undefined and no message matches.
    const ulastiMi = doluOgeler(cevap.sonMesajlar as Partial<Mesaj>[] | undefined).some(
      ({ uye, mesaj }) => `${uye?.id}` === `${uyeId}` && metni(mesaj).trim() === cevapsiz?.trim(),
    );
    if (ulastiMi) konusmaDegisti({ konusmaid: cevap.konusmaid, arsiv: '0' });
    // The text that arrived is not carried along, or it would stand in the thread's input a second
    // time. If "Merhaba" arrived and the draft now says "Merhaba Ece", the draft does go along.
    konusmayaGit(cevap, ulastiMi && yazilan === cevapsiz ? undefined : yazilan);
    return cevap;
  });
  const basla = useNonReactiveCallback(async () => {
    // What was sent from here before begins the conversation.
    await gidenlerBitince((giden) => giden === anahtar);
    await konusmayiBul();
  });
  // An effect may return only a cleanup function, so `void` drops the promise.
  useEffect(() => void basla(), [basla]);

  const gonder = async () => {
    // The conversation may exist already. If it is found, `konusmayiBul` has led there; if the
    // lookup gets no answer again, nothing is posted and the draft stays.
    if (bilinmiyorMu.current || cevapsizler.has(anahtar)) {
      const bulunan = await konusmayiBul();
      if (bulunan.konusmaid || bulunan.cevapsiz) return;
    }
    const veri = { mesaj: yazi, id: okur.id };
    const cevap = await apiPost<Cevap>(`yeniMesaj?id=${id}`, veri);
    // Only silence leaves the outcome open. An answer settles it, even a refusal, so the entry is
    // removed then.
    if (cevap.cevapsiz) cevapsizler.set(anahtar, yazi);
    else cevapsizler.delete(anahtar);
    // The draft is kept on an error, so the same text can be sent again.
    if (cevap.hata) return;
    taslak.gonderildi(yazi);
    if (cevap.konusmaid) konusmaDegisti({ konusmaid: cevap.konusmaid, arsiv: '0' });
    konusmayaGit(cevap);
  };
  const gonderBasildi = () => {
    // Asked at the moment of the press, since a second press can come before the render that shows
    // the button as loading.
    if (!gidenVarMi(anahtar)) void gidenIslem(anahtar, true, gonder);
  };

  if (loading) return <Yukleniyor className="pv-10" />;
  if (engel !== undefined) {
    return (
      <MesajYaz
        noMenuIci
        baslik={engel}
        butonBaslik={ek('dahaFazlaBilgi')}
        butonOnPress={() => {
          hepsiniKapat();
          okurlukLinki.onPress();
        }}
      />
    );
  }
  return (
    <Kap className="ph-4 pb-4 gap-3">
      <IcerikListLight
        turu="okurlar"
        resim={okur.resim}
        baslik={okur.adi}
        bilgi={okur.kadi && `@${okur.kadi}`}
      />
      <Input
        cokluSatir
        placeholder={ek('mesajiniz')}
        value={yazi}
        disabled={gonderiyor}
        onChangeText={taslak.yaz}
      />
      <Buton className="self-end" loading={gonderiyor} onPress={gonderBasildi}>
        {iletisimGonder}
      </Buton>
    </Kap>
  );
}
