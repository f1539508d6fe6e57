/*
 * Shares one number and its setter through context, starting at 0.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

const AkisSonId = createContext<readonly [number, (id: number) => void] | undefined>(undefined);

/** The id of the newest feed post that was seen. */
export function AkisSonIdProvider({ children }: { children: ReactNode }) {
  const [id, setId] = useState(0);
  // Memoised on the id, because a fresh tuple on each render of the provider would render every
  // consumer again.
  const deger = useMemo(() => [id, setId] as const, [id]);
  return <AkisSonId value={deger}>{children}</AkisSonId>;
}

export function useAkisSonId() {
  const deger = useContext(AkisSonId);
  if (!deger) throw new Error('useSetAkisSonId must be used within a AkisSonIdProvider');
  return deger;
}
