/*
 * Draws React Navigation's own bottom tab bar with its props unchanged.
 */
import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

export const AltTab = (props: BottomTabBarProps) => <BottomTabBar {...props} />;
