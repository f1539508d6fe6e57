import type { ReactNode } from 'react';
import { AkisSonIdProvider } from '../features/feed/AkisSonIdProvider';
import { PopulerTabProvider } from '../features/feed/PopulerTabProvider';
import { MesajlarSocketProvider } from '../features/messages/MesajlarSocketProvider';
import { GonderiOverlay } from '../features/posts/reports/GonderiOverlay';
import { KuyrukProvider } from '../media/queue/KuyrukProvider';
import { DrawerTuruProvider } from '../nav/drawer/DrawerTuruProvider';

export const CustomProviders = ({ children }: { children: ReactNode }) => (
  <AkisSonIdProvider>
    <GonderiOverlay.Provider>
      <PopulerTabProvider>
        <KuyrukProvider>
          <DrawerTuruProvider>
            <MesajlarSocketProvider>{children}</MesajlarSocketProvider>
          </DrawerTuruProvider>
        </KuyrukProvider>
      </PopulerTabProvider>
    </GonderiOverlay.Provider>
  </AkisSonIdProvider>
);
