import { useEffect, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { HikayemItem } from '../../../api/kayit/hikaye';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useLinkHikayem } from '../../../nav/links/useLinkHikayem';
import { useEkraniBitir } from '../../../nav/page/useEkraniBitir';
import type { HikayeAlanlari } from './hikayeTaslagi';

type Cevap = ApiCevabi & { item?: HikayemItem | null };

/** Sends the form of a story, and goes on to the story's own page. */
export function useHikayeGonder(id: string) {
  const apiPost = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const bitir = useEkraniBitir();
  const linkHikayem = useLinkHikayem();
  const [gonderiliyor, setGonderiliyor] = useState(false);
  const [sonuc, setSonuc] = useState<Cevap>();

  const hikayeyeGit = useNonReactiveCallback(({ item }: Cevap) =>
    bitir({ ac: () => item && linkHikayem({ item }).onPress() }),
  );
  useEffect(() => {
    // Only now the page lets itself be closed without asking.
    if (sonuc) hikayeyeGit(sonuc);
  }, [sonuc, hikayeyeGit]);

  /** Gives whether the service has it. */
  const gonder = async (alanlar: HikayeAlanlari) => {
    setGonderiliyor(true);
    const cevap = await apiPost<Cevap>({ url: 'hikayeler/ekle', data: { id, ...alanlar } });
    if (cevap.hata) {
      setGonderiliyor(false);
      return false;
    }
    if (cevap.item) degisimYayinla('benimHikayem', cevap.item);
    setSonuc(cevap);
    return true;
  };
  return { gonder, gonderiliyor };
}
