import { useState } from 'react';
import { store } from '../../state/store';

/** The page for which the view was first drawn; later pages don't draw it again. */
export const useSayfaSabit = () => useState(() => store.getState().genelCevap.nativeMevcutSayfa)[0];
