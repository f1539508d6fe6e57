import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Taslak } from '../../../forms/taslak';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useLinkHikayem } from '../../../links/useLinkHikayem';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { HikayemItem } from '../../../records/hikaye';
import type { HikayeTaslagi } from './hikayeTaslagi';

type Cevap = ApiCevabi & { item?: HikayemItem | null };

/** Sends the form of a story, and goes on to the story's own page. */
export function useHikayeGonder(id: string, taslak: Taslak<HikayeTaslagi>) {
  const apiPost = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const bitir = useEkraniBitir();
  const linkHikayem = useLinkHikayem();
  return useNonReactiveCallback(async () => {
    const { konular: _cipler, ...alanlar } = taslak.oku().degerler;
    const cevap = await taslak.gonder(() =>
      apiPost<Cevap>({ url: 'hikayeler/ekle', data: { id, ...alanlar } }),
    );
    if (!cevap || cevap.hata) return;
    const { item } = cevap;
    if (item) degisimYayinla(id ? 'benimHikayem' : 'yeniHikayem', item);
    bitir({ ac: () => item && linkHikayem({ item }).onPress() });
  });
}
