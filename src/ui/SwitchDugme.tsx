/*
 * Hands its props unchanged to React Native's Switch; the caller holds the value.
 */
import { Switch } from 'react-native';

type Props = { value: boolean; disabled?: boolean; onValueChange?: (deger: boolean) => void };

/** The phone's own switch. */
export const SwitchDugme = (props: Props) => <Switch {...props} />;
