/*
 * Draws a row with a title, a switch and an optional line of text; a press on any of the three
 * flips the same shown value. The press handler does not call the owner. An effect compares the
 * shown value with the last reported one and reports the difference, so a change is told in one
 * place whatever caused it.
 */
import { useEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { lightBorderWidth } from '../style/cihazOlculeri';
import { useMevcutTema } from '../style/temaContext';
import { tema_to_style } from '../style/temaYardimcilari';
import { RNSS, View } from '../ui/hamGorunumler';
import { styleTema } from '../ui/styleTema';
import { uiDegiskenler } from '../ui/uiDegiskenler';
import { YaziLink } from '../ui/YaziLink';
import { SwitchDugme } from './SwitchDugme';
import { useGosterilenDeger } from './useGosterilenDeger';

const { bosluk } = uiDegiskenler.icerikList;
/**
 * The right padding of ust equals the width of sutun, which is positioned absolutely and takes no
 * room of its own. Change the two 100s together, or a long title runs under the switch.
 */
const stiller = RNSS.create({
  satir: { marginHorizontal: bosluk, paddingVertical: bosluk, justifyContent: 'center' },
  ust: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingRight: 100,
    minHeight: 30,
  },
  baslik: { width: '100%', justifyContent: 'center' },
  sutun: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 100,
    height: '100%',
    justifyContent: 'center',
    alignItems: 'flex-end',
  },
  ...tema_to_style('Cizgi', ({ modal }) => ({
    borderBottomWidth: lightBorderWidth,
    borderBottomColor: modal.baslikBorderColor,
  })),
});

type Props = {
  baslik: string;
  onValueChange: (deger: boolean) => void;
  value?: boolean;
  bilgi?: string;
  disabled?: boolean;
  /**
   * Leaves out the themed bottom border.
   */
  noAlt?: boolean;
};

/** The older switch row: it reports every change of what it shows, the owner's own included. */
export function InputSwitch({ baslik, onValueChange, value, bilgi, disabled, noAlt }: Props) {
  const mevcutTema = useMevcutTema();
  const [deger, setDeger] = useGosterilenDeger(!!value);
  // Starts at the first shown value, so that mounting the row reports nothing.
  const sonBildirilen = useRef(deger);
  const bildir = useNonReactiveCallback(onValueChange);
  useEffect(() => {
    // The effect also runs after mounting, when nothing has changed; equal values stop here.
    if (sonBildirilen.current === deger) return;
    // From false to true: the ref holds false, takes true, and then true is reported. A later run
    // with the same value finds them equal.
    sonBildirilen.current = deger;
    bildir(deger);
  }, [deger, bildir]);

  const degistir = () => {
    // The title and the text keep their press handler while disabled, so the check has to be here.
    // Calling onValueChange here as well would report a press twice.
    if (!disabled) setDeger(!deger);
  };
  return (
    <View
      style={[stiller.satir, !noAlt && styleTema<ViewStyle, 'Cizgi'>(mevcutTema, stiller, 'Cizgi')]}
    >
      <View style={stiller.ust}>
        <View style={stiller.baslik}>
          <YaziLink
            className={`font-medium text-15${disabled ? ' text-silik' : ''}`}
            onPress={degistir}
          >
            {baslik}
          </YaziLink>
        </View>
        <View style={stiller.sutun}>
          <SwitchDugme
            disabled={disabled}
            value={deger}
            onValueChange={degistir}
            accessTitle={baslik}
          />
        </View>
      </View>
      {!!bilgi && (
        <YaziLink
          className={`text-13 font-light ${disabled ? 'text-silik-v2' : 'text-silik'}`}
          onPress={degistir}
        >
          {bilgi}
        </YaziLink>
      )}
    </View>
  );
}
