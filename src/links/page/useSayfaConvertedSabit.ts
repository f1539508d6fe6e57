/*
 * Keeps the path found at the first render, whatever the store holds later.
 */
import { useState } from 'react';
import { store } from '../../state/store';

export const useSayfaConvertedSabit = () =>
  useState(() => store.getState().genelCevap.nativeMevcutSayfaConverted)[0];
