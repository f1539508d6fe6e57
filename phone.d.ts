// What phones have beside the language and React Native's own types.

// Of ES2023's arrays the phones' engine lacks toSorted.
interface Array<T> {
  findLast(uygunMu: (deger: T, sira: number, dizi: T[]) => unknown): T | undefined;
  findLastIndex(uygunMu: (deger: T, sira: number, dizi: T[]) => unknown): number;
  toReversed(): T[];
  with(sira: number, deger: T): T[];
}
interface ReadonlyArray<T> {
  findLast(uygunMu: (deger: T, sira: number, dizi: readonly T[]) => unknown): T | undefined;
  findLastIndex(uygunMu: (deger: T, sira: number, dizi: readonly T[]) => unknown): number;
  toReversed(): T[];
  with(sira: number, deger: T): T[];
}

declare function structuredClone<T>(deger: T): T;

interface RequestInit {
  cache?: 'no-store';
}

interface AbortController {
  /** The reason is forgotten. */
  abort(neden?: unknown): void;
}
interface AbortSignal {
  readonly reason?: undefined;
}

/** Also takes what ends a promise. */
declare function setTimeout(is: (hicbir: undefined) => void, ms?: number): number;
