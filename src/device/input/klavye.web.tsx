import type { ReactNode } from 'react';

type Props = { children: ReactNode; enabled?: boolean };

// A desktop browser has no keyboard that covers anything.
export { ScrollView as KlavyeScroll } from 'react-native';
export const KlavyeSaglayici = ({ children }: Props) => children;
export const KlavyeUstu = ({ children }: Props) => children;
export const klavyeYuksekligi = () => 0;
