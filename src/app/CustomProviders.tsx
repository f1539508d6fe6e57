import type { ReactNode } from 'react';
import { AkisSonIdProvider } from '../feed/AkisSonIdProvider';
import { PopulerTabProvider } from '../feed/PopulerTabProvider';
import { KuyrukProvider } from '../media/KuyrukProvider';
import { MesajlarSocketProvider } from '../messages/MesajlarSocketProvider';
import { DrawerTuruProvider } from '../nav/DrawerTuruProvider';
import { GonderiOverlay } from '../posts/GonderiOverlay';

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
