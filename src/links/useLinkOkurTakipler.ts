/*
 * Links to one of three pages under a reader's `kadi`, chosen by `turu`, and sends the reader's
 * record along.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Okur } from '../records/okur';
import type { SayfaAdi } from './routes/nativeRouterList';
import { useLinkDynamic } from './useLinkDynamic';

type TakipLinki = { okur?: Partial<Okur>; turu?: string; onPressEk?: () => void };

/**
 * A `turu` that isn't a key here, the default '' included, leads to '[id]/oneriler'. So 'takip'
 * gives '[id]/takip', and a misspelt value gives the suggestions.
 */
const sayfalar = new Map<string, SayfaAdi>([
  ['takip', '[id]/takip'],
  ['takipcileri', '[id]/takipcileri'],
]);

/** Whom a reader follows, who follows the reader, or suggestions. */
export function useLinkOkurTakipler() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ okur, turu = '', onPressEk }: TakipLinki) =>
    link(sayfalar.get(turu) ?? '[id]/oneriler', { id: okur?.kadi }, { okur }, { onPressEk }),
  );
}
