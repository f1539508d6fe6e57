/*
 * Joins a post's like state to the toggle in `useGonderiIsareti` and hands the result out twice:
 * as return values for the button, and through `gonderiIslemRef` for the post's other parts.
 * Single and double taps meet in `bas`, which refuses while the button is disabled and otherwise
 * calls `cevir`. The request and what follows its success are in the callbacks, which receive the
 * new state and whether the tap was double.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useCacheSil } from '../../../api/useCacheSil';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { keyler } from '../../../base/config/keyler';
import { dbSetItem } from '../../../base/db';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { store } from '../../../state/store';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { useGonderiIsareti } from '../useGonderiIsareti';
import { useGonderiIslemi } from './useGonderiIslemi';
import { useIlkBegeniIpucu } from './useIlkBegeniIpucu';

/** Likes a post, by one tap on its heart or by a double tap on the post. */
export function useGonderiBegen(
  gonderi: Gonderi,
  gonderiIslemRef: GonderiIslemRef,
  butonDisable?: boolean,
) {
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  const cacheSil = useCacheSil();
  const ipucuVer = useIlkBegeniIpucu();
  const etkilesimEkle = useGonderiEtkilesimEkle();

  const { isaretli, sayi, cevir } = useGonderiIsareti<boolean>({
    gonderi,
    isaret: 'begeni',
    sayac: 'begeniSayisi',
    titresim: 'dokunma',
    onBekle: () => mesajBilgi(lutfenBekleyiniz),
    gonder: (yeni, cift) => {
      // Not awaited, and written before the request goes out, so the mark does not depend on the
      // answer.
      if (cift) void dbSetItem(keyler.ciftBegenildi, '1');
      const islem = yeni ? 'begen' : 'begenVazgec';
      // Spreading a false `cift` adds nothing: a single tap sends `id` and `islem`, a double one
      // also `cift: '1'`.
      return apiGet('gonderi_begen', { id: gonderi.id, islem, ...(cift && { cift: '1' }) });
    },
    onBasarili: (yeni, cift) => {
      cacheSil(keyler.begendigimGonderilerCacheKey);
      etkilesimEkle({ gonderi, turu: yeni ? 'begen' : 'begenVazgec' });
      // A like by double tap is recorded twice, as `begen` and then as `begenCift`.
      if (yeni && cift) etkilesimEkle({ gonderi, turu: 'begenCift' });
      // The hint teaches the double tap, so a like made with one gets none.
      if (yeni && !cift && !store.getState().genelCevap.accessDurum) void ipucuVer();
    },
  });

  const bas = (cift: boolean) => {
    if (!butonDisable) return cevir(cift);
    mesajBilgi(ek('begenmeYapilamaz'));
    return false;
  };
  const begen = () => bas(false);
  const begenOnPressCift = () => {
    if (!derlemeBilgileri.beta) return bas(true);
    mesajBilgi('Beta sürümde iken çift beğeni yapılamaz');
    return false;
  };
  // Puts these three entries beside those of the other buttons; the hook takes out the same names
  // on unmount.
  useGonderiIslemi(gonderiIslemRef, { begen, begenOnPressCift, begenildi: isaretli });

  return {
    begenildi: isaretli,
    begeniSayisi: sayi,
    disabled: !!butonDisable,
    begenOnPress: begen,
  };
}
