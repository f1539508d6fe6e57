import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { objectEsitMi } from '../base/objectEsitMi';
import { OturumContext, simdikiOturum } from '../state/useOturumSuruyorMu';

const yeniIstemci = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        refetchOnWindowFocus: false,
        retry: false,
        // A poll that brings the same values redraws nothing.
        structuralSharing: (eski, yeni) => (objectEsitMi(eski, yeni) ? eski : yeni),
      },
    },
  });

function SurumunCachei({ children }: { children: ReactNode }) {
  const [istemci] = useState(yeniIstemci);
  const [oturum] = useState(simdikiOturum);
  return (
    <OturumContext value={oturum}>
      <QueryClientProvider client={istemci}>{children}</QueryClientProvider>
    </OturumContext>
  );
}

/** One request cache and one sign-in for each navigation version: login and logout leave nothing behind. */
export const QueryProvider = ({
  currentDid,
  children,
}: {
  currentDid: number;
  children: ReactNode;
}) => <SurumunCachei key={currentDid}>{children}</SurumunCachei>;
