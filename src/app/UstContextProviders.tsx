/*
 * Nests the language, window size, theme and drawer contexts around the app, with the language
 * outermost. A provider can read the contexts around it but not those inside it, so a change of
 * order matters to one that uses another.
 */
import { memo, type ReactNode } from 'react';
import { DilProvider } from '../lang/DilProvider';
import type { Dil } from '../lang/diller';
import { TemaProvider } from '../style/TemaProvider';
import type { Tema } from '../style/tema';
import { WindowSizeProvider } from '../style/WindowSizeProvider';
import { DrawerProvider } from '../ui/drawer/DrawerProvider';
import { DrawerSwipeProvider } from '../ui/tabs/DrawerSwipeProvider';

/**
 * Both settings are optional and are handed on as they come, undefined included.
 */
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
