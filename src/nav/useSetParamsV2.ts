/*
 * Returns what `useSetParams` gives; neither argument affects it.
 */
import { useSetParams } from './useSetParams';
import type { YolParams } from './YolParams';

export const useSetParamsV2 = (_sayfa?: string, _varsayilanlar?: YolParams) => useSetParams();
