/*
 * Draws a menu row that adds or removes one of two marks on a post. The kind selects the texts and
 * a flag for the request, and the present state selects the direction. useApiButon sends the
 * request and supplies the title to show, and a successful answer goes to onChange.
 */
import { memo } from 'react';
import type { Isaret } from '../../../records/degerler';
import { useApiButon } from '../../../ui/button/useApiButon';
import { IkonMtBayrakBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { doluMu, type MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { turu: 'problem' | 'suphe'; durum: Isaret };

// Administrators read Turkish.
const metinler = {
  problem: {
    isProblemDuzelt: 1,
    ekle: ['Problemli uyarısını ekle', 'Problemli uyarısı eklendi'],
    kaldir: ['Problemli uyarısını kaldır', 'Problemli uyarısı kaldırıldı'],
  },
  suphe: {
    isProblemDuzelt: 0,
    ekle: ['Şüpheli etiketi ekle', 'Şüpheli etiketi eklendi'],
    kaldir: ['Şüpheli etiketini kaldır', 'Şüpheli etiketi kaldırıldı'],
  },
};
/**
 * Turns a pair of title and success message into the named props that useApiButon is given for
 * each state. The order within the pairs above therefore matters.
 */
const taraf = ([baslik = '', onPressMesaj]: string[]) => ({ baslik, onPressMesaj });

function IsSpamButonuHam({ turu, durum, id, onChange, setHiddenVisible }: Props) {
  const { isProblemDuzelt, ekle, kaldir } = metinler[turu];
  const isaretliMi = doluMu(durum);
  // The request names the wished state, the reverse of the present one. For post 12 without a
  // 'suphe' mark it ends in id=12&isProblemDuzelt=0&istenen=1; with the mark, istenen is 0. It
  // follows the durum prop, so the address turns round only once a new durum comes in.
  const istenen = isaretliMi ? 0 : 1;
  const { seciliProps, isActive, loading, onPress } = useApiButon({
    config: {
      url: `v2/yonetim/gonderiler/spamKontrolGuncelle?id=${id}&isProblemDuzelt=${isProblemDuzelt}&istenen=${istenen}`,
      isActive: isaretliMi,
      normalProps: taraf(ekle),
      activeProps: taraf(kaldir),
      // The results go up so that the owner of the menu data can take them over.
      onApiBasarili: ({ sonuclar }) => onChange(sonuclar),
    },
  });
  return (
    <AcilirMenuItem
      title={seciliProps.baslik}
      IkonR={IkonMtBayrakBos}
      kirmizi={isActive}
      disabled={loading}
      onPress={onPress}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** An administrator's warning or label on a post. */
export const IsSpamButonu = memo(IsSpamButonuHam);
