/*
 * Two independent switches in the store, each with a hook that reads it and one that hands out its
 * toggle.
 */
import { debugReklamKapat, debugReklamSabitKapat } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

// Testers hide the ads of a running app. Nothing is stored.
export const useDebugReklamKapat = () => useDurum((durum) => durum.genelCevap.debugReklamKapat);
/**
 * Reads the switch at the moment of the call, not of the drawing, so two quick calls go from false
 * to true and back.
 */
const kapatCevir = () =>
  void store.dispatch(debugReklamKapat(!store.getState().genelCevap.debugReklamKapat));
export const useSetDebugReklamKapat = () => kapatCevir;

export const useDebugReklamSabitKapat = () =>
  useDurum((durum) => durum.genelCevap.debugReklamSabitKapat);
const sabitCevir = () =>
  void store.dispatch(debugReklamSabitKapat(!store.getState().genelCevap.debugReklamSabitKapat));
export const useSetDebugReklamSabitKapat = () => sabitCevir;
