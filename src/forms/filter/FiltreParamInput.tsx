/*
 * Shows one parameter of the page as a chip and lets it be edited in a menu with a text field. The
 * parameter leads: it gives the chip its label and fills the field, and the typed draft reaches it
 * only on submit, through `paramLinki`. While the chip is active, a cross beside it removes the
 * parameter.
 */
import { type ReactNode, useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useParamsV2 } from '../../links/page/useParamsV2';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuView } from '../../ui/sheet/AcilirMenuView';
import { Input } from '../Input';
import { Filtre, type FiltreProps } from './Filtre';
import { FiltreCarpi } from './FiltreCarpi';
import { FILTRE_PAYI } from './filtreOlculeri';

type Props = Pick<FiltreProps, 'Ikon' | 'resim' | 'nokta' | 'ikonArtiFontSize'> & {
  /** The parameter of the page that the chip shows and changes. */
  paramKey: string;
  baslik: string;
  menuBaslik?: string;
  placeholder?: string;
  icerikEkstra?: (menu: { setHiddenVisible: () => void }) => ReactNode;
  /**
   * Keeps the chip in its plain colours and hides the cross; a set value is still shown as the
   * label.
   */
  noActive?: boolean;
};

export function FiltreParamInput({
  paramKey,
  baslik,
  menuBaslik,
  placeholder,
  icerikEkstra,
  noActive = false,
  ...chip
}: Props) {
  const { filtreInput } = useCeviri('ortak');
  const [params, paramLinki] = useParamsV2<Record<string, unknown>>('');
  // Falsy values count as unset: a number 0 gives the plain label, the text '0' is shown.
  const deger = params[paramKey] ? String(params[paramKey]) : '';
  const [yazi, setYazi] = useState(deger);
  const [sonDeger, setSonDeger] = useState(deger);
  // Setting state during render makes React render again at once, before the old draft can be
  // seen. Typing changes `yazi` alone and does not come in here; a parameter that goes from 'a' to
  // 'b' replaces a half-typed 'ax' with 'b'.
  if (deger !== sonDeger) {
    setSonDeger(deger);
    setYazi(deger);
  }
  const aktif = !!deger && !noActive;
  // The sheet is drawn a moment later than this: its button must not send an older text.
  const uygula = useNonReactiveCallback(() => paramLinki({ [paramKey]: yazi }).onPress());

  return (
    <>
      <AcilirMenu
        baslik={menuBaslik || baslik}
        accessTitle={deger || baslik ? undefined : menuBaslik}
        nativeNoCloseKeyboardOnOpen
        hitSlop={FILTRE_PAYI}
        icerik={({ setHiddenVisible }) => {
          // Shared by the button and the keyboard's submit, so both set the parameter and then
          // close the sheet.
          const bitir = () => {
            uygula();
            setHiddenVisible();
          };
          return (
            <AcilirMenuView>
              <Kap className="ph-4 pb-4 gap-4">
                <Input
                  autoFocus
                  value={yazi}
                  onChangeText={setYazi}
                  placeholder={placeholder}
                  onSubmitEditing={bitir}
                />
                <Buton onPress={bitir}>{filtreInput.gonder}</Buton>
              </Kap>
              {icerikEkstra?.({ setHiddenVisible })}
            </AcilirMenuView>
          );
        }}
      >
        <Filtre {...chip} baslik={deger || baslik} active={aktif} listeIkon />
      </AcilirMenu>
      {aktif && <FiltreCarpi onPress={paramLinki({ [paramKey]: '_paramKaldir' })} />}
    </>
  );
}
