/*
 * Passes its props on to the platform's Switch, with accessTitle renamed to the accessibility
 * label.
 */
import { Switch } from 'react-native';

type Props = {
  value: boolean;
  disabled?: boolean;
  onValueChange?: (deger: boolean) => void;
  accessTitle?: string;
};

/** The phone's own switch. */
export const SwitchDugme = ({ accessTitle, ...props }: Props) => (
  <Switch {...props} accessibilityLabel={accessTitle} />
);
