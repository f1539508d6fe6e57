/*
 * Heads the form for adding or editing a shelf and deletes the shelf after a confirmation. The
 * deletion runs through gidenIslem under a key made from the shelf's id, and useGiden watches that
 * same key to show the button as loading. The form itself learns of the deletion through
 * onSilindi.
 */
import { useApiGet } from '../../../api/useApiGet';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuBaslik } from '../../../ui/sheet/AcilirMenuBaslik';
import { rafIslemi } from './kitapIslemi';

type Props = { rafId?: Sayi; onSilindi: () => void };

/** The heading of a shelf's form, with the button that deletes the shelf. */
export function RafDuzenleBasligi({ rafId, onSilindi }: Props) {
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const setAlertModal = useSetAlertModal();
  const anahtar = rafIslemi('sil', rafId);
  // The value stored under the key is just true, so its presence alone tells that a deletion is on
  // its way.
  const siliyor = !!useGiden(anahtar);
  const sil = () =>
    void gidenIslem(anahtar, true, async () => {
      // After an error onSilindi is not called, so the form is not told that a shelf has gone
      // which may still exist.
      const { hata } = await apiGet('v2/uye/kitap/raf/sil', { rafId });
      if (!hata) onSilindi();
    });
  return (
    <AcilirMenuBaslik
      sagEkstra={
        <ButonIkon
          variant="text-siyah"
          Ikon={IkonMtCopKutusuBos}
          ikonFontSize={20}
          accessTitle={ek('rafiSil')}
          loading={siliyor}
          onPress={() =>
            setAlertModal({ baslik: ek('rafiSil'), bilgi: ek('rafiSilSorusu'), onTamam: sil })
          }
        />
      }
    >
      {ek(rafId ? 'rafiDuzenle' : 'rafEkle')}
    </AcilirMenuBaslik>
  );
}
