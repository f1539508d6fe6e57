/*
 * Offers two actions on the composer's draft: storing the quote and removing a saved draft from
 * the server. Both send their request through taslak.gonder and go no further when it returns
 * nothing or an error, so the screen stays open. After a success, storing resets the cache and
 * hands the post to useGonderiyeGit, while removing shows a message, finishes the screen and opens
 * the 'akis' link.
 */
import { useApiFull } from '../../../../api/useApiPost';
import { useCacheSifirla } from '../../../../api/useCacheSil';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import type { Taslak } from '../../../../forms/taslak';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkraniBitir } from '../../../../links/page/useEkraniBitir';
import { useLinkDynamic } from '../../../../links/useLinkDynamic';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import type { Gonderi } from '../../../../records/gonderi';
import { useMesajBilgi } from '../../../../state/message/useMesaj';
import { useGonderiyeGit } from '../useGonderiyeGit';
import type { AlintiMetinleri } from './alintiAlanlari';

/** Stores a quote or its draft, and removes a draft. */
export function useAlintiGonder(taslak: Taslak<AlintiMetinleri>) {
  const { taslakKaldirildi } = useCeviri('alintilar');
  const mesajBilgi = useMesajBilgi();
  const { apiGet, apiPost } = useApiFull();
  const cacheSifirla = useCacheSifirla();
  const gonderiyeGit = useGonderiyeGit();
  const link = useLinkDynamic();
  const bitir = useEkraniBitir();

  const gonder = useNonReactiveCallback(async (alanlar: object & { id: unknown }) => {
    // A filled id means an edit, an empty one a new quote. The same test tells gonderiyeGit below
    // whether the post is new.
    const yol = alanlar.id ? 'alintiDuzenle' : 'alintiEkle';
    const cevap = await taslak.gonder(() =>
      apiPost<ApiCevabi & { gonderi?: Gonderi | null }>(yol, alanlar),
    );
    if (!cevap || cevap.hata) return;
    cacheSifirla('alinti-ekle');
    gonderiyeGit(cevap.gonderi, !alanlar.id);
  });
  const taslagiKaldir = useNonReactiveCallback(async (taslakId: string) => {
    const cevap = await taslak.gonder(() => apiGet('taslakKaldir', { id: taslakId }));
    if (!cevap || cevap.hata) return;
    mesajBilgi(taslakKaldirildi);
    bitir({ ac: () => link('akis').onPress() });
  });
  return { gonder, taslagiKaldir };
}
