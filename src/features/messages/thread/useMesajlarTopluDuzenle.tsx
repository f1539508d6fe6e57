/*
 * Sets up the selection mode of the message list and gives its menu one action, which deletes the
 * selected rows. The caller gets the mode's state together with `duzenleRef`, through which the
 * mode is also left after a deletion.
 */
import { useRef } from 'react';
import { useIstekPost } from '../../../api/useIstekPost';
import { useCeviri } from '../../../lang/useCeviri';
import { type ListeDuzenleIslemleri, useListeDuzenle } from '../../../lists/useListeDuzenle';
import { IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { useSetMesajDegisim } from '../core/useMesajDegisim';

const EN_COK = 100;

/** Deletes many messages at once, for the member alone. */
export function useMesajlarTopluDuzenle() {
  const { mesajlarTopluDuzenle: m } = useCeviri('ortak');
  const istekPost = useIstekPost();
  const mesajDegisti = useSetMesajDegisim();
  const duzenleRef = useRef<ListeDuzenleIslemleri>(null);

  const duzenle = useListeDuzenle({
    isActive: true,
    islemRef: duzenleRef,
    maxSecili: EN_COK,
    xIcerigiBaslik: m.secildi,
    noIcerikBaslik: m.secildi0,
    islemler: ({ setHiddenVisible, ids, isLoading, setIsLoading, secililerBosalt }) => {
      const sil = async () => {
        // A second press during the request would send the same ids again.
        if (isLoading) return;
        setIsLoading(true);
        const { bilgi } = await istekPost('v2/mesajlar/mesaj-toplu-sil', { ids });
        setIsLoading(false);
        // Without `bilgi` the deletion doesn't count as done: rows, selection and mode stay as
        // they were, so the member can try again.
        if (!bilgi) return;
        // `ids` is one string with commas: "4,9" marks message 4 and then message 9 as deleted,
        // each as a change of its own. This happens only after the service has answered.
        for (const id of ids.split(',')) mesajDegisti({ id, silindi: 1 });
        secililerBosalt();
        duzenleRef.current?.setDuzenleModu(false);
      };
      return (
        <AcilirMenuView>
          <AcilirMenuItem
            title={m.kendimIcinSil}
            IkonR={IkonMtCopKutusuBos}
            disabled={isLoading}
            setHiddenVisible={setHiddenVisible}
            onPress={() => void sil()}
          />
        </AcilirMenuView>
      );
    },
  });
  return { duzenleRef, duzenle };
}
