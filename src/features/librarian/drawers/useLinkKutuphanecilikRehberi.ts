/*
 * Links to the guide by the screen name that `ekranlar` maps to `KciRehberi`.
 */
import { useLinkSabitEkran } from '../../../links/useLinkSabitEkran';

export const useLinkKutuphanecilikRehberi = () => useLinkSabitEkran('KutuphaneciRehberi');
