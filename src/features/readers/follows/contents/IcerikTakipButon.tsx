import { type RefObject, useState } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import type { Sayi } from '../../../../records/degerler';
import { ApiButon } from '../../../../ui/button/ApiButon';
import type { IcerikTuru } from './icerikTurleri';

type Props = {
  id: Sayi;
  turu: IcerikTuru;
  isSessiz: boolean;
  /** The path that follows, or mutes, and takes it back. */
  url: string;
  /** What was switched off since the list was read: rows that scroll away and come back know it. */
  birakilanlar: RefObject<Set<Sayi>>;
  onBasarili?: () => void;
  /** Reads the list again. */
  yenile?: () => void;
};

/** Stops following or muting a row of the list, and starts again. */
export function IcerikTakipButon(props: Props) {
  const { id, turu, isSessiz, url, birakilanlar, onBasarili, yenile } = props;
  const m = useCeviri('okurlar');
  const [isActive] = useState(() => !birakilanlar.current.has(id));
  return (
    <ApiButon
      size="small-medium"
      config={{
        url,
        ekApiProps: { icerikId: id, turu },
        isActive,
        normalProps: { baslik: isSessiz ? m.sessizeAl : m.takipEtIcerik },
        activeProps: { baslik: isSessiz ? m.sessizeAlindi : m.takipEdiliyorIcerik },
        onButonChanged: (acikMi) => {
          if (acikMi) birakilanlar.current.delete(id);
          else birakilanlar.current.add(id);
        },
        onApiBasarili: onBasarili,
        onCevapsiz: yenile,
      }}
    />
  );
}
