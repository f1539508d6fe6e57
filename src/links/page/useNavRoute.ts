import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { YolParams } from '../routes/YolParams';
import { useAcilirMenuIsIc } from './AcilirMenuIcContext';

type NavRoute = { name: string; key?: string; params?: YolParams };
const ekranYok: NavRoute = { name: '' };

/** The screen's route; a bottom sheet has none of its own. */
export function useNavRoute(): NavRoute {
  const { isMenuIci } = useAcilirMenuIsIc();
  const rota = useContext(NavigationRouteContext) as NavRoute | undefined;
  return (!isMenuIci && rota) || ekranYok;
}
