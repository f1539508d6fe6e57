/*
 * Checks on both the recycling and the plain list that rows are redrawn when their place changes
 * and when the renderer changes. The list is rendered once and then given new props twice, with
 * the text on screen compared after each change.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { store } from '../state/store';
import { MevcutTemaContext } from '../style/temaContext';
import { ListeHam } from './ListeHam';
import type { ListeRenderItem, ListeSatiri } from './listeTurleri';

jest.mock('./useReFocus', () => ({ useReFocus: () => {} }));
jest.mock('./useNativeIsFocused', () => ({ useNativeIsFocused: () => true }));
// Without sizes the recycling list draws no rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // Whatever is measured is 400 by 300, which gives the recycling list a size to fill.
  const olc = () => ({ x: 0, y: 0, width: 400, height: 300 });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: olc,
    measureFirstChildLayout: olc,
    measureItemLayout: olc,
  };
});

const banner = { id: 1, renderTuru: 'banner' };
const okurlar = [2, 3].map((id) => ({ id, kadi: `okur${id}` }));
/**
 * Prints id and place, so a row that moved but kept its old drawing shows up in the text.
 */
const yeri: ListeRenderItem = ({ item, index }) => `${item.id}@${index} `;
const adi: ListeRenderItem = ({ item }) => `${item.id} `;

test.each(['flashlist', 'flatlist'])(
  '%s: rows follow the renderer and their place',
  async (tur) => {
    const liste = (dataDegisim: number, satirlar: ListeSatiri[], renderItem: ListeRenderItem) => (
      <Provider store={store}>
        <MevcutTemaContext value="gunduz">
          <ListeHam
            nativeListe={tur}
            dataRef2={{ current: satirlar }}
            dataDegisim={dataDegisim}
            keyExtractor={({ id }, sira) => `${sira}-${id}`}
            renderItem={renderItem}
          />
        </MevcutTemaContext>
      </Provider>
    );
    const { rerender, container } = render(liste(0, [banner, ...okurlar], yeri));
    // Without the banner, rows 2 and 3 move from places 1 and 2 to 0 and 1 while their records
    // stay the same objects.
    await act(async () => rerender(liste(1, okurlar, yeri)));
    expect(container.textContent).toBe('2@0 3@1 ');
    // dataDegisim stays at 1 and the records are unchanged, so the new text has to come from the
    // new renderItem.
    await act(async () => rerender(liste(1, okurlar, adi)));
    expect(container.textContent).toBe('2 3 ');
  },
);
