import type { ReactNode } from 'react';

// A desktop browser has no keyboard that covers anything.
export { ScrollView as KlavyeScroll } from 'react-native';
export const KlavyeSaglayici = ({ children }: { children: ReactNode }) => children;
