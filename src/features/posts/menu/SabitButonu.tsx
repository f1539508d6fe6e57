import { memo } from 'react';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { keyler } from '../../../base/config/keyler';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret } from '../../../records/degerler';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { IkonPin } from '../../../ui/icon/ikonlar';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { DurumOgesi } from './DurumOgesi';
import type { MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { sabitDurumu: Isaret };

function SabitButonuHam({ sabitDurumu, id, onChange, setHiddenVisible }: Props) {
  const m = useCeviri('okurlar');
  const uyeId = useUyeId();
  const degisimYayinla = useSetDataDegisim();
  return (
    <DurumOgesi
      url={`gonderi_sabitle?id=${id}`}
      durum={sabitDurumu}
      kapali={{
        baslik: m.profilimeSabitle,
        onPressMesaj: m.profilimeSabitleMesaj,
        IkonR: IkonPin,
      }}
      acik={{
        baslik: m.profildeSabitlendi,
        onPressMesaj: m.profilSabitlemeKaldirildi,
        IkonR: IkonPin,
      }}
      onApiBasarili={({ sonuclar }) => {
        onChange(sonuclar);
        // An open profile of the member reads its list again.
        degisimYayinla('okur', { id: uyeId, [keyler.okurIcerikYenileKey]: zamanSimdiUnix() });
      }}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Pins a post to the top of the member's profile. */
export const SabitButonu = memo(SabitButonuHam);
