/*
 * Shows the 'akis' stream as a plain list with the general row renderer.
 */
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useNativeStickyContext } from '../../../nav/tabs/NativeStickyContext';

/**
 * Kept outside the component so that the list gets the same object on every render.
 */
const apiPropsRef = { current: { oneCikanMi: '0' } };

/** What those whom the member follows have written. */
export function TakiplerListe() {
  const renderItem = useListeRenderItem();
  return (
    <Liste
      {...useNativeStickyContext()}
      url="akis"
      apiPropsRef={apiPropsRef}
      renderItem={renderItem}
    />
  );
}
