import { useRef, useState } from 'react';
import type { ApiCevabi } from '../../../../api/ApiCevabi';
import type { Gonderi } from '../../../../api/kayit/gonderi';
import { useApiFull } from '../../../../api/useApiPost';
import { useCacheSifirla } from '../../../../api/useCacheSil';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkDynamic } from '../../../../nav/links/useLinkDynamic';
import { useEkranOnde } from '../../../../nav/page/useEkranOnde';
import { useMesajBilgi } from '../../../../ui/message/useMesaj';
import { useGonderiyeGit } from '../useGonderiyeGit';

/** Stores a quote or its draft, and removes a draft. */
export function useAlintiGonder() {
  const { taslakKaldirildi } = useCeviri('alintilar');
  const mesajBilgi = useMesajBilgi();
  const { apiGet, apiPost } = useApiFull();
  const cacheSifirla = useCacheSifirla();
  const gonderiyeGit = useGonderiyeGit();
  const link = useLinkDynamic();
  const ondeMi = useEkranOnde();
  const mesgul = useRef(false);
  const [gonderiliyor, setGonderiliyor] = useState(false);

  const sirayla = useNonReactiveCallback(async (islem: () => Promise<void>) => {
    mesgul.current = true;
    setGonderiliyor(true);
    await islem();
    mesgul.current = false;
    setGonderiliyor(false);
  });
  const gonder = (alanlar: object & { id: unknown }, gonderildi: () => void) =>
    sirayla(async () => {
      const cevap = await apiPost<ApiCevabi & { gonderi?: Gonderi | null }>(
        alanlar.id ? 'alintiDuzenle' : 'alintiEkle',
        alanlar,
      );
      if (cevap.hata) return;
      gonderildi();
      cacheSifirla('alinti-ekle');
      gonderiyeGit(cevap.gonderi);
    });
  const taslagiKaldir = (taslakId: string, kaldirildi: () => void) =>
    sirayla(async () => {
      const cevap = await apiGet('taslakKaldir', { id: taslakId });
      if (cevap.hata) return;
      kaldirildi();
      mesajBilgi(taslakKaldirildi);
      if (ondeMi()) link('akis').onPress();
    });
  return { gonder, taslagiKaldir, gonderiliyor, mesgulMu: () => mesgul.current };
}
