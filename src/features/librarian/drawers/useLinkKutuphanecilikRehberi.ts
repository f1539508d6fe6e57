import { useLinkSabitEkran } from '../../../nav/links/useLinkSabitEkran';

export const useLinkKutuphanecilikRehberi = () => useLinkSabitEkran('KutuphaneciRehberi');
