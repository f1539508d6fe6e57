/*
 * Lists the rows of okurListe for the fixed turu "engellediklerim".
 */
import { Liste } from '../../../../lists/Liste';
import { useKesfetRenderItem } from '../../../../lists/useListeRenderItem';

/**
 * At module level, so each render passes the same object.
 */
const apiPropsRef = { current: { turu: 'engellediklerim' } };

/** Whom the member has blocked. */
export const Engellediklerim = () => (
  <Liste url="okurListe" apiPropsRef={apiPropsRef} renderItem={useKesfetRenderItem()} />
);
