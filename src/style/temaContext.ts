import { createContext, use } from 'react';
import type { Tema, TemaAyari } from './tema';

export const MevcutTemaContext = createContext<Tema | undefined>(undefined);
export const TemaDegistirContext = createContext<((tema: Tema) => void) | undefined>(undefined);
export const TemaAyariContext = createContext<
  [ayar: TemaAyari | undefined, ayarla: (ayar: TemaAyari) => void] | undefined
>(undefined);

export function useMevcutTema(): Tema {
  const tema = use(MevcutTemaContext);
  if (!tema) throw new Error('useMevcutTema must be used within a TemaProvider');
  return tema;
}

/** Changes the theme until the setting is applied again. */
export function useTemaDegistir() {
  const degistir = use(TemaDegistirContext);
  if (!degistir) throw new Error('useTemaDegistir must be used within a TemaProvider');
  return degistir;
}

/** [the member's setting, its setter]; the setting is empty until it has been read. */
export const useTemaAyari = () => use(TemaAyariContext);
