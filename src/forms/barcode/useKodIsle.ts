/*
 * Turns a read code into what follows from it: the raw text goes to the owner, or the isbnAra
 * request is sent and its answer decides what opens. The set of handled texts keeps a code from
 * being taken twice, and the busy flag keeps the camera from starting a second one meanwhile. The
 * flag stays up after a result that closes the scanner and is lowered where scanning goes on.
 */
import { useRef, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { useIsMounted } from '../../base/useIsMounted';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { OkunanKod } from '../../device/picture/barkodTuru';
import { platformAlert } from '../../device/screen/platformAlert';
import { webAdresiMi } from '../../device/sharing/tarayiciTuru';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDis } from '../../links/useLinkDis';
import { useLinkGonderi } from '../../links/useLinkGonderi';
import { useLinkKitap } from '../../links/useLinkKitap';
import { useLinkOkurV2Dynamic } from '../../links/useLinkOkurV2Dynamic';
import { useLinkYazar } from '../../links/useLinkYazar';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Gonderi } from '../../records/gonderi';
import type { Kitap } from '../../records/kitap';
import type { Okur } from '../../records/okur';
import type { Yazar } from '../../records/yazar';
import { useMesajHata } from '../../state/message/useMesaj';

export type BarkodSecimi = {
  /** Takes a found book; without it the book's page opens. */
  onSecildi?: (kitap: Partial<Kitap>, turu: 'kitap') => void;
  /** Takes the code as it was read; nothing is looked up. */
  onSecildiIsbn?: (kod: string) => void;
};

/** The first field present decides. */
type IsbnAraCevabi = ApiCevabi & {
  kitap?: Partial<Kitap> | null;
  okur?: Partial<Okur> | null;
  yazar?: Partial<Yazar> | null;
  gonderi?: Partial<Gonderi> | null;
  url?: string | null;
};

/** Looks up each code once and opens what it stands for. */
export function useKodIsle({
  onSecildi,
  onSecildiIsbn,
  kapat,
}: BarkodSecimi & { kapat: () => void }) {
  const m = useCeviri('ortak');
  const apiGet = useApiGet();
  const mesajHata = useMesajHata();
  const acikMi = useIsMounted();
  const kitapLinki = useLinkKitap();
  const okurLinki = useLinkOkurV2Dynamic();
  const yazarLinki = useLinkYazar();
  const gonderiLinki = useLinkGonderi();
  const disLink = useLinkDis();
  // Holds every text taken so far for as long as the component lives, also those whose lookup
  // found nothing, so a code kept before the camera is not asked for again and again.
  const islenenler = useRef(new Set<string>());
  const [mesgul, setMesgul] = useState(false);
  const mesgulRef = useRef(false);

  // The ref changes at once and is what kameradanIsle checks; the state changes with the next
  // drawing and is what the screen shows. Set both here, never one alone.
  const mesgulYap = (yeni: boolean) => {
    mesgulRef.current = yeni;
    setMesgul(yeni);
  };
  const devam = () => mesgulYap(false);
  // While the question is open the scanner stays busy. Refusing and dismissing both free it;
  // without onDismiss, closing the alert by other means would leave it stuck.
  const adresiSor = (url: string) =>
    platformAlert(
      m.baglantiAc,
      url + m.baglantiAcMesaj,
      [
        { text: m.hayir, style: 'cancel', onPress: devam },
        {
          text: m.evet,
          onPress: () => {
            kapat();
            devam();
            disLink(url).onPress();
          },
        },
      ],
      { cancelable: true, onDismiss: devam },
    );

  const isle = useNonReactiveCallback(async ({ type, text }: OkunanKod) => {
    if (islenenler.current.has(text)) return;
    // Added before the request, so that the same text read again while waiting is turned away.
    islenenler.current.add(text);
    mesgulYap(true);
    // The owner wants the bare code, so no request is made. The scanner closes first, and the busy
    // flag is left up.
    if (onSecildiIsbn) {
      kapat();
      return onSecildiIsbn(text);
    }
    const cevap = await apiGet<IsbnAraCevabi>('isbnAra', { kod: text, type });
    // The scanner may have been closed during the request; its answer must then open nothing.
    if (!acikMi.current) return;
    const { hataMesaji, kitap, okur, yazar, gonderi, url } = cevap;
    // Closes the scanner before the link is followed, so that the new page does not open under it.
    const ac = (link: { onPress: () => void }) => {
      kapat();
      link.onPress();
    };
    // The order is the rule: an error wins over any record, and a book wins over a url in the same
    // answer. An answer with nothing usable frees the scanner.
    if (hataMesaji) {
      mesajHata(hataMesaji);
      devam();
    } else if (kitap) {
      if (onSecildi) {
        kapat();
        onSecildi(kitap, 'kitap');
      } else ac(kitapLinki({ seo_adi: kitap.seo_adi, id: kitap.id, kitap }));
    } else if (okur) ac(okurLinki(okur));
    else if (yazar) ac(yazarLinki({ yazar }));
    else if (gonderi) ac(gonderiLinki({ gonderi }));
    else if (url && webAdresiMi(url)) adresiSor(url);
    else devam();
  });
  /** A camera that sees several codes tells of them all in one go. */
  const kameradanIsle = useNonReactiveCallback((kod: OkunanKod) => {
    // With codes A and B in one go, A raises the ref before its first await, so B is dropped here.
    // B does not enter the set of handled texts and can be read later.
    if (!mesgulRef.current) void isle(kod);
  });
  return { isle, kameradanIsle, mesgul };
}
