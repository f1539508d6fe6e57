/*
 * Reads `nativeMevcutSayfaConverted` once, at the first render; later changes don't reach the
 * view.
 */
import { useState } from 'react';
import { store } from '../app/store';

export const useSayfaConvertedSabit = () =>
  useState(() => store.getState().genelCevap.nativeMevcutSayfaConverted)[0];
