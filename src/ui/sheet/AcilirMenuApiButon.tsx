import type { ApiButonConfig } from '../button/apiButonConfig';
import { useApiButon } from '../button/useApiButon';
import { AcilirMenuItem } from './AcilirMenuItem';

type Props = {
  config: ApiButonConfig;
  debug?: boolean;
  setHiddenVisible?: () => void;
  active?: boolean;
};

export function AcilirMenuApiButon({ config, debug, setHiddenVisible, active }: Props) {
  const { seciliProps, isActive, hataVarMi, loading, onPress } = useApiButon({ config, debug });
  return (
    <AcilirMenuItem
      title={seciliProps.baslik}
      IkonR={seciliProps.Ikon}
      active={active || isActive}
      disabled={hataVarMi || loading}
      setHiddenVisible={setHiddenVisible}
      onPress={onPress}
    />
  );
}
