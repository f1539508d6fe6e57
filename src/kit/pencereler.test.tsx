import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { QueryProvider } from '../api/QueryProvider';
import { ContextProviders } from '../app/ContextProviders';
import { UstContextProviders } from '../app/UstContextProviders';
import { GuvenliAlan } from '../device/screen/GuvenliAlan';
import { store } from '../state/store';
import Pencereler from './pencereler.kit';

// Only a development build checks the styles that a sheet passes on, and there one too many closes the app.
test('a sheet opens in a development build', async () => {
  render(
    <GuvenliAlan>
      <Provider store={store}>
        <UstContextProviders tema="gunduz" dil="tr">
          <QueryProvider currentDid={1}>
            <ContextProviders>
              <Pencereler />
            </ContextProviders>
          </QueryProvider>
        </UstContextProviders>
      </Provider>
    </GuvenliAlan>,
  );
  fireEvent.click(screen.getByText('Sheet'));
  expect(await screen.findByText('Geri alınamaz')).toBeTruthy();
});
