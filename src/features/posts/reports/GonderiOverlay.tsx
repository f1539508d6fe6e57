/*
 * Holds extra fields of posts in a map outside React and lets a view follow one field of one post.
 * A patch replaces the post's entry and calls every listener; React then compares the field and
 * redraws the views where it differs.
 */
import { type ReactNode, useSyncExternalStore } from 'react';

type Sayi = string | number;
export type GosterimStats = { stats?: number; gorme?: number; okuma?: number };
type Ekler = { gosterimStats?: GosterimStats };

const ekler = new Map<string, Ekler>();
const dinleyiciler = new Set<() => void>();

/**
 * Ids become strings, so 7 and '7' reach the same entry.
 */
const get = (id: Sayi): Ekler | undefined => ekler.get(String(id));
const patch = (id: Sayi, alanlar: Ekler) => {
  ekler.set(String(id), { ...get(id), ...alanlar });
  for (const dinleyici of dinleyiciler) dinleyici();
};
const dinle = (dinleyici: () => void) => {
  dinleyiciler.add(dinleyici);
  return () => void dinleyiciler.delete(dinleyici);
};

/** Extras of posts that outlive a reload of their list. One store serves the whole run. */
export const GonderiOverlay = {
  Provider: ({ children }: { children: ReactNode }) => children,
  actions: { get, patch },
  // The snapshot must be the stored value itself: a copy made here would differ at each look and
  // redraw without end.
  useField: <A extends keyof Ekler>(id: Sayi, alan: A): Ekler[A] =>
    useSyncExternalStore(dinle, () => get(id)?.[alan]),
};
