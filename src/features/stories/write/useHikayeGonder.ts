import { useEffect, useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { HikayemItem } from '../../../api/kayit/hikaye';
import { useApiV2Post } from '../../../api/useApiPost';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useLinkGeriGit } from '../../../nav/links/useLinkGeriGit';
import { useLinkHikayem } from '../../../nav/links/useLinkHikayem';
import { useEkranOnde } from '../../../nav/page/useEkranOnde';
import type { HikayeAlanlari } from './useHikayeBaslangici';

/** Sends the form of a story and goes on to the story's own page, if the writer still sees the form. */
export function useHikayeGonder(ilkId: string) {
  const apiPost = useApiV2Post();
  const degisimYayinla = useSetDataDegisim();
  const geriGit = useLinkGeriGit();
  const linkHikayem = useLinkHikayem();
  const ondeMi = useEkranOnde();
  // Sent again, a new story must not become a second one.
  const id = useRef(ilkId);
  const [gonderiliyor, setGonderiliyor] = useState(false);
  const [biten, setBiten] = useState<HikayemItem>();

  const hikayeyeGit = useNonReactiveCallback((item: HikayemItem) => {
    geriGit();
    linkHikayem({ item }).onPress();
  });
  useEffect(() => {
    // Only now the page lets itself be closed without asking.
    if (biten) hikayeyeGit(biten);
  }, [biten, hikayeyeGit]);

  /** True when the service has taken it. */
  const gonder = async (alanlar: HikayeAlanlari) => {
    setGonderiliyor(true);
    const { hata, item } = await apiPost<ApiCevabi & { item?: HikayemItem | null }>({
      url: 'hikayeler/ekle',
      data: { id: id.current, ...alanlar },
    });
    setGonderiliyor(false);
    if (hata) return false;
    if (item) {
      id.current = metni(item.id);
      degisimYayinla('benimHikayem', item);
      if (ondeMi()) setBiten(item);
    }
    return true;
  };
  return { gonder, gonderiliyor };
}
