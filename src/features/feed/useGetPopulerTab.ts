import { createContext, useContext } from 'react';

export const populerDefaultSiralama = 'one-cikanlar';

export const PopulerTab = createContext(populerDefaultSiralama);
export const PopulerTabAyarla = createContext<((siralama: string) => void) | undefined>(undefined);

/** The order last chosen for the popular lists; empty for the usual one. */
export function useGetPopulerTab() {
  const siralama = useContext(PopulerTab);
  return siralama === populerDefaultSiralama ? '' : siralama;
}

export function useSetPopulerTab() {
  const ayarla = useContext(PopulerTabAyarla);
  if (!ayarla) throw new Error('useSetPopulerTab must be used within a PopulerTabProvider');
  return ayarla;
}
