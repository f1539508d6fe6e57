import { memo, type ReactNode } from 'react';
import { KlavyeSaglayici } from '../device/input/klavye';
import { AlertProvider } from '../ui/message/AlertProvider';
import { ToastProvider } from '../ui/message/ToastProvider';
import { AcilirMenuNativeProvider } from '../ui/sheet/AcilirMenuNativeProvider';
import { CustomProviders } from './CustomProviders';

/**
 * What screens share: toasts, sheets, the confirmation sheet, the app's own state. It stands around the navigator
 * and again in every modal screen, so that a modal's toasts and sheets lie over it and not under.
 */
export const ContextProviders = memo(({ children }: { children: ReactNode }) => (
  <KlavyeSaglayici>
    <ToastProvider>
      <AcilirMenuNativeProvider>
        <AlertProvider>
          <CustomProviders>
            <AcilirMenuNativeProvider>{children}</AcilirMenuNativeProvider>
          </CustomProviders>
        </AlertProvider>
      </AcilirMenuNativeProvider>
    </ToastProvider>
  </KlavyeSaglayici>
));
