import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { store } from '../app/store';
import { MevcutTemaContext } from '../style/temaContext';
import { ListeHam } from './ListeHam';

jest.mock('./useReFocus', () => ({ useReFocus: () => {} }));
jest.mock('./useNativeIsFocused', () => ({ useNativeIsFocused: () => true }));

test('rows are drawn by the newest renderer', () => {
  const dataRef2 = { current: [{ id: 1 }] };
  const liste = (metin: string) => (
    <Provider store={store}>
      <MevcutTemaContext value="gunduz">
        <ListeHam
          nativeListe="flatlist"
          dataRef2={dataRef2}
          dataDegisim={0}
          keyExtractor={(_satir, sira) => String(sira)}
          renderItem={() => metin}
        />
      </MevcutTemaContext>
    </Provider>
  );
  const { rerender, container } = render(liste('eski'));
  rerender(liste('yeni'));
  expect(container.textContent).toBe('yeni');
});
