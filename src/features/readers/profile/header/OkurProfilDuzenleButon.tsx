/*
 * Opens a sheet with the three things members can change about themselves: their details, their
 * links and whether their topics show. The first two entries leave for another screen and get
 * `setHiddenVisible` to close the sheet. The third is wrapped in `ProfilKonuAyarlaMenu`, which
 * opens a second sheet and reports back here once the setting is saved.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkSabitEkran } from '../../../../links/useLinkSabitEkran';
import { Buton } from '../../../../ui/button/Buton';
import { IkonLink, IkonMtGozBos, IkonMtKisiBos } from '../../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../../ui/sheet/AcilirMenuView';
import { useLinkBaglantilarDuzenle } from '../../links/useLinkBaglantilarDuzenle';
import type { ProfilOkuru } from '../profilOkuru';
import { ProfilKonuAyarlaMenu } from './ProfilKonuAyarlaMenu';

type Props = { okur: ProfilOkuru; onKonuChanged: () => void };

/** What members can change about their own profile. */
export function OkurProfilDuzenleButon({ okur, onKonuChanged }: Props) {
  const m = useCeviri('okurlar');
  // Both link hooks give a function that is called while rendering and returns the press action,
  // so the calls below do not navigate by themselves.
  const profilimiDuzenle = useLinkProfilimiDuzenle();
  const baglantilarDuzenle = useLinkBaglantilarDuzenle();
  return (
    <AcilirMenu
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          <AcilirMenuItem
            title={m.profilimiDuzenle}
            IkonR={IkonMtKisiBos}
            ikonFontSize={24}
            setHiddenVisible={setHiddenVisible}
            onPress={profilimiDuzenle({ okur })}
          />
          <AcilirMenuItem
            title={m.baglantilarDuzenle}
            IkonR={IkonLink}
            ikonFontSize={18}
            setHiddenVisible={setHiddenVisible}
            onPress={baglantilarDuzenle()}
          />
          <ProfilKonuAyarlaMenu
            onChanged={(acikMi) => {
              // False when the second sheet was gone before the save finished; this sheet is then
              // left alone.
              if (acikMi) setHiddenVisible();
              // Runs in both cases, because the setting has changed even if nobody waited for the
              // answer.
              onKonuChanged();
            }}
          >
            <AcilirMenuItem title={m.konulariAyarla} IkonR={IkonMtGozBos} ikonFontSize={18} />
          </ProfilKonuAyarlaMenu>
        </AcilirMenuView>
      )}
    >
      <Buton active>{m.duzenle}</Buton>
    </AcilirMenu>
  );
}

/**
 * The type parameter makes `okur` part of the call, so the edit screen cannot be opened from here
 * without the record it is to edit.
 */
export const useLinkProfilimiDuzenle = () =>
  useLinkSabitEkran<{ okur: ProfilOkuru }>('ProfilDuzenle');
