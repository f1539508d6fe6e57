/*
 * Sends the story form through taslak.gonder and, after a successful answer, announces the
 * returned item and ends the screen. A story with an id, or a new one without gidenIzler, is
 * posted directly; a new one with gidenIzler first looks up the member's own stories and may take
 * over the newest one's id. A missing or failed answer returns before anything is announced.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Taslak } from '../../../forms/taslak';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useLinkHikayem } from '../../../links/useLinkHikayem';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { HikayemItem } from '../../../records/hikaye';
import type { HikayeTaslagi } from './hikayeTaslagi';

type Cevap = ApiCevabi & { item?: HikayemItem | null };
type Hikayelerim = ApiCevabi & { gonderiler?: HikayemItem[] | null };

/** Sends the form of a story, and goes on to the story's own page. */
export function useHikayeGonder(id: string, taslak: Taslak<HikayeTaslagi>) {
  const apiGet = useApiV2Get();
  const apiPost = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const bitir = useEkraniBitir();
  const linkHikayem = useLinkHikayem();
  return useNonReactiveCallback(async () => {
    const { degerler, gidenIzler } = taslak.oku();
    const { konular: _cipler, ...alanlar } = degerler;
    const gonder = async (hikayeId = id) =>
      apiPost<Cevap>({ url: 'hikayeler/ekle', data: { id: hikayeId, ...alanlar } });
    /** A new story that nobody has answered may stand among the member's own, still without a chapter. */
    const yenidenGonder = async () => {
      const url = 'hikayeler/hikayelerim';
      const cevap = await apiGet<Hikayelerim>({ url, data: { sirala: 'yeni' } });
      // Without the list there is no telling whether the story arrived, so the failed lookup is
      // returned in place of a post.
      if (cevap.hata) return cevap as Cevap;
      const [son] = doluOgeler(cevap.gonderiler);
      // A newest story titled "Ay" with 0 chapters matches a form title of " Ay ", so the repeat
      // carries its id; with 1 chapter it does not match.
      const ulastiMi =
        metni(son?.baslik).trim() === alanlar.baslik.trim() && !nu(son?.sayiToplamBolum);
      return gonder(ulastiMi ? metni(son?.id) : '');
    };
    const cevap = await taslak.gonder(() => (gidenIzler && !id ? yenidenGonder() : gonder()));
    if (!cevap || cevap.hata) return;
    const { item } = cevap;
    if (item) degisimYayinla(id ? 'benimHikayem' : 'yeniHikayem', item);
    bitir({ ac: () => item && linkHikayem({ item }).onPress() });
  });
}
