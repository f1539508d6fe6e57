import { memo, type ReactNode } from 'react';
import { DilProvider } from '../lang/DilProvider';
import type { Dil } from '../lang/diller';
import { DrawerProvider } from '../nav/drawer/DrawerProvider';
import { DrawerSwipeProvider } from '../nav/drawer/DrawerSwipeProvider';
import { TemaProvider } from '../style/TemaProvider';
import type { Tema } from '../style/tema';
import { WindowSizeProvider } from '../style/WindowSizeProvider';

type Props = { tema?: Tema; dil?: Dil; children: ReactNode };

/** What outlives a login and a logout. */
export const UstContextProviders = memo(({ tema, dil, children }: Props) => (
  <DilProvider dil={dil}>
    <WindowSizeProvider>
      <TemaProvider tema={tema}>
        <DrawerProvider>
          <DrawerSwipeProvider>{children}</DrawerSwipeProvider>
        </DrawerProvider>
      </TemaProvider>
    </WindowSizeProvider>
  </DilProvider>
));
