/*
 * Draws a title, a switch and an optional text that share one press handler. The handler flips the
 * shown value and tells the owner in the same step, so only presses are reported, unlike in
 * InputSwitch, where an effect reports whatever changed the value.
 */
import { Dugme } from '../ui/Dugme';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';
import { SwitchDugme } from './SwitchDugme';
import { useGosterilenDeger } from './useGosterilenDeger';

type Props = {
  baslik: string;
  onValueChange?: (deger: boolean) => void;
  value?: boolean;
  bilgi?: string;
  /** Only the switch itself toggles. */
  noPress?: boolean;
  disabled?: boolean;
  className?: string;
};

export function InputSwitchV2({
  baslik,
  onValueChange,
  value,
  bilgi,
  noPress = false,
  disabled = false,
  className = '',
}: Props) {
  const [deger, setDeger] = useGosterilenDeger(!!value);
  const degistir = () => {
    // The two Dugme get no disabled prop, so this check is what stops their presses.
    if (disabled) return;
    setDeger(!deger);
    // deger still holds the value of this drawing after setDeger, so the new one is worked out
    // again: a shown false sends true.
    onValueChange?.(!deger);
  };
  return (
    <Kap className={`dr ${className}${disabled ? ' opacity-50' : ''}`}>
      <Kap className="flex-row max-w-full justify-between items-center gap-4 flex-wrap">
        <Dugme className="max-w-full shrink-1" onPress={degistir} noPress={noPress}>
          <Yazi fm fontSize={15} silik={disabled}>
            {baslik}
          </Yazi>
        </Dugme>
        <SwitchDugme
          disabled={disabled}
          value={deger}
          onValueChange={degistir}
          accessTitle={baslik}
        />
      </Kap>
      {!!bilgi && (
        <Dugme onPress={degistir} noPress={noPress}>
          <Yazi fl fontSize={13} silik={!disabled} silikV2={disabled}>
            {bilgi}
          </Yazi>
        </Dugme>
      )}
    </Kap>
  );
}
