import { useKayitDegistir } from '../../../api/useKayitDegistir';
import type { Gonderi } from '../../../records/gonderi';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { cevaptakiGonderi } from '../cevaptakiGonderi';
import type { MenuDegisti } from './menuKaydi';
import { menulerEskidi } from './menuSurumleri';

/** Publishes what a row of the menu has changed, and lets the open page of the post read it again. */
export function useMenuDegisti(gonderi: Gonderi): MenuDegisti {
  const { degistir } = useKayitDegistir('gonderi', gonderi);
  return (cevap) => {
    const kayit = cevaptakiGonderi(cevap?.gonderi, gonderi.id);
    // A reply about other posts only.
    if (cevap?.gonderi && !kayit) return;
    menulerEskidi(gonderi.id);
    const { id: _id, ...alanlar } = kayit ?? {};
    degistir({ gonderiDetayYenile: zamanSimdiUnix(), ...alanlar });
  };
}
