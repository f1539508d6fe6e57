/*
 * Draws the row that pins a post to the profile or unpins it. DurumOgesi does the work from one
 * address and two sets of texts, one for each state.
 */
import { memo } from 'react';
import { useProfilimiYenile } from '../../../api/useProfilimiYenile';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret } from '../../../records/degerler';
import { IkonPin } from '../../../ui/icon/ikonlar';
import { DurumOgesi } from './DurumOgesi';
import type { MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { sabitDurumu: Isaret };

function SabitButonuHam({ sabitDurumu, id, onChange, setHiddenVisible }: Props) {
  const m = useCeviri('okurlar');
  const profilimiYenile = useProfilimiYenile();
  // The address carries only the id and no wished state, so both directions use the same one;
  // sabitDurumu tells the row which side it is on.
  return (
    <DurumOgesi
      id={id}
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
        // The menu's data is updated from the answer first. The member's own profile is then
        // refreshed as well, since its pinned post has just changed.
        onChange(sonuclar);
        profilimiYenile();
      }}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Pins a post to the top of the member's profile. */
export const SabitButonu = memo(SabitButonuHam);
