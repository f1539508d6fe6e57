/*
 * Offers the actions for the chosen books in two steps inside one sheet: first the menu, then, for
 * setting a date, a form. The single state `tarih` decides which step shows, and the work itself
 * is left to the callbacks of the caller.
 */
import { useState } from 'react';
import { InputDateV3 } from '../../../forms/date/InputDateV3';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Buton } from '../../../ui/button/Buton';
import { IkonMtCopKutusuBos, IkonMtSaatPlanlaBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';

type Props = {
  setHiddenVisible: () => void;
  isLoading: boolean;
  /**
   * Whether a reading date can be set here at all; without it the menu holds just the removal.
   */
  tarihliMi: boolean;
  kaldir: () => void;
  tarihiAyarla: (tarih: string) => void;
};

/** What can be done with the chosen books. */
export function TopluIslemler(p: Props) {
  const { setHiddenVisible, isLoading } = p;
  const { vazgec } = useCeviri('ortak');
  const ek = useEkMetin();
  // Nothing while the actions show.
  const [tarih, setTarih] = useState<string>();
  const [hata, setHata] = useState('');
  // Compared with `undefined`, not tested for being empty: '' means the form is open with no date
  // yet. A looser test would throw the member back to the menu on clearing the field.
  if (tarih === undefined) {
    return (
      <AcilirMenuView>
        <AcilirMenuItem
          title={ek('profilimdenKaldir')}
          IkonR={IkonMtCopKutusuBos}
          setHiddenVisible={setHiddenVisible}
          onPress={p.kaldir}
        />
        {p.tarihliMi && (
          <AcilirMenuItem
            title={ek('topluTarihAyarla')}
            IkonR={IkonMtSaatPlanlaBos}
            onPress={() => setTarih('')}
          />
        )}
      </AcilirMenuView>
    );
  }
  // Confirming needs a date, no error from the input and no request under way, so '' does not
  // reach `tarihiAyarla`. Cancelling closes the sheet instead of returning to the menu.
  return (
    <AcilirMenuView className="ph-4">
      <InputDateV3
        baslik={ek('neZamanOkudunuz')}
        value={tarih}
        onChangeText={setTarih}
        onHata={setHata}
        disabled={isLoading}
      />
      <Kap className="flex-row flex-wrap justify-end gap-2 pt-4">
        <Buton variant="cizgi" onPress={setHiddenVisible}>
          {vazgec}
        </Buton>
        <Buton
          loading={isLoading}
          disabled={isLoading || !tarih || !!hata}
          onPress={() => p.tarihiAyarla(tarih)}
        >
          {ek('topluTarihAyarla')}
        </Buton>
      </Kap>
    </AcilirMenuView>
  );
}
