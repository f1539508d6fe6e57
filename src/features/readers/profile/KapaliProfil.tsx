/*
 * Fills the page with a notice and one button in place of the profile. It holds no state: the
 * button calls `devamEt`, and the caller decides what comes next. The header falls back to a
 * general title while the reader's `adi` is empty.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import type { ProfilOkuru } from './profilOkuru';

type Props = { okur: ProfilOkuru; ustMenuSolYok: boolean; devamEt: () => void };

/** Stands before a profile that is closed for a while. */
export function KapaliProfil({ okur, ustMenuSolYok, devamEt }: Props) {
  const m = useCeviri('okurlar');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={okur.adi || m.Profil} geriYok={ustMenuSolYok} />
      <MesajYaz
        baslik={m.profilGeciciKapatildi}
        bilgi={m.profilGeciciKapatildi2}
        butonBaslik={m.profilGeciciKapatildi3}
        butonOnPress={devamEt}
      />
    </Kap>
  );
}
