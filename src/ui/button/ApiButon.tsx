/*
 * Draws a switch from its config: useApiButon supplies the state, the side to show and the press
 * handler, and the button is disabled during a request or when the switch can't be used.
 */
import type { ApiButonConfig } from './apiButonConfig';
import { Buton } from './Buton';
import { ButonWithIkon } from './ButonWithIkon';
import type { ButonSize } from './butonBicimleri';
import { useApiButon } from './useApiButon';

type Props = { config: ApiButonConfig; debug?: boolean; className?: string; size?: ButonSize };

export function ApiButon({ config, debug, className, size }: Props) {
  const { seciliProps, isActive, hataVarMi, loading, onPress } = useApiButon({ config, debug });
  // Chosen per side, so a switch with an icon on one side only changes component when it flips.
  const Gorunum = seciliProps.Ikon ? ButonWithIkon : Buton;
  return (
    <Gorunum
      className={className}
      size={size}
      Ikon={seciliProps.Ikon}
      active={isActive}
      disabled={hataVarMi || loading}
      onPress={onPress}
    >
      {seciliProps.baslik}
    </Gorunum>
  );
}
