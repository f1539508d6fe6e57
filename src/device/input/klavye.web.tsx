/*
 * Offers the names of the phone's keyboard helpers with nothing to do behind them. The scroll view
 * drops bottomOffset and passes on the rest, the wrappers give back their children, and the height
 * stays 0.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type Props = { children: ReactNode; enabled?: boolean };
type KayanProps = ScrollViewProps & { ref?: Ref<ScrollView>; bottomOffset?: number };

// A desktop browser has no keyboard that covers anything.
export const KlavyeScroll = ({ bottomOffset: _, ...kayan }: KayanProps) => (
  <ScrollView {...kayan} />
);
export const KlavyeSaglayici = ({ children }: Props) => children;
/**
 * There is no rising to switch off, so enabled has no effect.
 */
export const KlavyeUstu = ({ children }: Props) => children;
export const aramaliKaydirma = {};
export const klavyeYuksekligi = () => 0;
