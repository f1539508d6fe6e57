/*
 * Two React contexts carry the interface language and the function that changes it.
 */
import { createContext } from 'react';
import type { Dil } from './diller';

/**
 * Undefined means that there is no provider above, so a reader has to handle that case.
 */
export const ContextDil = createContext<Dil | undefined>(undefined);
/**
 * Kept apart from the language, so a component that reads just this context is not redrawn through
 * it when the language value changes.
 */
export const ContextDilDegistir = createContext<((dil: Dil) => void) | undefined>(undefined);
