import { useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { useApiPost } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { FotografIslemleri } from './photos/FotografPaylasimiButon';
import { useGonderiyeGit } from './useGonderiyeGit';

type IletiAlanlari = Record<
  'id' | 'konuId' | 'gonderiId' | 'ileti' | 'baslik' | 'yorumAyari' | 'konuyaOzgu',
  string
>;

/** Uploads the photos, stores the post and shows it. */
export function useIletiGonder() {
  const apiPost = useApiPost();
  const gonderiyeGit = useGonderiyeGit();
  const mesgul = useRef(false);
  const [gonderiliyor, setGonderiliyor] = useState(false);

  const gonder = useNonReactiveCallback(
    async (
      alanlar: IletiAlanlari,
      fotograflar: FotografIslemleri | null,
      gonderildi: () => void,
    ) => {
      mesgul.current = true;
      setGonderiliyor(true);
      const resimIdler = fotograflar ? await fotograflar.yukle() : '';
      if (resimIdler !== undefined) {
        const url = alanlar.id ? 'iletiDuzenle' : 'iletiEkle';
        const cevap = await apiPost<ApiCevabi & { gonderi?: Gonderi | null }>(url, {
          ...alanlar,
          resimIdler,
        });
        if (!cevap.hata) {
          gonderildi();
          gonderiyeGit(cevap.gonderi);
        }
      }
      mesgul.current = false;
      setGonderiliyor(false);
    },
  );
  return { gonder, gonderiliyor, mesgulMu: () => mesgul.current };
}
