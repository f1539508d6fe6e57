/*
 * Draws a sheet row from the state that useApiButon derives from a config. The row is disabled
 * while the hook reports loading or an error, and it shows as active when either the caller or the
 * hook says so.
 */
import type { ApiButonConfig } from '../button/apiButonConfig';
import { useApiButon } from '../button/useApiButon';
import type { IkonTuru } from '../icon/ikonProps';
import { AcilirMenuItem } from './AcilirMenuItem';

type Props = {
  config: ApiButonConfig;
  debug?: boolean;
  setHiddenVisible?: () => void;
  active?: boolean;
  SagIkon?: IkonTuru;
};

export function AcilirMenuApiButon({ config, debug, setHiddenVisible, active, SagIkon }: Props) {
  const { seciliProps, isActive, hataVarMi, loading, onPress } = useApiButon({ config, debug });
  return (
    <AcilirMenuItem
      title={seciliProps.baslik}
      IkonR={seciliProps.Ikon}
      SagIkon={SagIkon}
      active={active || isActive}
      disabled={hataVarMi || loading}
      setHiddenVisible={setHiddenVisible}
      onPress={onPress}
    />
  );
}
