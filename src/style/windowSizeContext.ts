/*
 * Keeps each window measure in a context of its own, so that a change redraws only the views that
 * read it. Outside a provider the measures are undefined, which useWindowContext turns into an
 * error.
 */
import { type Context, createContext, use } from 'react';
import type { Bp } from './bp';

export const GenislikContext = createContext<number | undefined>(undefined);
export const YukseklikContext = createContext<number | undefined>(undefined);
export const BpContext = createContext<Bp | undefined>(undefined);
export const AltTabHeightContext = createContext<number | undefined>(undefined);

export type WindowSizeAyarlari = {
  setSizes: (width: number, height: number) => void;
  onResizeAltTab: (olcu: { height: number }) => void;
};
/**
 * Unlike the measures, the setters have a default: outside the provider a call does nothing.
 */
export const SetWindowSizesContext = createContext<WindowSizeAyarlari>({
  setSizes: () => {},
  onResizeAltTab: () => {},
});

/** Reads a value that stands only below the provider. */
export function useWindowContext<T>(context: Context<T | undefined>, ad: string): T {
  const deger = use(context);
  // Tests for undefined alone, so a height of 0 counts as a real value.
  if (deger === undefined) throw new Error(`${ad} must be used within a WindowSizeProvider`);
  return deger;
}
