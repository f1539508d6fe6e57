/*
 * Offers `useSetParams` with a page and defaults as arguments, both ignored.
 */
import type { YolParams } from '../routes/YolParams';
import { useSetParams } from './useSetParams';

export const useSetParamsV2 = (_sayfa?: string, _varsayilanlar?: YolParams) => useSetParams();
