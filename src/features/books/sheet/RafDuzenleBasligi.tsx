import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuBaslik } from '../../../ui/sheet/AcilirMenuBaslik';

type Props = { rafId?: Sayi; onSilindi: () => void };

/** The heading of a shelf's form, with the button that deletes the shelf. */
export function RafDuzenleBasligi({ rafId, onSilindi }: Props) {
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const setAlertModal = useSetAlertModal();
  const [siliyor, setSiliyor] = useState(false);
  const sil = async () => {
    setSiliyor(true);
    const { hata } = await apiGet('v2/uye/kitap/raf/sil', { rafId });
    setSiliyor(false);
    if (!hata) onSilindi();
  };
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
