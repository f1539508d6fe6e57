/*
 * Gives useSelector the type of the app's state, so selectors need no annotation.
 */
import { useSelector } from 'react-redux';
import type { Durum } from './store';

export const useDurum = useSelector.withTypes<Durum>();
