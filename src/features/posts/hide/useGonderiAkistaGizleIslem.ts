/*
 * Sends the request that hides a post from the feed and spreads the result through the app.
 * Callers get islem, which starts it, and loading, which follows the request by a key made of the
 * post's id. After a good answer the order is fixed: publish the changed post, record the
 * interaction, show the caller's message, call onSuccess.
 */
import { useIstekGet } from '../../../api/useIstekGet';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

type Istek = {
  gonderi: Gonderi;
  ustYaziTuru?: string;
  /** Asked for in the box under the post. */
  fromKutucuk?: boolean;
  onSuccess?: () => void;
  customMesaj?: string;
};

/** Keeps a post out of the member's feed. */
export function useGonderiAkistaGizleIslem(p: Istek) {
  const { gonderi, ustYaziTuru = '', fromKutucuk, onSuccess, customMesaj } = p;
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const istekGet = useIstekGet();
  const gonderiYayinla = useSetGonderiDegisim();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  // Post 42 gives 'akistaGizle 42', so different posts can be hidden side by side while one post
  // has a single request.
  const anahtar = `akistaGizle ${gonderi.id}`;
  const loading = !!useGiden(anahtar);

  const gizle = async () => {
    const { id } = gonderi;
    const alanlar = { id, ustYaziTuru, fromKutucuk: fromKutucuk ? '1' : '0' };
    const cevap = await istekGet<{ gonderi?: Gonderi }>('gonderi_gizle', alanlar, {
      abortOnceki: false,
    });
    // The request tells the reader why.
    if (cevap.hata) return;
    const yeni = cevap._sonuc?.gonderi;
    // An answer without a post skips only this step; the interaction, message and onSuccess still
    // follow. The id is set last, so the post is published under the id that was asked for.
    if (yeni?.id) gonderiYayinla({ ...yeni, id });
    etkilesimEkle({ gonderi, turu: 'gonderiAkistaGizle' });
    if (customMesaj) mesajBilgi(customMesaj);
    onSuccess?.();
  };
  const islem = useNonReactiveCallback(() => {
    // Asks at the moment of the press. The value of loading is only as fresh as the last render,
    // so a quick second press could slip past it.
    if (gidenVarMi(anahtar)) return mesajBilgi(lutfenBekleyiniz);
    void gidenIslem(anahtar, true, gizle);
  });
  return { islem, loading };
}
