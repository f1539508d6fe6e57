/*
 * Nests the providers of the app's own features around the given children. A provider can read the
 * contexts of those outside it but not of those inside, so moving one changes what it can reach.
 * Each place that draws this mounts its own set of provider components.
 */
import type { ReactNode } from 'react';
import { AkisSonIdProvider } from '../features/feed/AkisSonIdProvider';
import { PopulerTabProvider } from '../features/feed/PopulerTabProvider';
import { MesajlarSocketProvider } from '../features/messages/MesajlarSocketProvider';
import { GonderiOverlay } from '../features/posts/reports/GonderiOverlay';
import { GonderiRaporProvider } from '../features/posts/reports/GonderiRaporProvider';
import { KuyrukProvider } from '../media/queue/KuyrukProvider';
import { DrawerTuruProvider } from '../nav/drawer/DrawerTuruProvider';

export const CustomProviders = ({ children }: { children: ReactNode }) => (
  <AkisSonIdProvider>
    <GonderiOverlay.Provider>
      <GonderiRaporProvider>
        <PopulerTabProvider>
          <KuyrukProvider>
            <DrawerTuruProvider>
              <MesajlarSocketProvider>{children}</MesajlarSocketProvider>
            </DrawerTuruProvider>
          </KuyrukProvider>
        </PopulerTabProvider>
      </GonderiRaporProvider>
    </GonderiOverlay.Provider>
  </AkisSonIdProvider>
);
