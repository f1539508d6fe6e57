/*
 * Renders a view for tests inside the app's providers, so that hooks which need them work. The
 * awaited `act` lets effects run before the test looks at the result.
 */
import { act, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { QueryProvider } from '../api/QueryProvider';
import { ContextProviders } from '../app/ContextProviders';
import { UstContextProviders } from '../app/UstContextProviders';
import { GuvenliAlan } from '../device/screen/GuvenliAlan';
import { store } from '../state/store';

/** For tests: draws a view where a screen would stand, with all that screens share. */
export const ekranda = (icerik: ReactNode) => act(async () => render(icerik, { wrapper: Ekran }));

/**
 * The store is the module's own, so what one test writes there is still there for the next in the
 * same file.
 */
const Ekran = ({ children }: { children: ReactNode }) => (
  <GuvenliAlan>
    <Provider store={store}>
      <UstContextProviders tema="gunduz" dil="tr">
        <QueryProvider currentDid={1}>
          <ContextProviders>{children}</ContextProviders>
        </QueryProvider>
      </UstContextProviders>
    </Provider>
  </GuvenliAlan>
);
